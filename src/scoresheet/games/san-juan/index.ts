/*
 * Joins labelled rows with two special cells: row 3 shows the derived subtotal, row 4 the palace
 * toggle.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { PalaceCell } from "./PalaceCell";
import { sanJuanRows, style } from "./style";

export const sanJuan: GameSheet = {
  style,
  items: labels("sanJuan", sanJuanRows),
  rows: { 3: SubtotalCell, 4: PalaceCell },
  showsZeros: true,
};
