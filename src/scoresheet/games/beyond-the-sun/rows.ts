/*
 * Holds the scoring rows and derives from them all that depends on their order. A gap follows each
 * row, so the 11 rows become 22 entries, with scoring at even indexes and gaps at odd ones. Items,
 * blank cells, the drawn labels and the style's heights all count by this doubled list.
 */
import { t } from "@/core/language";
import type { TextIn } from "@/translations";
import { Blank } from "../../cells/Subtotal";
import type { GameSheet } from "../gameSheet";

/**
 * These are the keys of pointGlyphs; a new value needs a drawing there.
 */
type Points = "1" | "2" | "3" | "?";
type Level = "I" | "II" | "III" | "IV";

export type ScoringRow = {
  /** What one of the things that count is worth. */
  points: Points[];
  text: string;
  /** Of the technologies that count. */
  levels?: Level[];
};

/**
 * The text is looked up while the module loads, not at each drawing.
 */
const row = (points: Points[], name: TextIn<"Games.beyondTheSun">, levels?: Level[]): ScoringRow => ({
  points,
  text: t(`Games.beyondTheSun.${name}`),
  levels,
});

const scoringRows = [
  row(["1"], "forEach", ["I"]),
  row(["2"], "forEach", ["II"]),
  row(["3"], "forEach", ["III"]),
  row(["?"], "fromEach", ["IV"]),
  row(["2", "3"], "forPrivateTechnologies", ["II", "III"]),
  row(["?"], "fromAutomationTrack"),
  row(["?"], "fromColonizedSystems"),
  row(["1"], "forEachControlledLocationOutpostDiscs"),
  row(["1"], "forMostPowerInSolAndDeepSpace"),
  row(["?"], "fromEventCardsInFrontOfYouAttachedToCardsNearAchievements"),
  row(["?"], "fromAchievements"),
];

/** Every second row is a gap. */
export const rowsWithGaps = scoringRows.flatMap((scoring) => [scoring, undefined]);
/**
 * Gives 1, 3, 5 and so on up to 21: a scoring row adds nothing, a gap adds its own index.
 */
export const gaps = rowsWithGaps.flatMap((scoring, index) => (scoring ? [] : index));

/**
 * The label as plain text, such as "2/3", the words, then "II/III". Without levels, trim removes
 * the space left at the end.
 */
const spoken = ({ points, text, levels = [] }: ScoringRow) =>
  `${points.join("/")} ${text} ${levels.join("/")}`.trim();

export const items: GameSheet["items"] = rowsWithGaps.map((scoring) => ({
  type: "text",
  content: scoring ? spoken(scoring) : "",
}));

/**
 * Maps each odd index to Blank, so that gaps show no field for points.
 */
export const blankGaps: GameSheet["rows"] = Object.fromEntries(gaps.map((index) => [index, Blank]));
