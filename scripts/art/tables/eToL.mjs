// One entry a game. Sizes are those that its sheet gives the picture or path.
export default {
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
};
