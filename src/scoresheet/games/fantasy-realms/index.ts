/*
 * Joins style, labels, cells and sheet into one game; labels and subtotal cells both come from
 * cardSubtotals, so they keep step with the scoring rule.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { cardSubtotals } from "./rule";
import { FantasyRealmsSheet } from "./Sheet";
import { style } from "./style";

/**
 * The order is that of the rows: the third label falls on the subtotal.
 */
const card = ["Base", "BonusPenalty", "Subtotal"] as const;

export const fantasyRealms: GameSheet = {
  style,
  items: labels("fantasyRealms", [...cardSubtotals.flatMap(() => card), "CursedItemsBonusPoints"]),
  rows: Object.fromEntries(cardSubtotals.map((row) => [row, SubtotalCell])),
  Sheet: FantasyRealmsSheet,
};
