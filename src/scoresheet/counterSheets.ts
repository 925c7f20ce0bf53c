import type { ComponentType } from "react";
import { dbGames } from "@/core/catalogue";
import type { GameRecord } from "@/core/records";

/** What the counter hands to a score sheet. */
export type SheetScreenProps = {
  game: GameRecord;
  /** Whether the catalogue says that the generic sheet draws the game. */
  template: boolean;
  gameSlug: string;
};

type Sheet = ComponentType<SheetScreenProps>;

/** The sheets drawn so far. */
const sheets: Partial<Record<string, Sheet>> = {};

/** Every catalogue game's sheet by slug; a game without one is counted on player cards. */
export const counterSheetTable: Partial<Record<string, Sheet>> = Object.fromEntries(
  dbGames.map(({ slug }) => [slug, sheets[slug]]),
);
