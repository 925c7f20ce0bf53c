import { drawing, picture, type ScoreItemList } from "../../items";
import { butterflyPath, carpPath, harePath, nightingalePath, stagPath, toadPath } from "./paths";

/** Two secret missions, then the six families at court. */
export const courtisansItems: ScoreItemList = [
  picture(require("../../../../assets/games/courtisans/item-0.png"), 0.85, "PaleMission"),
  picture(require("../../../../assets/games/courtisans/item-1.png"), 0.85, "DarkMission"),
  drawing(carpPath, 100, 61, 0.85, "Carps"),
  drawing(stagPath, 100, 83, 0.8, "Stags"),
  drawing(nightingalePath, 89, 100, 0.65, "Nightingales"),
  drawing(harePath, 100, 93, 0.8, "Hares"),
  drawing(toadPath, 100, 73, 0.75, "Toads"),
  drawing(butterflyPath, 95, 100, 0.75, "Butterflies"),
];
