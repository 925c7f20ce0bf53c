import type { ComponentType } from "react";
import type { ImageSourcePropType } from "react-native";
import type { PlayerRecord, ThemeMode } from "@/core/records";
import type { ScoreItem, ScoreItemList } from "../items";
import type { Pair, SpecificStyle } from "../style/specificStyle";

/** All that sets the sheet of one published game apart. */
export type GameSheet = {
  style: SpecificStyle;
  /** What stands before the players' names and before the totals; the shared look has words for both. */
  logo?: ScoreItem;
  total?: ScoreItem;
  /** What stands before the rows, one entry a row. A sheet with a screen of its own needs none. */
  items?: ScoreItemList;
  /** The rows that show something else than a field for the row's cell. */
  rows?: Record<number, Cell>;
  /** What every row shows that `rows` doesn't name. */
  everyRow?: Cell;
  /** Behind the whole screen, and behind the grid; in light mode only. */
  background?: ImageSourcePropType;
  grid?: ImageSourcePropType;
  /** Every player's column takes a breath of the player's colour, but in these rows. */
  columnTint?: {
    withoutRows?: number[];
    /** How much of the players line it takes, from below. */
    nameShare: number;
    /** It goes on where the sheet is pulled past its ends. */
    isEndless?: boolean;
  };
  /** What the background picture amounts to as a colour, where letters stand on it and it isn't pale. */
  ground?: Pair<string>;
  /** What the game draws in the first cell, under its logo. */
  logoGround?: Pair<string>;
  /** What the game draws under a player's name. */
  nameGround?: (player: PlayerRecord, mode: ThemeMode) => string;
  /** Letters stand on what the game draws itself, so the sheet's colours hold as they are. */
  ownGrounds?: boolean;
  /** Subtotals of 0 are shown. */
  showsZeros?: boolean;
  /** Draws the sheet in place of the plain template. */
  Sheet?: ComponentType;
};

/** One player's cell in a row. */
export type Cell = ComponentType<CellProps>;

export type CellProps = {
  /** From 0, as the columns. */
  row: number;
  column: number;
  playerUuid: string;
};
