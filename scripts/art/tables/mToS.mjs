import { equals, paintEquals, snakeSigma } from "../drawings.mjs";
// One entry a game. Sizes are those that its sheet gives the picture or path.

export default {
  medina: { paths: { totalPath: "74x100 pen 13 66,10 8,7 42,48 7,93 68,91" } },
  mixart: { paths: { logoPath: "89x100 /palette", totalPath: `100x55 ${paintEquals}` } },
  orleans: { paths: { totalPath: "61x100 pen 11 55,20 54,6 7,6 37,49 6,94 56,94 56,80" } },
  popcorn: { paths: { logoPath: "91x100 /popcorn", totalPath: "100x78 2+4+?\n=?@GoodBrush-Regular" } },
  pyramids: { paths: { logoPath: "81x100 /great-pyramid" } },
  "rebel-princess": { paths: { totalPath: "85x100 T@Alegreya-Bold" } },
  "red-rising": { paths: { totalPath: "100x36 TOTAL@BebasNeue-Regular" } },
  redwood: {
    paths: {
      logoPath: "100x70 /photo-camera",
      totalPath: "87x100 M0 0H87V24H39L60 50L39 76H87V100H0V80L25 50L0 20Z",
    },
  },
  sanctuary: { logo: "246x84 elephant + flamingo + tiger", paths: { totalPath: `93x100 ${snakeSigma}` } },
  "sea-dragons": { paths: { totalPath: "58x100 ∑@Bitter-SemiBold" } },
  "sea-of-clouds": {
    total: "169x169 disc #9c1e18 ∑@GoodDog-Plain",
    paths: { logoPath: "81x100 /pirate-flag" },
  },
  septima: { logo: "76x100 /pointy-hat #6d5077" },
  "shake-that-city": {
    paths: { logoPath: "100x44 /factory + /family-house", totalPath: `100x39 ${equals(100, 39, 12)}` },
  },
  "shelfie-stacker": {
    screen: {
      land: "level",
      sky: "#f6e3c2",
      far: "#cf9a5a",
      near: "#7d4a22",
      from: 7,
      to: 96,
      rough: 0,
      on: {
        0: "/perspective-dice-six-faces-five + /perspective-dice-six-faces-two + /perspective-dice-six-faces-six 18 5",
        4: "/perspective-dice-six-faces-one + /perspective-dice-six-faces-four + /perspective-dice-six-faces-three 18 5",
      },
    },
    paths: { titlePath: "100x45 SHELFIE\nSTACKER@TitanOne-Regular" },
  },
  "skull-king": { paths: { logoPath: "83x100 /crowned-skull" } },
  skymines: {
    pictures: {
      "item-0": "100x94 coin",
      "item-1": "100x90 hex #b4466f /ringed-planet",
      "item-2": "100x80 hex #1f8583 /rocket",
      "item-3": "100x80 hex #a8831a /radar-dish",
      "item-4": "100x96 hex #75508a /satellite",
      "item-5": "53x100 /chemical-tank #b5443a",
      "item-6": "100x98 microscope",
    },
    paths: { totalPath: "20x30 ∑@Cinzel-Black" },
  },
  "space-lab": {
    screen: {
      print: "star + /ringed-planet + /moon",
      far: "#26395c",
      near: "#31466d",
      size: 5,
      stretched: true,
    },
    paths: {
      rocketPath: "100x100 /rocket",
      flaskPath: "100x100 /fizzing-flask",
      planetPath: "147x100 /ringed-planet",
      starPath: "22x21 M11 0L13.6 8L22 8L15.2 13L17.8 21L11 16L4.2 21L6.8 13L0 8L8.4 8Z",
    },
  },
  "starship-captains": {
    screen: { print: "/ringed-planet + star + /rocket", far: "#a9dad4", near: "#95cfca", size: 6 },
    pictures: {
      "item-0": "260x170 ringed-planet",
      "item-1": "260x170 handshake",
      "item-2": "260x170 plate #1f6f8f /microchip",
      "item-3a": "83x85 star",
      "item-3b": "151x198 crystal-ball",
      "item-4a": "83x85 ½@Geist-Black #fff3d6",
      "item-4b": "151x198 sports-medal",
      "item-5a": "83x85 M0 0H60V14H0Z #fff3d6",
      "item-5b": "151x198 fire-extinguisher",
    },
    logo: "269x200 flying-saucer",
    total: "290x211 plate #029fb5 ∑@Geist-Black",
  },
  "stonespine-architects": {
    screen: { wall: 7, far: "#e3dfe9", near: "#b3adc0" },
    pictures: {
      "item-0": "302x100 /dungeon-gate #6b5549 + /footsteps #6b5549 + /dungeon-gate #6b5549",
      "item-1": "145x100 square #a32b4a /crossed-swords",
      "item-2": "186x100 square #2e6d94 /flying-flag + 1@GrenzeGotisch-Bold #2e6d94",
      "item-3": "192x100 square #2e6d94 /flying-flag + 2@GrenzeGotisch-Bold #2e6d94",
      "item-4": "191x100 square #2e6d94 /flying-flag + 3@GrenzeGotisch-Bold #2e6d94",
      "item-5": "105x100 /two-coins #b5831f",
      "item-6": "100x140 card #2b4a7d /maze",
      "item-7": "274x100 /dragon-head #4f7d4a + /wolf-trap #5b6370 + /open-treasure-chest #a8741f",
    },
    paths: { logoPath: "97x100 /dungeon-gate", totalPath: "64x100 ∑@GrenzeGotisch-Bold" },
  },
};
