import { cave, edoBridge } from "../drawings.mjs";

// One entry a game. Sizes are those that its sheet gives the picture or path.
export default {
  emberheart: { total: "283x145 dragon + ∑@Vollkorn-Bold #b43b29" },
  faraway: { logo: "100x150 backpack", paths: { totalPath: "24x28 T@TitanOne-Regular" } },
  "fields-of-arle": { paths: { logoPath: "100x88 /sheep" } },
  "fields-of-green": {
    screen: {
      land: "hills",
      sky: "#f4f7e4",
      far: "#dfe8bd",
      near: "#7f9d4b",
      from: 6,
      to: 96,
      rough: 3,
      on: {
        0: "/barn + /windmill + /fruit-tree + /wheat 8 5",
        4: "/cow + /wheat + /sheep + /barn + /wheat 9 7",
      },
    },
    paths: { tractorPath: "100x82 /farm-tractor" },
  },
  "five-tribes-the-djinns-of-naqala": {
    folder: "five-tribes",
    paths: {
      goldCoinsPath: "100x100 /crown-coin",
      meeplePath: "100x100 /meeple",
      djinnsPath: "100x54 /djinn + /djinn",
      palmTreesPath: "100x100 /palm-tree",
      palacePath: "100x100 /indian-palace",
      camelPath: "100x100 /camel",
      merchandisePath: "100x100 /pouch-with-beads",
    },
  },
  flowers: { paths: { logoPath: "40x21 /flower-emblem + /lotus", totalPath: "40x22 =@Chewy-Regular" } },
  "forest-shuffle": {
    paths: {
      logoPath: "100x96 /deer-head",
      treePath: "34x38 /oak",
      cavePath: `100x69 ${cave}`,
      totalPath: "70x100 pen 12 62,22 62,6 6,6 40,50 6,94 62,94 62,78",
    },
  },
  fromage: {
    screen: {
      land: "hills",
      sky: "#fdfaf0",
      far: "#faf3de",
      near: "#e6d3a4",
      stretched: true,
      rough: 3,
      to: 86,
      on: { 0: "/barn 5 3", 2: "/cow 4 3.5" },
    },
    pictures: {
      title: "830x223 cheese-wedge + Fromage@SourceSerif4-Bold #7a5230 + grapes",
      villes: "178x161 houses",
      structures: "143x121 hut",
      fruit: "169x136 grapes",
      orders: "136x105 scroll",
    },
    paths: {
      bistro: "100x52 /wine-glass + /meal",
      fromagerie: "100x62 /cheese-wedge + /milk-carton",
      festival: "100x100 /party-flags",
    },
  },
  "goblin-vaults": {
    screen: { wall: 8.5, far: "#efdfc3", near: "#d3b78d" },
    grid: { wall: 8.5, far: "#f6ecd8", near: "#e6d2b0" },
    pictures: { monsters: "233x205 disc #5e7f43 /goblin-head + disc #7a4a3a /ogre" },
    paths: {
      wheelPath: "100x100 /cartwheel",
      cardsPath: "100x31 card + card + card + card",
      cardEmptyPath: "100x68 plate",
      cardAPath: "100x68 plate /chest",
      cardBPath: "100x68 plate /key",
    },
  },
  iki: { paths: { logoPath: `38x24 ${edoBridge}`, totalPath: "43x30 =@Tahu" } },
  "in-the-footsteps-of-darwin": { logo: "100x70 turtle", total: "100x74 plate #961414 ∑@Amarante-Regular" },
  kanagawa: { paths: { logoPath: "100x99 /big-wave" } },
  looot: { paths: { logoPath: "30x20 /drakkar", totalPath: "26x19 =@CaesarDressing-Regular" } },
  "lost-ruins-of-arnak": { total: "97x100 disc #0053b0 ∑@Vollkorn-Bold" },
  luz: { logo: "77x119 candle" },
};
