import { toNumber } from "./ranking";
import type { PlayerRecord, ScoreCell, ScoreCells } from "./records";

/** How a published game turns the entries on its score sheet into points. */
export type Rule = {
  /** The cells that nobody types, in the order in which they are worked out: the total last. */
  derived: readonly (readonly [cell: number, formula: Formula])[];
  /** Players score against each other: an entry of one can change the points of all. */
  comparesPlayers?: boolean;
  /** Cells that hold the same for everyone: an entry by one player is everyone's. */
  sharedCells?: readonly number[];
};

/** A cell's content, from the player's own cells and those of every other player. */
export type Formula = (cells: Cells, others: Cells[]) => ScoreCell;

export type Cells = Readonly<ScoreCells>;

/** An empty cell counts 0, and 0.1 and 0.2 make 0.3. */
export const add = (cells: Cells): number =>
  Number(cells.reduce<number>((sum, cell) => sum + toNumber(cell), 0).toFixed(3));

/** The usual rule: whatever stands before the total counts. */
export const sumBefore = (totalCell: number): Rule => ({
  derived: [[totalCell, (cells) => add(cells.slice(0, totalCell))]],
});

export const totalCellOf = ({ derived }: Rule) => derived.at(-1)?.[0];

/** The players once one of them has written into a cell. */
export function enter(
  players: PlayerRecord[],
  playerUuid: string,
  value: ScoreCell,
  index: number,
  rule: Rule,
): PlayerRecord[] {
  const isShared = rule.sharedCells?.includes(index);
  const written = players.map((player) =>
    isShared || player.uuid === playerUuid
      ? { ...player, scores: Object.assign([...player.scores], { [index]: value }) }
      : player,
  );
  return rule.comparesPlayers
    ? scoreAnew(written, rule)
    : written.map((player, seat) => (player === players[seat] ? player : scored(player, written, rule)));
}

export const scoreAnew = (players: PlayerRecord[], rule: Rule): PlayerRecord[] =>
  players.map((player) => scored(player, players, rule));

function scored(player: PlayerRecord, players: PlayerRecord[], { derived }: Rule): PlayerRecord {
  const others = players.filter((other) => other !== player).map(({ scores }) => scores);
  const cells = [...player.scores];
  for (const [cell, formula] of derived) cells[cell] = formula(cells, others);
  // JavaScript tells -0, as in 0 x -1, from 0; players don't.
  return { ...player, scores: cells.map((cell) => (cell === 0 ? 0 : cell)) };
}
