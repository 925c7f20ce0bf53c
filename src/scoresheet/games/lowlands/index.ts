/*
 * Describes a game whose rows are text: labels receives six keys under "lowlands", and the logo
 * reuses a path that belongs to another game's folder.
 */
import { drawing, labels, word } from "../../items";
import { logoPath } from "../fields-of-arle/paths";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const lowlands: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/lowlands.jpg"),
  logo: drawing(logoPath, 100, 88, 0.65),
  total: word("lowlands.TOTAL"),
  items: labels("lowlands", [
    "FarmExpansions",
    "DikePoints",
    "Sheep",
    "BuildingsFeatures",
    "Coins",
    "ResourceCards",
  ]),
};
