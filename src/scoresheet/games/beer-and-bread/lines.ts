import type { ImageSourcePropType } from "react-native";
import type { TextIn } from "@/translations";
import { picture, type ScorePicture } from "../../items";

export type Line = {
  cell: number;
  label: ScorePicture;
  ground: "color2" | "color3" | "color4";
  /** Worked out from the lines above. */
  isSum: boolean;
};

const line =
  (isSum: boolean) =>
  (cell: number, ground: Line["ground"], src: ImageSourcePropType, word: TextIn<"Rows">): Line => ({
    cell,
    label: picture(src, 0.8, word),
    ground,
    isSum,
  });
const typed = line(false);
const sum = line(true);

/** Below the names, parted by some air: beer, bread, and the total. */
export const blocks = [
  [
    typed(0, "color2", require("../../../../assets/games/beer-and-bread/beer.png"), "Beer"),
    typed(1, "color2", require("../../../../assets/games/beer-and-bread/beer-upgrades.png"), "BeerUpgrades"),
    sum(2, "color2", require("../../../../assets/games/beer-and-bread/beer-sum.png"), "Beer"),
  ],
  [
    typed(3, "color3", require("../../../../assets/games/beer-and-bread/bread.png"), "Bread"),
    typed(
      4,
      "color3",
      require("../../../../assets/games/beer-and-bread/bread-upgrades.png"),
      "BreadUpgrades",
    ),
    sum(5, "color3", require("../../../../assets/games/beer-and-bread/bread-sum.png"), "Bread"),
  ],
  [sum(6, "color4", require("../../../../assets/games/beer-and-bread/total.png"), "Total")],
];

/** In widths of the pad; the names stand on a line as high as a sum. */
export const shares = { label: 0.273, typed: 0.207, sum: 0.152 };
export const heightOfPad = 4 * shares.typed + 4 * shares.sum;
