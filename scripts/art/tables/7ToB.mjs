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
    paths: { logoPath: "36x24 /philosopher-bust + /greek-temple", totalPath: "30x21 =@GoodBrush-Regular" },
  },
};
