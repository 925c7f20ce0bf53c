import type { ImageSourcePropType } from "react-native";
import { t } from "@/core/language";
import { sizeOfPicture } from "@/platform/pictureSize";
import type { GameSection, TextIn, TextKey } from "@/translations";

/** Something small that a sheet shows: the label of a row, the logo, the total sign, an ornament. */
export type ScoreItem = ScoreText | ScorePicture | ScoreDrawing;

export type ScoreText = { type: "text" } & (
  | {
      /** Of a text in the user's language. */
      key: TextKey;
    }
  | {
      /** The same in every language. */
      content: string;
    }
);

/** A word of the game's own, by its section and name among the games' texts. */
export const word = (key: TextIn<"Games">): ScoreText => ({ type: "text", key: `Games.${key}` });

export const textOf = (text: ScoreText) => ("key" in text ? t(text.key) : text.content);

type Proportions = {
  width: number;
  height: number;
  /** The share of the room that it takes once fitted; more than 1 reaches beyond. */
  coeff?: number;
  /** Key of the words that a screen reader says for it, where it labels a row. */
  label?: TextKey;
};

export type ScorePicture = { type: "raster"; src: ImageSourcePropType } & Proportions;

/** A picture that labels no row. */
export const ornament = (src: ImageSourcePropType, coeff = 1): ScorePicture => ({
  type: "raster",
  src,
  ...sizeOfPicture(src),
  coeff,
});

/** One path in the box 0 0 width height, filled with a colour of the sheet. */
export type ScoreDrawing = { type: "vector"; path: string } & Proportions;

/** What stands before a row: one item, or two or three pictures one above the other. */
export type RowItem = ScoreItem | ScoreItem[];

/** One entry a row of the sheet; row k shows each player's cell k. */
export type ScoreItemList = RowItem[];

/** Rows labelled with texts of the game's own section. */
export const labels = <Game extends GameSection>(
  game: Game,
  names: readonly TextIn<`Games.${Game}`>[],
): ScoreText[] => names.map((name) => ({ type: "text", key: `Games.${game}.${name}` as TextKey }));

/** A row labelled with a picture, and with a word among the texts for rows that a screen reader says. */
export const picture = (src: ImageSourcePropType, coeff: number, rowName: TextIn<"Rows">): ScorePicture => ({
  ...ornament(src, coeff),
  label: `Rows.${rowName}`,
});

/** One path to fill; where it labels a row, with a word among the texts for rows that a screen reader says. */
export const drawing = (
  path: string,
  width: number,
  height: number,
  coeff = 1,
  rowName?: TextIn<"Rows">,
): ScoreDrawing => ({ type: "vector", path, width, height, coeff, label: rowName && `Rows.${rowName}` });
