/*
 * Builds four related sheets from lists of row names. Style, labels and cells all get the same
 * list, so a name's position in it is its row number throughout.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { labels } from "../../items";
import type { Cell, GameSheet } from "../gameSheet";
import { agoraPlusPantheonRows, agoraRows, duelRows, pantheonRows, type RowName } from "./rows";
import { duelStyle } from "./style";
import { supremacyCell } from "./supremacyCell";

function duelSheet(names: RowName[]): GameSheet {
  const rows: Record<number, Cell> = {};
  // Only the total and the supremacies get a cell here: for duelRows, Total is entry 8 and the
  // supremacies are 9 and 10.
  for (const [row, name] of names.entries()) {
    if (name === "Total") rows[row] = SubtotalCell;
    if (name.endsWith("Supremacy"))
      rows[row] = supremacyCell(name === "PoliticalSupremacy" ? "color3" : "color1");
  }
  return { style: duelStyle(names), items: labels("sevenWondersDuel", names), rows };
}

export const sevenWondersDuel = duelSheet(duelRows);
export const sevenWondersPantheon = duelSheet(pantheonRows);
export const sevenWondersAgora = duelSheet(agoraRows);
export const sevenWondersAgoraPlusPantheon = duelSheet(agoraPlusPantheonRows);
