/*
 * Describes the waffle-time sheet: five pictured ingredients between two empty rows, and a drawn
 * total. The empty rows count as rows, so the ingredients are 1 to 5.
 */
import { Blank } from "../../cells/Subtotal";
import { drawing, picture, type ScoreText } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { WaffleTimeSheet } from "./Sheet";
import { style } from "./style";

const spacer: ScoreText = { type: "text", content: "" };

/**
 * Rows 0 and 6 are Blank here, lower in coeffsHeightLines and listed in noBackgroundInputsPoints;
 * the three places must agree when an item is added.
 */
export const waffleTime: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/waffle-time.jpg"),
  total: drawing(totalPath, 100, 35, 0.7),
  items: [
    spacer,
    picture(require("../../../../assets/games/waffle-time/item-0.png"), 0.95, "Strawberries"),
    picture(require("../../../../assets/games/waffle-time/item-1.png"), 0.95, "Blueberries"),
    picture(require("../../../../assets/games/waffle-time/item-2.png"), 0.95, "Bananas"),
    picture(require("../../../../assets/games/waffle-time/item-3.png"), 0.95, "Kiwis"),
    picture(require("../../../../assets/games/waffle-time/item-4.png"), 0.95, "Butter"),
    spacer,
  ],
  rows: { 0: Blank, 6: Blank },
  Sheet: WaffleTimeSheet,
};
