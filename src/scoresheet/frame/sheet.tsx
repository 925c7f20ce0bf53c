import { createContext, type ReactNode, useContext } from "react";
import { findGameBySlug } from "@/core/catalogue";
import type { GameRecord, PlayerRecord, ScoreCell, ThemeMode } from "@/core/records";
import { useStoreCounter } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import type { GameSheet } from "../games/gameSheet";
import { lookOf } from "../style/look";
import type { Look } from "../style/specificStyle";
import { type SheetLayout, sheetLayout } from "./layout";
import { rowNamesOf } from "./rows/rowNames";

/** What every piece of a score sheet is drawn from. */
export type Sheet = {
  slug: string;
  game: GameSheet;
  /** The sheet has the shared look: generic background, name and total texts. */
  template: boolean;
  mode: ThemeMode;
  look: Look;
  layout: SheetLayout;
  /** As they were when the sheet was laid out, a column each; what they score is read from the counter store. */
  players: PlayerRecord[];
  /** As a screen reader says them. */
  rowNames: string[];
  /** Pauses the running game, or lets it go on. */
  onPull: () => void;
};

const SheetContext = createContext<Sheet | null>(null);

/** The sheet around a view. */
export const useSheet = () => useContext(SheetContext)!;

type SheetProviderProps = {
  record: GameRecord;
  slug: string;
  game: GameSheet;
  onPull: () => void;
  children: ReactNode;
};

export function SheetProvider({ record, slug, game, onPull, children }: SheetProviderProps) {
  const { players } = record;
  const mode = useMode();
  const look = lookOf(game.style, mode);
  const layout = useSheetLayout(slug, look, players.length);
  const template = !!findGameBySlug(slug)?.template;
  const rowNames = rowNamesOf(game.items ?? []);
  const sheet = { slug, game, template, mode, look, layout, players, rowNames, onPull };
  return <SheetContext value={sheet}>{children}</SheetContext>;
}

/** The sheet's sizes on this screen, with or without the banner of a running game. */
function useSheetLayout(slug: string, look: Look, numberOfPlayers: number) {
  const { widthScreen, heightLayoutCounter, paddingScreenContainer, heightGameStatus } = useDimensions();
  const status = useStoreCounter((state) => !!state.currentGame?.status);
  const numberOfInputLines = (findGameBySlug(slug)?.scores.length ?? 2) - 1;
  const screen = { widthScreen, heightLayoutCounter, paddingScreenContainer, heightGameStatus };
  return sheetLayout({ look, screen, status, numberOfPlayers, numberOfInputLines });
}

/** One cell of a player, followed live. */
export const useCell = (playerUuid: string, index: number): ScoreCell =>
  useStoreCounter(
    ({ currentPlayers }) => currentPlayers.find(({ uuid }) => uuid === playerUuid)?.scores[index] ?? "",
  );
