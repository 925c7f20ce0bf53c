import { useSheet } from "../frame/sheet";
import { textOf } from "../items";

/** The words of a row, for a game that draws its own labels. */
export function useRowText(row: number) {
  const item = useSheet().game.items?.[row];
  return Array.isArray(item) || item?.type !== "text" ? "" : textOf(item);
}
