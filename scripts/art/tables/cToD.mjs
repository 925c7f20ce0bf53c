/*
 * Builds one plain lookup object while the module loads: a game's key leads to its art, grouped
 * under keys such as screen, pictures and paths. Pictures, paths, logos and totals are strings
 * that open with a size, as in 116x105, followed by what to draw, while screens are objects of
 * colours and layout. Results of the imported drawings are spliced into these strings, so readers
 * of the table get finished text. Two entries compute a run of keys and spread it in: castle-combo
 * gets item-0 to item-8, and cooper-island step-1 to step-6, where the digit also stands before
 * the font name.
 */
import { butterfly, cardOfNine, carp, equals, eye, foxHead } from "../drawings.mjs";

/**
 * Shared as the print of four screens: clever-4ever, clever-cubed, thats-pretty-clever and
 * twice-as-clever. These differ in their far and near colours alone and have the same size of 5.5,
 * so a change here alters all four at once. The entry clever has no screen and names its one die,
 * the five, itself, so it does not follow such a change. The constant has to stand above the
 * export, because the object literal reads it as soon as the module is evaluated; declared below,
 * it would throw a ReferenceError on import. The plus signs join the three dice in the order they
 * are written.
 */
const dice =
  "/perspective-dice-six-faces-three + /perspective-dice-six-faces-five + /perspective-dice-six-faces-six";

