import type { ScrolledList } from "./readingOrder.types";

let ordering: ReturnType<typeof setTimeout>;

/**
 * A list uses its rows again wherever one comes into view, but Tab and screen readers follow their order in the
 * page. It costs time to move them: while the list runs past, only Tab needs it at once.
 */
export const orderAsSeen = (list: ScrolledList) => {
  clearTimeout(ordering);
  const scrolled = list?.getScrollableNode() as HTMLElement | undefined;
  const rows = scrolled?.firstElementChild?.lastElementChild;
  if (!rows) return;
  if (rows.contains(document.activeElement)) order(rows);
  else ordering = setTimeout(() => order(rows), 100);
};

/** Moves only what stands wrong, and never the row with the focus: it would lose it. */
const order = (rows: Element) => {
  const seen = (Array.from(rows.children) as HTMLElement[]).sort((a, b) => topOf(a) - topOf(b));
  const focused = seen.findIndex((row) => row.contains(document.activeElement));
  const resting = focused === -1 ? Math.floor(seen.length / 2) : focused;
  for (let index = resting + 1; index < seen.length; index++) {
    const former = seen[index - 1]!;
    if (former.nextSibling !== seen[index]) former.after(seen[index]!);
  }
  for (let index = resting - 1; index >= 0; index--) {
    const next = seen[index + 1]!;
    if (next.previousSibling !== seen[index]) next.before(seen[index]!);
  }
};

const topOf = (row: HTMLElement) => Number.parseFloat(row.style.top);
