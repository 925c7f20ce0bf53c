/*
 * Describes the game to the common sheet: style, background, labels, subtotals and page.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { OverbossSheet } from "./Sheet";
import { style } from "./style";

/**
 * Items are rows 0 to 12, with subtotals at 6 and 11 as in the rule. Cells 13 to 17 hold the
 * terrains and have no label here.
 */
export const overboss: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/overboss.jpg"),
  logo: word("overboss.TerrainType"),
  total: word("overboss.Total"),
  items: labels("overboss", [
    "Terrain1",
    "Terrain2",
    "Terrain3",
    "Terrain4",
    "Terrain5",
    "Dungeons",
    "TileScore",
    "Minibosses",
    "Crystals",
    "MatchingMonsters",
    "Bands",
    "TokenScore",
    "BossScore",
  ]),
  rows: { 6: SubtotalCell, 11: SubtotalCell },
  Sheet: OverbossSheet,
};
