import { useLayoutEffect } from "react";
import { create } from "zustand";
import { SLUGS_TOOLTIP_CHARTS, SLUGS_TOOLTIP_HISTORY, SLUGS_TOOLTIP_TUTORIAL } from "@/core/constants";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import {
  changeSettings,
  useStoreCounter,
  useStoreGlobalSettings,
  useStoreModal,
  useStoreModalBottom,
  useStoreTooltipsCharts,
  useStoreTooltipsHistory,
  useStoreTutorial,
} from "@/core/stores";
import { hasNoTurns } from "@/core/turns";

/** The game on which the tutorial is played. */
const useTutorialGame = create<{ id?: string }>(() => ({}));

/** Nobody has played it, so nothing is lost when the tutorial's end resets it. */
const isUntouched = (game: GameRecord) => game.duration === 0 && hasNoTurns(game);

/** Whether the tutorial runs on the current game: one that was untouched when its cards were first drawn. */
export function useTutorial() {
  const isOn = useStoreGlobalSettings((state) => state.globalSettings.tutorial);
  const gameId = useStoreCounter((state) => state.currentGame?.id);
  const tutorialGameId = useTutorialGame((state) => state.id);

  useLayoutEffect(() => {
    const { currentGame } = useStoreCounter.getState();
    if (!isOn || !currentGame || currentGame.id === useTutorialGame.getState().id) return;
    if (!isUntouched(currentGame)) return;
    useTutorialGame.setState({ id: currentGame.id });
    useStoreTutorial.getState().setIndex(0);
  }, [gameId]);

  return isOn && gameId !== undefined && gameId === tutorialGameId;
}

/** One step on, or the end after the last. */
const goOn = (steps: typeof useStoreTutorial, slugs: object, end: () => void) => {
  handleHaptics();
  const { index, nextIndex } = steps.getState();
  if (index < Object.keys(slugs).length - 1) nextIndex();
  else end();
};

export const handlePressNextTooltipTutorial = () =>
  goOn(useStoreTutorial, SLUGS_TOOLTIP_TUTORIAL, endTutorial);

export function handlePressPrevTooltipTutorial() {
  const { index, prevIndex } = useStoreTutorial.getState();
  if (index <= 0) return;
  prevIndex();
  handleHaptics();
}

export function handlePressExitTutorial() {
  handleHaptics();
  useStoreModal
    .getState()
    .openModalAlert({ title: t("Modal.title.ExitTutorial"), onConfirmPress: endTutorial });
}

/** A tour of a screen that ends for good with its last step. */
const tour = (screen: "charts" | "history", steps: typeof useStoreTutorial, slugs: object) => () =>
  goOn(steps, slugs, () => {
    steps.getState().setIndex(0);
    const { tooltips } = useStoreGlobalSettings.getState().globalSettings;
    changeSettings({ tooltips: { ...tooltips, [screen]: false } });
  });

export const handlePressNextTooltipCharts = tour("charts", useStoreTooltipsCharts, SLUGS_TOOLTIP_CHARTS);
export const handlePressNextTooltipHistory = tour("history", useStoreTooltipsHistory, SLUGS_TOOLTIP_HISTORY);

/** The game on which the tutorial was played starts anew, and no other. */
function endTutorial() {
  const { currentGame, resetGame } = useStoreCounter.getState();
  if (currentGame?.id === useTutorialGame.getState().id) resetGame();
  useTutorialGame.setState({ id: undefined });
  useStoreModalBottom.getState().setShowBottomModal(false);
  useStoreTutorial.getState().setIndex(0);
  changeSettings({ tutorial: false });
}
