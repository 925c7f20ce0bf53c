import type { Stretch } from "../bars";
import type { Sheet } from "../sheet";

export type Row = {
  /** From 0. */
  row: number;
  /** Below the first row's upper edge. */
  top: number;
  height: number;
};

/** The places of the sheet's rows, one for each entry of its list. */
export function rowsOf({ game, layout }: Pick<Sheet, "game" | "layout">): Row[] {
  let top = 0;
  return (game.items ?? []).map((_, row) => {
    const height = layout.heightRow(row);
    const place = { row, top, height };
    top += height;
    return place;
  });
}

/** Rows that follow one another, each as one stretch; the listed ones leave a gap. */
export function stretchesWithout(rows: Row[], skipped: number[] = []) {
  const stretches: (Stretch & { top: number; size: number })[] = [];
  let goesOn = false;
  for (const { row, top, height } of rows) {
    const last = stretches.at(-1);
    if (skipped.includes(row)) goesOn = false;
    else if (goesOn && last) last.size += height;
    else {
      stretches.push({ top, size: height });
      goesOn = true;
    }
  }
  return stretches;
}
