import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const lowlands: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/lowlands.jpg"),
  items: labels("lowlands", [
    "FarmExpansions",
    "DikePoints",
    "Sheep",
    "BuildingsFeatures",
    "Coins",
    "ResourceCards",
  ]),
};
