/*
 * Describes the Everdell scoresheet. The order of its labels is shared with the letter groups of
 * the sheet and the row colours of the style.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { EverdellSheet } from "./Sheet";
import { style } from "./style";

export const everdell: GameSheet = {
  style,
  items: labels("everdell", [
    "Cards",
    "Prosperity",
    "Events",
    "Journey",
    "PointTokens",
    "Pearls",
    "Wonders",
    "Adornments",
    "Expedition",
    "Discovery",
    "GarlandAward",
    "VisitorCards",
  ]),
  Sheet: EverdellSheet,
};
