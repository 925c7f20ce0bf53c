import { brushEquals, equals } from "../drawings.mjs";

// One entry a game. Sizes are those that its sheet gives the picture or path.
export default {
  akropolis: {
    screen: {
      land: "hills",
      sky: "#fdfbf6",
      far: "#f8f3e9",
      near: "#e0d2ba",
      on: { 0: "/greek-temple 4 6", 2: "/greek-temple 3 9" },
    },
    pictures: {
      "item-0": "129x115 hex #3f74a8 /family-house",
      "item-1": "129x115 hex #cf9522 /shop",
      "item-2": "129x115 hex #b5443a /crossed-swords",
      "item-3": "129x115 hex #7b5596 /greek-temple",
      "item-4": "129x115 hex #5b8f4a /olive",
      "item-5": "81x88 rock",
    },
    paths: { logoPath: "36x24 /philosopher-bust + /greek-temple", totalPath: `30x21 ${equals(30, 21, 7)}` },
  },
  altiplano: { logo: "200x94 llama + snow-capped-mountain", total: "83x100 hexUp #a54d25 ∑@GoodDog-Plain" },
  "ancient-knowledge": { logo: "125x151 moai", paths: { totalPath: "68x100 ∑@Geist-Black" } },
  "beyond-the-sun": { logo: "788x170 80% sun + BEYOND|THE SUN@Roboto-Medium #7d3340 + ringed-planet" },
  "black-forest": {
    logo: "278x137 evergreen-tree + jar + evergreen-tree",
    total: "278x137 evergreen-tree + ∑@Vollkorn-Bold #6b4a22 + evergreen-tree",
  },
  bonsai: { paths: { logoPath: "29x24 /bonsai-tree", totalPath: "14x23 ∑@Amarante-Regular" } },
  "brazil-imperial": { paths: { totalPath: `47x21 ${brushEquals}` } },
};
