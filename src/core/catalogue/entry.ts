import type { DisplayOrder, ScoreCell, ScoreCells } from "../records";

/** A published game that can be counted on its own score sheet. */
export type CatalogueGame = {
  slug: string;
  /** By language code, English first. Every name finds the game, whatever the language in use. */
  name: { en: string } & Record<string, string>;
  /** Thanked for the use of the score sheet where `credits` is set; "" where unknown. */
  publisher: string;
  credits: boolean;
  /** The games list writes "™" after the name. */
  trademark: boolean;
  /** The sheet has the shared look: generic background, name and total texts. */
  template: boolean;
  /** Otherwise the game is treated as any freely named one. */
  available: boolean;
  numberOfPlayersMax: number;
  /** One player, who stands for a team. */
  onePlayerOnly: boolean;
  twoPlayersOnly: boolean;
  rankingCriterion: "highestScoreWins" | "lowestScoreWins";
  /** The lowest score wins, whatever the form says. */
  descendingRanking: boolean;
  durationCalculation: "automatic" | "manual";
  displayOrder: DisplayOrder;
  noCharts: boolean;
  /** The form's settings are locked but for the name. */
  noInputs: boolean;
  specificScoreSheet: boolean;
  /** A player's cells on a blank sheet. */
  scores: Readonly<ScoreCells>;
  /** Where the total stands: in the last cell, unless others follow it. */
  totalCell: number;
  /** Where a mark wins the game, whatever the total. */
  winningCells?: readonly number[];
  /** The one row that takes half points and the like. */
  fractionCell?: number;
  /** The rows that can only cost points: what is entered there is a loss, with a minus or without. */
  costCells?: readonly number[];
};

/** What sets a game apart from the usual one below. */
export type GameEntry = Pick<CatalogueGame, "slug" | "name" | "numberOfPlayersMax" | "scores"> &
  Partial<CatalogueGame>;

const usual = {
  publisher: "",
  credits: false,
  trademark: false,
  template: false,
  available: true,
  onePlayerOnly: false,
  twoPlayersOnly: false,
  rankingCriterion: "highestScoreWins",
  descendingRanking: false,
  durationCalculation: "manual",
  displayOrder: "standard",
  noCharts: true,
  noInputs: true,
  specificScoreSheet: true,
} satisfies Partial<CatalogueGame>;

export const toGame = (entry: GameEntry): CatalogueGame => ({
  ...usual,
  totalCell: entry.scores.length - 1,
  ...entry,
});

/** Empty cells but for those that start with a number: the total alone if none is named. */
export function blank(length: number, numbers: Record<number, number> = { [length - 1]: 0 }): ScoreCells {
  return Array.from({ length }, (_, index) => numbers[index] ?? "");
}

export const repeat = (cell: ScoreCell, times: number): ScoreCells => Array(times).fill(cell);
