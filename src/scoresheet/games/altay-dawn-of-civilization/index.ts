/*
 * Puts together the sheet from its style, background, pictures and frame.
 */
import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { AltaySheet } from "./Sheet";
import { style } from "./style";

/**
 * There are no cells of its own here: the frame draws only boxes and lines. The five items match
 * the five row shifts for typed points in the style, so a sixth would get no shift.
 */
export const altay: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/altay-dawn-of-civilization.jpg"),
  ground: { light: "#e1ded8" },
  items: [
    picture(require("../../../../assets/games/altay-dawn-of-civilization/item-0.png"), 0.7, "Culture"),
    picture(require("../../../../assets/games/altay-dawn-of-civilization/item-1.png"), 0.7, "Achievements"),
    picture(require("../../../../assets/games/altay-dawn-of-civilization/item-2.png"), 0.7, "Settlements"),
    picture(require("../../../../assets/games/altay-dawn-of-civilization/item-3.png"), 0.7, "Territories"),
    picture(require("../../../../assets/games/altay-dawn-of-civilization/item-4.png"), 0.7, "Treasures"),
  ],
  Sheet: AltaySheet,
};