// One entry a game. Sizes are those that its sheet gives the picture or path.
export default {
  "caldera-park": {
    screen: {
      land: "peaks",
      sky: "#7c9470",
      far: "#6d8763",
      near: "#33523f",
      from: 16,
      rough: 7,
      on: { 1: "/pine-tree 22 4.5", 2: "/pine-tree 16 6.5", 3: "/bison 4 6", 4: "/pine-tree 13 13" },
    },
    pictures: {
      "item-0": "116x105 sun-behind-rain-cloud",
      "item-1": "107x105 snow-capped-mountain",
      "item-2": "92x106 hexUp #4f7f4a /pine-tree",
      "item-3": "92x106 hexUp #c7693f /volcano",
      "item-4": "92x106 hexUp #3f7fa3 /waves",
      "item-5": "138x90 /valley #b5643f",
      "item-6": "123x106 /waterfall #3f7fa3",
      "item-7": "85x106 wolf",
      "item-8": "136x96 bison",
      "item-9": "89x106 bear",
      "item-10": "115x108 ram",
      "item-11": "136x109 moose",
      "item-12": "140x100 beaver",
    },
    paths: { logoPath: "44x20 /pine-tree + /bison", totalPath: "20x24 Σ@OpenSans-Bold" },
  },
  "castle-combo": {
    pictures: {
      ...Object.fromEntries(
        Array.from({ length: 9 }, (_, card) => [`item-${card}`, `78x100 ${cardOfNine(card)}`]),
      ),
      "item-9": "49x92 /key #cf9522",
    },
    logo: "134x151 castle",
    paths: { totalPath: "20x32 pen 4 17,4 3,3 12,15 2,29 18,28" },
  },
  "cat-lady": {
    screen: {
      land: "level",
      sky: "#fbe3ea",
      far: "#f3bccb",
      near: "#b8456f",
      from: 6.5,
      to: 97.5,
      on: { 0: "/cat 11 4.5", 4: "/cat 11 6.5" },
    },
    pictures: {
      "item-0": "211x137 cat + fish",
      "item-1": "211x137 black-cat",
      "item-2": "211x137 disc #d08a2c /paw-print",
      "item-3": "211x137 yarn",
      "item-4": "211x137 herb",
      "item-5": "211x137 top-hat + ribbon",
      "item-6": "211x137 crying-cat",
      "item-7": "211x137 canned-food",
      "item-8": "211x137 disc #a32d57 /round-star",
    },
    logo: "211x137 cat + black-cat",
    total: "211x137 Σ@Alegreya-Bold #a32d57",
  },
  "clans-of-caledonia": {
    pictures: {
      "item-0": "157x195 card #3f74a8 /laurels",
      "item-1": "205x227 /wheat #b98a2e",
      "item-2": "284x196 bread + cheese-wedge",
      "item-3": "235x145 coin",
      "item-4": "131x158 /hops #5b8f4a",
      "item-5": "352x140 /sailboat #3f74a8 + /cotton-flower #7b5596",
      "item-6": "351x151 /sailboat #3f74a8 + /linden-leaf #5b7a3a",
      "item-7": "349x138 /sailboat #3f74a8 + /sugar-cane #5b8f4a",
      "item-8": "247x132 scroll + /barrel #8a5a2b",
      "item-9": "231x124 houses",
    },
    logo: "257x80 ewe + /barrel #8a5a2b + /wheat #b98a2e",
    paths: {
      totalPath: "78.4x100 Σ@Alegreya-Bold",
      publisherPath: "300x40 KARMA GAMES@Archivo_Condensed-Bold",
    },
  },
  clever: {
    paths: {
      starPath: "100x100 /allied-star",
      foxPath: `100x96 ${foxHead}`,
      logoPath: "88x100 /perspective-dice-six-faces-five",
      totalPath: "70x100 pen 17 60,26 60,8 8,8 40,50 8,92 60,92 60,74",
    },
  },
  "clever-4ever": { screen: { print: dice, far: "#96c11f", near: "#7fa716", size: 5.5 } },
  "clever-cubed": { screen: { print: dice, far: "#fdc400", near: "#e8ae00", size: 5.5 } },
  "coffee-traders": {
    screen: {
      land: "hills",
      sky: "#fcf8f0",
      far: "#f8f1e4",
      near: "#e2d0b2",
      on: { 1: "/palm-tree 7 6", 3: "/palm-tree 5 11" },
    },
    pictures: { title: "400x180 COFFEE|TRADERS@Archivo_Condensed-Black #e9c98f" },
  },
  "cooper-island": {
    screen: {
      land: "waves",
      sky: "#f8fbfa",
      far: "#eaf4f3",
      near: "#bfdedd",
      rough: 1.5,
      on: { 1: "/island 5 9", 3: "/small-fishing-sailboat 4 7" },
    },
    pictures: {
      title: "600x400 COOPER|ISLAND@TitanOne-Regular #6b2d1f",
      "item-0": "267x184 80% /shooner-sailboat #3f74a8",
      "item-1": "267x184 desert-island",
      "item-2": "267x184 /colombian-statue #7d7466",
      "item-3": "267x184 hut",
      "item-4": "267x184 /wooden-crate #8a5a2b",
      "item-5": "267x184 coin",
      "item-6": "267x184 disc #b5443a M0 40H100V60H0Z",
      ...Object.fromEntries(
        [1, 2, 3, 4, 5, 6].map((step) => [`step-${step}`, `90x120 ${step}@TitanOne-Regular #fffaf0`]),
      ),
    },
    total: "79x68 =@TitanOne-Regular #a86a2f",
  },
  courtisans: {
    screen: {
      print: "/queen-crown + /stag-head + /frog + /rabbit",
      far: "#c9a44c",
      near: "#b48d38",
      size: 5,
    },
    pictures: { "item-0": "150x111 plate #c2a35f /wax-seal", "item-1": "125x109 plate #2f7488 /wax-seal" },
    paths: {
      logoPath: "100x64 /queen-crown",
      carpPath: `100x61 ${carp}`,
      stagPath: "100x83 /stag-head",
      nightingalePath: "89x100 /bird-twitter",
      harePath: "100x93 /rabbit",
      toadPath: "100x73 /frog",
      butterflyPath: `95x100 ${butterfly}`,
    },
  },
  dictopia: { paths: { logoPath: `100x77 ${eye}`, totalPath: "100x84 =@GoodBrush-Regular" } },
  doggerland: { paths: { totalPath: `22x18 ${equals(22, 18, 6)}` } },
  "thats-pretty-clever": { screen: { print: dice, far: "#1f86cf", near: "#1074bc", size: 5.5 } },
  "twice-as-clever": { screen: { print: dice, far: "#f287b5", near: "#e06a9f", size: 5.5 } },
};
