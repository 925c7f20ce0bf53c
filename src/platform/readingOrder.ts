import type { ScrolledList } from "./readingOrder.types";

/** Phones read the rows of a list from top to bottom, whatever order they were made in. */
export const orderAsSeen = (_list: ScrolledList) => {};
