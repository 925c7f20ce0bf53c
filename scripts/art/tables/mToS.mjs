import { anchovy, barge, equals, mummy, paintEquals, pepperoni, snakeSigma } from "../drawings.mjs";

// One entry a game. Sizes are those that its sheet gives the picture or path.

export default {
  medina: {
    screen: {
      land: "hills",
      sky: "#fdf6e3",
      far: "#f6e3bb",
      near: "#d9a45f",
      from: 8.8,
      to: 97,
      rough: 1.5,
      on: {
        0: "/samara-mosque + /palm-tree + /indian-palace + /palm-tree 8 6",
        4: "/camel + /palm-tree 8 6",
      },
    },
    pictures: {
      title: "343x103 MEDINA@WalterTurncoat-Regular #c2272b",
      "item-0": "176x165 /indian-palace #8a5a34",
      "item-1": "176x165 /indian-palace #8d9095",
      "item-2": "176x165 /indian-palace #8a5aa6",
      "item-3": "176x165 /indian-palace #e0872f",
      "item-4": "176x165 square #3f8f8a /indian-palace",
      "item-5": "176x165 /white-tower #c9a066",
      "item-6": "176x165 /well #3f8fc4",
    },
    paths: { totalPath: "74x100 pen 13 66,10 8,7 42,48 7,93 68,91" },
  },
  mixart: {
    screen: {
      print: "/palette + /paint-brush + /splash + /large-paint-brush",
      far: "#fde9c6",
      near: "#f8d79c",
      size: 9,
    },
    pictures: {
      title:
        "241x61 M@GoodBrush-Regular #d8392f + I@GoodBrush-Regular #e8852a + X@GoodBrush-Regular #d9a514 + A@GoodBrush-Regular #4f9a4a + R@GoodBrush-Regular #2f7fbf + T@GoodBrush-Regular #7f4fa0",
    },
    paths: { logoPath: "89x100 /palette", totalPath: `100x55 ${paintEquals}` },
  },
  "new-york-slice": {
    paths: {
      titlePath: "430x44 /pizza-slice + New York Slice@Oregano-Regular + /pizza-slice",
      tickPath: "96x100 /check-mark",
      pepperoniPath: `100x100 ${pepperoni}`,
      anchovyPath: `100x48 ${anchovy}`,
    },
  },
  obsession: {
    screen: { print: "/flower-emblem + /fleur-de-lys", far: "#f1eef6", near: "#e6e0ef", size: 9 },
  },
  orleans: {
    screen: { print: "/fleur-de-lys", far: "#f6ead2", near: "#eedfc0", size: 7 },
    pictures: {
      "item-0": "219x101 /wheat #a67c2d + 1@GoodBrush-Regular #5a4632",
      "item-1": "219x101 cheese-wedge + 2@GoodBrush-Regular #5a4632",
      "item-2": "219x101 /wine-bottle #8a2740 + 3@GoodBrush-Regular #5a4632",
      "item-3": "219x101 /wool #8d9095 + 4@GoodBrush-Regular #5a4632",
      "item-4": "219x101 /rolled-cloth #3f74a8 + 5@GoodBrush-Regular #5a4632",
      "item-5": "219x101 coin + 1@GoodBrush-Regular #5a4632",
      "item-6": "195x168 house + /meeple #3f74a8 over star",
      "item-7": "189x79 scroll",
    },
    paths: { totalPath: "61x100 pen 11 55,20 54,6 7,6 37,49 6,94 56,94 56,80" },
  },
  "overboss-a-boss-monster-adventure": {
    screen: {
      file: "overboss",
      print: "/horned-skull + /crystal-cluster + /crossed-swords",
      far: "#fbf3e2",
      near: "#f3e6cb",
      size: 9,
    },
    pictures: {
      title:
        "759x402 /minotaur #a0542c + /crowned-skull #3f74a8 + /dragon-head #4f8a45 over OVERBOSS@Archivo_Condensed-Black #662c89",
      "terrain-1": "100x100 square #4f8a45 /pine-tree",
      "terrain-2": "100x100 square #d9a13b /cactus",
      "terrain-3": "100x100 square #5e7f7a /swamp",
      "terrain-4": "100x100 square #b5443a /smoking-volcano",
      "terrain-5": "100x100 square #6b6f80 /graveyard",
      "terrain-6": "100x100 square #3f8fc4 /island",
      "terrain-7": "100x100 square #7a5a44 /cave-entrance",
      "terrain-8": "100x100 square #6fa9c9 /snowflake-2",
      "terrain-9": "100x100 square #c75f93 /candy-canes",
      "terrain-10": "100x100 square #7b5596 /mushrooms",
    },
  },
  pharaon: {
    screen: { print: "/lotus-flower + /egyptian-bird", far: "#4c6b38", near: "#5d7f46", size: 8 },
    pictures: {
      "item-0": "98x98 /gold-scarab #b98a1f",
      "item-1": "81x125 card #3f74a8 /egyptian-profile",
      "item-2": "81x125 card #b5443a /stone-crafting",
      "item-3": `113x64 ${barge}`,
      "item-4": "77x125 /amphora #b8602f",
      "item-5": `70x139 ${mummy}`,
      "item-6": "68x142 /covered-jar #7b5596",
    },
  },
  "pharaon papyrus": {
    screen: {
      file: "../../pharaon/background2",
      print: "/ankh + /eye-of-horus + /djed-pillar",
      far: "#f5e9cf",
      near: "#eddcb8",
      size: 8,
    },
  },
  popcorn: {
    pictures: {
      "item-0": "141x177 disc #d98f1f /popcorn",
      "item-1": "155x155 square #8f2f3f /theater-curtains",
      "item-2": "157x215 card #3f74a8 /film-projector",
      "item-3": "173x190 trophy",
      imageUp: "251x282 popcorn",
      imageDown: "111x175 cup-with-straw",
    },
    paths: { logoPath: "91x100 /clapperboard", totalPath: "100x78 2+4+?\n=?@GoodBrush-Regular" },
  },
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
