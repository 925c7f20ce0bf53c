import { equals, eye } from "../drawings.mjs";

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
      "item-5": "138x90 wood",
      "item-6": "123x106 national-park",
      "item-7": "85x106 wolf",
      "item-8": "136x96 bison",
      "item-9": "89x106 bear",
      "item-10": "115x108 ram",
      "item-11": "136x109 moose",
      "item-12": "140x100 beaver",
    },
    paths: { logoPath: "44x20 /pine-tree + /bison", totalPath: "20x24 Σ@OpenSans-Bold" },
  },
  "castle-combo": { logo: "134x151 castle", paths: { totalPath: "20x32 pen 4 17,4 3,3 12,15 2,29 18,28" } },
  "cat-lady": {
    screen: {
      land: "level",
      sky: "#fbe3ea",
      far: "#f3bccb",
      near: "#b8456f",
      from: 11.5,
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
      "item-8": "211x137 fish",
    },
    logo: "211x137 cat + black-cat",
    total: "211x137 Σ@Alegreya-Bold #a32d57",
  },
  "clans-of-caledonia": {
    logo: "257x80 ewe + /barrel #8a5a2b + /wheat #b98a2e",
    paths: { totalPath: "78.4x100 Σ@Alegreya-Bold" },
  },
  clever: {
    paths: {
      logoPath: "88x100 /perspective-dice-six-faces-five",
      totalPath: "70x100 pen 17 60,26 60,8 8,8 40,50 8,92 60,92 60,74",
    },
  },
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
  "cooper-island": { total: "79x68 =@TitanOne-Regular #a86a2f" },
  courtisans: { paths: { logoPath: "100x64 /queen-crown" } },
  dictopia: { paths: { logoPath: `100x77 ${eye}`, totalPath: "100x84 =@GoodBrush-Regular" } },
  doggerland: { paths: { totalPath: `22x18 ${equals(22, 18, 6)}` } },
};
