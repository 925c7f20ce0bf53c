/** A list that lays its rows out itself. */
export type ScrolledList = { getScrollableNode: () => unknown } | null;
