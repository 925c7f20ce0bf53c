import { picture, type ScoreDrawing, type ScoreItemList } from "../../items";
import { butterflyPath, carpPath, harePath, nightingalePath, stagPath, toadPath } from "./paths";

const family = (path: string, width: number, height: number, coeff: number, word: string): ScoreDrawing => ({
  type: "vector",
  path,
  width,
  height,
  coeff,
  label: `Rows.${word}`,
});

/** Two secret missions, then the six families at court. */
export const courtisansItems: ScoreItemList = [
  picture(require("../../../../assets/games/courtisans/item-0.png"), 150, 111, 0.85, "PaleMission"),
  picture(require("../../../../assets/games/courtisans/item-1.png"), 125, 109, 0.85, "DarkMission"),
  family(carpPath, 100, 61, 0.85, "Carps"),
  family(stagPath, 100, 83, 0.8, "Stags"),
  family(nightingalePath, 89, 100, 0.65, "Nightingales"),
  family(harePath, 100, 93, 0.8, "Hares"),
  family(toadPath, 100, 73, 0.75, "Toads"),
  family(butterflyPath, 95, 100, 0.75, "Butterflies"),
];
