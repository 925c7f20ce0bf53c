import { bidOf } from "./rule";

/** One number in a player's round. */
export type Part = (
  | { name: "points" | "total" | "runningTotal"; isTyped?: false }
  /** Named by a text for rows. */
  | { name: "Bid" | "Tricks" | "BonusPoints"; isTyped: true }
) & {
  cell: (round: number) => number;
  color: "red" | "green" | "purple" | "pink" | "orange" | "text";
  /** In heights of a row. */
  fontSize: number;
  /** In shares of the column and of the row. */
  place: [left: number, top: number, width: number, height: number];
};

const cellAt = (offset: number) => (round: number) => bidOf(round) + offset;

/** Wide enough for everything that follows from what is typed. */
export const isWide = (players: number) => players <= 4;
/** Where the bids end and where the bonus begins, in shares of the column. */
export const edges = (players: number): [number, number] =>
  isWide(players) ? [5 / 12, 9 / 12] : [1 / 2, 1 / 2];

/** Bid and tricks on both sides of a diagonal, the bonus, and the running total below. */
export function partsFor(players: number): Part[] {
  const bids = { 6: 0.2, 7: 0.18, 8: 0.16 }[players] ?? 0.25;
  const results = players === 4 ? 0.25 : 0.3;
  const [first, second] = edges(players);

  const parts: Part[] = [
    {
      name: "Bid",
      isTyped: true,
      cell: cellAt(0),
      color: "red",
      fontSize: bids,
      place: [0, 0, 0.55 * first, 0.36],
    },
    {
      name: "Tricks",
      isTyped: true,
      cell: cellAt(1),
      color: "green",
      fontSize: bids,
      place: [0.48 * first, 0.17, 0.52 * first, 0.36],
    },
    {
      name: "BonusPoints",
      isTyped: true,
      cell: cellAt(3),
      color: "pink",
      fontSize: results,
      place: [second, 0, 1 - second, 0.5],
    },
    {
      name: "runningTotal",
      cell: (round) => round,
      color: "text",
      fontSize: 0.35,
      place: isWide(players) ? [first, 0.5, 1 - first, 0.5] : [0, 0.5, 1, 0.5],
    },
  ];
  if (!isWide(players)) return parts;
  return [
    ...parts,
    {
      name: "points",
      cell: cellAt(2),
      color: "purple",
      fontSize: results,
      place: [first, 0, second - first, 0.5],
    },
    {
      name: "total",
      cell: cellAt(4),
      color: "orange",
      fontSize: players === 4 ? 0.3 : 0.35,
      place: [0, 0.5, first, 0.5],
    },
  ];
}
