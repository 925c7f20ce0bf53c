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
  "skull-king": { paths: { logoPath: "83x100 /crowned-skull" } },
  skymines: { paths: { totalPath: "20x30 ∑@Cinzel-Black" } },
  "starship-captains": { logo: "269x200 flying-saucer", total: "290x211 plate #029fb5 ∑@Geist-Black" },
  "stonespine-architects": {
    paths: { logoPath: "97x100 /dungeon-gate", totalPath: "64x100 ∑@GrenzeGotisch-Bold" },
  },
};
