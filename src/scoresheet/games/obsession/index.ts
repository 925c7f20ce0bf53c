/*
 * Describes the game to the common sheet: its style, background, row labels, total and page.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { ObsessionSheet } from "./Sheet";
import { style } from "./style";

/**
 * A label's place in items is its row number. The three subtotals therefore stand at 2, 5 and 8,
 * which must agree with rows here and with the derived cells of the rule.
 */
export const obsession: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/obsession.jpg"),
  total: word("obsession.GRANDTOTAL"),
  items: labels("obsession", [
    "ImprovementTileVP",
    "GentryVPNetOfPlusAndMinusVP",
    "Subtotal",
    "ObjectiveAndMilestoneVP",
    "ReputationVP",
    "Subtotal",
    "ServiceVP2VPPerServant",
    "Wealth1VPPerPound200",
    "Subtotal",
    "VPCards",
  ]),
  rows: { 2: SubtotalCell, 5: SubtotalCell, 8: SubtotalCell },
  Sheet: ObsessionSheet,
};
