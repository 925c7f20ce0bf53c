import { narrowDigits } from "@/core/narrowDigits";
import type { ScoreCell } from "@/core/records";

/** What a field shows of its cell: plain digits, as they can be typed again. */
export const toText = (cell: ScoreCell, decimalSign = ".") => String(cell).replace(".", decimalSign);

/** What was typed, as far as it reads as a number; whole ones only, unless the cell takes fractions. */
export function toCell(text: string, takesFractions = false): ScoreCell {
  if (!text.trim()) return "";
  const [, minus, whole = "", fraction = ""] =
    narrowDigits(text).match(/^\s*(?:([-−ー])|\+)?(\d*)(?:[.,](\d*))?/) ?? [];
  const size = Number(`0${whole}.${takesFractions ? fraction : ""}0`);
  // Never -0.
  return size && (minus ? -size : size);
}
