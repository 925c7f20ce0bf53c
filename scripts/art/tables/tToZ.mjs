import { jungleFloor, jungleShadow, scrollwork, spirals, vineyard } from "../borders.mjs";
import { hangingGardens, waffle, wisp } from "../drawings.mjs";
// One entry a game. Sizes are those that its sheet gives the picture or path.

export default {
  "the-fox-experiment": { paths: { logoPath: "78x100 /fox" } },
  "the-hanging-gardens": { logo: `100x77 ${hangingGardens}` },
  undergrove: {
    screen: {
      land: "hills",
      sky: "#e4efe0",
      far: "#bcd4b6",
      near: "#3f6b52",
      from: 7,
      to: 97,
      rough: 3,
      on: { 0: "/pine-tree 16 6", 4: "/mushrooms + /pine-tree + /spotted-mushroom + /fern 13 6" },
    },
    logo: "137x70 brown-mushroom + mushroom",
  },
  virtu: {
    screen: {
      print: "/fleur-de-lys + /laurel-crown",
      far: "#fcf7ea",
      near: "#f3e7cb",
      size: 7,
      stretched: true,
    },
    pictures: {
      "item-0": "100x100 disc #a03325 /castle",
      "item-1": "100x100 disc #4f7d4a /galleon",
      "item-2": "72x100 card #7b4f8a /philosopher-bust",
      "item-3": "100x100 disc #b8862b /two-coins",
      "item-4": "100x100 disc #3f6f94 /crossed-swords",
      "item-5": "100x100 disc #80603c /large-paint-brush",
      "item-6": "72x100 card #3f3a4a /scroll-quill",
    },
    paths: {
      ornamentPath: `253x34 ${scrollwork()} + /fleur-de-lys + ${scrollwork(true)}`,
      totalPath: "20x10 =@WalterTurncoat-Regular",
    },
  },
  vivarium: {
    screen: {
      land: "peaks",
      sky: "#dff1ea",
      far: "#b5dccf",
      near: "#2c7a64",
      from: 9,
      to: 96,
      rough: 3,
      on: { 0: "/palm-tree + /flying-beetle + /palm-tree + /wyvern 12 5", 4: "/fern + /palm-tree 12 7" },
    },
    pictures: {
      "item-0": "115x128 lizard",
      "item-1": "115x128 gem-stone",
      "item-2": "115x128 backpack",
      "item-3": "115x128 scroll",
    },
    ornaments: { ornamentLight: `474x145 ${jungleFloor(474, 145)}` },
    paths: {
      logoPath: "66x100 dome /chameleon-glyph",
      totalPath: "79x100 Σ@Vollkorn-Bold",
      ornamentPath: `474x55 ${jungleShadow(474, 55)}`,
    },
  },
  "waffle-time": {
    screen: { print: "waffle + /strawberry + /butter", far: "#fdf0dc", near: "#f8e0c0", size: 7 },
    pictures: {
      "item-0": "318x160 strawberry + strawberry",
      "item-1": "318x160 blueberries + blueberries",
      "item-2": "318x160 banana + banana",
      "item-3": "318x160 kiwi-fruit + kiwi-fruit",
      "item-4": "318x160 butter",
    },
    paths: {
      totalPath: "100x35 Total@LobsterTwo-Bold",
      wafflePath: `111x111 ${waffle}`,
      namePath: "234x52 Waffle Time@Dimbo-Regular",
    },
  },
  "wild-space": {
    screen: {
      land: "hills",
      sky: "#dfeef5",
      far: "#cfe3ee",
      near: "#8db7cc",
      from: 5,
      to: 97,
      rough: 4,
      on: {
        0: "/ringed-planet + /round-star + /rocket 9 4.5",
        4: "/vintage-robot + /ufo + /planet-core 9 7",
      },
    },
    pictures: {
      "item-0": "74x74 ringed-planet",
      "item-1": "74x74 monkey-face",
      "item-2": "74x74 robot",
      "item-3": "74x74 alien",
      "item-4": "74x74 rocket",
    },
    paths: { totalPath: "20x29 pen 5.5 17,3 3,3 10,14.5 3,26 17,26" },
  },
  "wine-cellar": {
    grid: { print: "/grapes + /vine-leaf + /cellar-barrels", far: "#fdf8f0", near: "#f8ebd9", size: 8 },
    pictures: {
      "item-0": "155x138 /wine-bottle #6d1f33",
      "item-12": "180x90 /wine-glass #8a1f3a + /wine-glass #c98d22 + /wine-glass #c96a76",
      "item-3": "104x104 globe-showing-europe-africa",
    },
    ornaments: { ornamentUp: `1154x63 ${vineyard(1154, 63)}` },
  },
  wingspan: {
    screen: {
      land: "hills",
      sky: "#eaf4f5",
      far: "#e0efec",
      near: "#a5cbbd",
      from: 8,
      to: 97,
      rough: 4,
      on: {
        0: "/swallow + /pine-tree + /hummingbird + /pine-tree 11 5",
        4: "/reed + /heron + /duck + /reed + /sparrow 11 7",
      },
    },
  },
  "wingspan-asia": {
    screen: {
      land: "peaks",
      sky: "#fdf1ec",
      far: "#f8e3da",
      near: "#d99f8f",
      from: 8,
      to: 97,
      rough: 4,
      on: { 0: "/swallow + /bamboo + /pagoda 9 6", 4: "/heron + /bamboo + /rooster + /lotus-flower 10 7" },
    },
  },
  "wingspan-oceania": {
    screen: {
      land: "waves",
      sky: "#fdf6e2",
      far: "#f9ebc8",
      near: "#dbb871",
      from: 8,
      to: 97,
      rough: 1.5,
      on: { 0: "/palm-tree + /parrot-head 9 6", 4: "/kiwi-bird + /fern + /ostrich + /palm-tree 10 7" },
    },
  },
  wispwood: {
    screen: {
      land: "hills",
      sky: "#4c7c8c",
      far: "#386878",
      near: "#12303f",
      from: 5,
      to: 97,
      rough: 3,
      on: { 0: "/pine-tree 20 7", 1: "/pine-tree 12 9", 4: `/pine-tree + ${wisp} + /evil-tree 14 8` },
    },
    pictures: {
      title: `878x339 ${wisp} #e58a3c + Wispwood@Dimbo-Regular #fff8e6 + ${wisp} #38a0ab`,
      "item-0": `137x134 ${wisp} #d9712c`,
      "item-1": `137x134 ${wisp} #2f8f66`,
      "item-2": `137x134 ${wisp} #2a8b99`,
      "item-3": `137x134 ${wisp} #c8437f`,
      "item-4": "137x134 evergreen-tree",
      "item-5":
        "137x134 M0 0H28V28H0ZM36 0H64V28H36ZM72 0H100V28H72ZM0 36H28V64H0ZM36 36H64V64H36ZM72 36H100V64H72ZM0 72H28V100H0ZM36 72H64V100H36ZM72 72H100V100H72Z #5b6b75",
      "item-6": "137x134 disc #1d4a66 ∑@Vollkorn-Bold",
    },
    logo: `137x134 ${wisp} #2f7f8a`,
  },
  wyrmspan: {
    screen: {
      land: "peaks",
      sky: "#f7f5ee",
      far: "#f1f1ec",
      near: "#c5d3d3",
      from: 8,
      to: 97,
      rough: 4,
      on: { 0: "/wyvern + /crystal-cluster 8 6", 4: "/crystal-growth + /dragon-head 10 7" },
    },
    pictures: {
      "subitem-0": "100x100 gem-stone",
      "subitem-1": "78x100 card #8a4b32 /dragon-head",
      "subitem-2": "100x100 square #5d6f78 /cave-entrance",
    },
    paths: { dragonPath: "60x60 /dragon-head" },
  },
  yatzy: {
    screen: {
      print: "/dice-six-faces-five + /dice-six-faces-two + /dice-six-faces-six + /dice-six-faces-three",
      far: "#7fc3e8",
      near: "#6fb6dd",
      size: 5,
    },
    ornaments: { spirals: `729x85 ${spirals(729, 85)}` },
  },
};
