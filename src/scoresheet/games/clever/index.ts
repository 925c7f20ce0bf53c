/*
 * Builds the sheets of four related games from one template: five coloured areas, then the foxes.
 * Each game supplies its style, background, area colours and highest number of foxes, and
 * cleverSheet turns these into items and a fox cell. All four share the star, logo and total
 * drawings.
 */
import type { PlayerColor } from "@/core/records";
import { drawing, type ScoreDrawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { foxCell } from "./foxCell";
import { foxPath, logoPath, starPath, totalPath } from "./paths";
import { clever4EverStyle, cleverCubedStyle, thatsPrettyCleverStyle, twiceAsCleverStyle } from "./style";

/** The five areas are known by their colours. */
const area = (color: PlayerColor): ScoreDrawing => ({
  ...drawing(starPath, 100, 100, 0.7),
  label: `a11y.SelectorColorPlayer.${color}`,
});
const foxes = drawing(foxPath, 100, 96, 0.75, "Foxes");

/**
 * The last two fields are only input for cleverSheet, which takes them out before it spreads the
 * rest into the sheet.
 */
type Clever = Pick<GameSheet, "style" | "background"> & { areas: PlayerColor[]; mostFoxes: number };

/**
 * The key 5 is fixed, so there must be exactly five areas: they fill rows 0 to 4, and the foxes
 * follow in row 5. The type doesn't enforce that length.
 */
const cleverSheet = ({ areas, mostFoxes, ...sheet }: Clever): GameSheet => ({
  ...sheet,
  logo: drawing(logoPath, 88, 100, 0.65),
  total: drawing(totalPath, 70, 100, 0.6),
  items: [...areas.map(area), foxes],
  rows: { 5: foxCell(mostFoxes) },
  showsZeros: true,
});

/**
 * These colours give only the spoken labels. The painted hues stand in the style in the same
 * order, and the two lists have to be changed together.
 */
export const thatsPrettyClever = cleverSheet({
  style: thatsPrettyCleverStyle,
  background: require("../../../../assets/games/_shared/background/thats-pretty-clever.jpg"),
  areas: ["yellow", "blue", "green", "orange", "purple"],
  mostFoxes: 5,
});

export const twiceAsClever = cleverSheet({
  style: twiceAsCleverStyle,
  background: require("../../../../assets/games/_shared/background/twice-as-clever.jpg"),
  areas: ["gray", "yellow", "blue", "green", "pink"],
  mostFoxes: 6,
});

export const cleverCubed = cleverSheet({
  style: cleverCubedStyle,
  background: require("../../../../assets/games/_shared/background/clever-cubed.jpg"),
  areas: ["yellow", "teal", "purple", "brown", "pink"],
  mostFoxes: 6,
});

export const clever4Ever = cleverSheet({
  style: clever4EverStyle,
  background: require("../../../../assets/games/_shared/background/clever-4ever.jpg"),
  areas: ["yellow", "blue", "gray", "green", "pink"],
  mostFoxes: 7,
});
