import type { ReactNode } from "react";

/**
 * Places where a game's own sheet adds its drawing to the plain one. An element lies in the flow of its place: one
 * that should take no room positions itself. In a cell of every player the same element is drawn anew.
 */
export type TemplateSlots = {
  /* The screen */
  /** In place of the background picture. */
  backgroundCustom?: ReactNode;
  /** Over the picture, under the sheet. */
  childrenTemplateBehind?: ReactNode;
  /** Over the rows and the band below them, under the header. */
  childrenTemplateAhead?: ReactNode;

  /* The header */
  childrenExtraTop?: ReactNode;
  childrenPlayersLineBehind?: ReactNode;
  /** Under the logo. */
  childrenFirstCell?: ReactNode;
  /** Under the name, in every player's cell. */
  childrenPlayerNameBehind?: ReactNode;
  childrenPlayersLineAhead?: ReactNode;
  /** In place of the shadow over rows that are scrolled beneath the names; null for none. */
  childrenHeaderShadow?: ReactNode;

  /* The rows */
  childrenEmptyLineTop?: ReactNode;
  childrenScoresLinesBehind?: ReactNode;
  /** By row, in place of what stands before it. */
  childrenItems?: ReactNode[];
  /** Under that, in every row. */
  childrenItemBehind?: ReactNode;
  /** By row, under what every player's cell shows. */
  childrenInputsBehind?: ReactNode[];
  childrenScoresLinesAhead?: ReactNode;

  /* The last line */
  childrenLastLineBehind?: ReactNode;
  childrenSigmaBehind?: ReactNode;
  childrenSigmaAhead?: ReactNode;
  /** Under the total, in every player's cell. */
  childrenFinalScoreBehind?: ReactNode;
  childrenLastLineAhead?: ReactNode;

  /* The band below the sheet */
  childrenExtraBottom?: ReactNode;
};
