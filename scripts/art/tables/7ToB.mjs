import { brushEquals, equals, ruledStar, teaSprig } from "../drawings.mjs";
// One entry a game. Sizes are those that its sheet gives the picture or path.

export default {
  "a-feast-for-odin": { paths: { shipPath: "100x88 /drakkar" } },
  akropolis: {
    screen: {
      land: "hills",
      sky: "#f4ecdc",
      far: "#efe5d2",
      near: "#dccbab",
      on: { 0: "/greek-temple 4 6", 2: "/greek-temple 3 9" },
    },
    pictures: {
      "item-0": "129x115 88% hex #3f74a8 /family-house",
      "item-1": "129x115 88% hex #cf9522 /shop",
      "item-2": "129x115 88% hex #b5443a /crossed-swords",
      "item-3": "129x115 88% hex #7b5596 /greek-temple",
      "item-4": "129x115 88% hex #5b8f4a /olive",
      "item-5": "81x88 rock",
    },
    paths: {
      logoPath: "36x24 /philosopher-bust + /greek-temple",
      totalPath: `30x21 ${equals(30, 21, 7)}`,
      starPath: `23x20 ${ruledStar}`,
      hexagonPath: "23x20 M6 0H17L23 10L17 20H6L0 10Z",
    },
  },
  "altay-dawn-of-civilization": {
    screen: {
      land: "peaks",
      sky: "#fdfaf3",
      far: "#f9f3e6",
      near: "#e2d3b4",
      on: { 3: "/pine-tree 14 5", 4: "/pine-tree + /camping-tent + /pine-tree 10 5" },
    },
    pictures: {
      "item-0": "125x169 card #b5443a /lyre",
      "item-1": "125x181 card #3f74a8 /laurels",
      "item-2": "125x122 hut",
      "item-3": "125x125 hexUp #5b8f4a /peaks",
      "item-4": "125x125 amphora",
    },
    paths: {
      bearPath: "100x100 /bear-head",
      birdPath: "100x100 /eagle-head",
      snakePath: "92x100 /snake",
      catPath: "104x100 /tiger-head",
    },
  },
  altiplano: {
    screen: {
      land: "peaks",
      sky: "#fcfcf2",
      far: "#f6f6e2",
      near: "#dcdfb0",
      on: { 3: "llama 4 6", 4: "llama 5 8" },
    },
    logo: "200x94 snow-capped-mountain + llama",
    total: "83x100 hexUp #a54d25 ∑@GoodDog-Plain",
    pictures: {
      "item-0": "200x82 llama + yarn + /rolled-cloth #b5443a",
      "item-1": "178x82 fish + bread",
      "item-2": "178x82 wood + /coffee-beans #7a4a2c",
      "item-3": "126x82 jar",
      "item-4": "164x82 rock + /metal-bar #7f93a3",
      "item-5": "126x164 80% house over 80% canoe",
      "item-7": "155x82 scroll + coin",
      "item-8": "137x82 /warehouse #8a5a33",
      "item-9": "122x82 triangular-flag",
    },
  },
  "alubari-a-nice-cup-of-tea": {
    folder: "alubari",
    screen: {
      file: "alubary",
      land: "hills",
      sky: "#f4f7e9",
      far: "#dfe8c4",
      near: "#93ab6a",
      from: 10,
      to: 92,
      on: {
        1: "/three-leaves 9 5",
        2: "/three-leaves 10 5",
        3: "/three-leaves 11 6",
        4: "/three-leaves 12 6",
      },
    },
    pictures: {
      "item-0": "115x148 house",
      "item-1": "107x107 railway-track",
      "item-2": "103x168 telescope",
      "item-3": "118x159 clipboard",
      "item-4": `71x160 ${teaSprig}`,
      "item-5": "104x165 /spade #8a5a33",
      "item-6": "113x73 teapot",
    },
  },
  "ancient-knowledge": { logo: "125x151 moai", paths: { totalPath: "68x100 ∑@Geist-Black" } },
  "beyond-the-sun": { logo: "788x170 80% sun + BEYOND|THE SUN@Roboto-Medium #7d3340 + ringed-planet" },
  "black-forest": {
    logo: "278x137 evergreen-tree + jar + evergreen-tree",
    total: "278x137 evergreen-tree + ∑@Vollkorn-Bold #6b4a22 + evergreen-tree",
  },
  bonsai: { paths: { logoPath: "29x24 /bonsai-tree", totalPath: "14x23 ∑@Amarante-Regular" } },
  "brazil-imperial": { paths: { totalPath: `47x21 ${brushEquals}` } },
};
