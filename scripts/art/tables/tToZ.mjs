import { hangingGardens, wisp } from "../drawings.mjs";
// One entry a game. Sizes are those that its sheet gives the picture or path.

export default {
  "the-fox-experiment": { paths: { logoPath: "78x100 /fox" } },
  "the-hanging-gardens": { logo: `100x77 ${hangingGardens}` },
  undergrove: { logo: "137x70 brown-mushroom + mushroom" },
  virtu: { paths: { totalPath: "20x10 =@WalterTurncoat-Regular" } },
  vivarium: { paths: { logoPath: "66x100 dome /chameleon-glyph", totalPath: "79x100 Σ@Vollkorn-Bold" } },
  "waffle-time": { paths: { totalPath: "100x35 Total@LobsterTwo-Bold" } },
  "wild-space": { paths: { totalPath: "20x29 pen 5.5 17,3 3,3 10,14.5 3,26 17,26" } },
  wispwood: { logo: `137x134 ${wisp} #2f7f8a` },
};
