import { useLayoutEffect } from "react";
import { create } from "zustand";
import { SLUGS_TOOLTIP_CHARTS, SLUGS_TOOLTIP_TUTORIAL } from "@/core/constants";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { GameRecord, GlobalSettings } from "@/core/records";
import { addGlobalSettings } from "@/core/storage";
import {
  useStoreCounter,
  useStoreGlobalSettings,
  useStoreModal,
  useStoreModalBottom,
  useStoreTooltipsCharts,
  useStoreTutorial,
} from "@/core/stores";

/** The game on which the tutorial is played. */
const useTutorialGame = create<{ id?: string }>(() => ({}));

/** Nobody has played it, so nothing is lost when the tutorial's end resets it. */
const isUntouched = ({ duration, players }: GameRecord) =>
  duration === 0 && players.every(({ scores }) => scores.length === 1);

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

const lastStep = (slugs: object) => Object.keys(slugs).length - 1;

export function handlePressNextTooltipTutorial() {
  handleHaptics();
  const { index, nextIndex } = useStoreTutorial.getState();
  if (index === lastStep(SLUGS_TOOLTIP_TUTORIAL)) endTutorial();
  else nextIndex();
}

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

export function handlePressNextTooltipCharts() {
  handleHaptics();
  const { index, nextIndex, setIndex } = useStoreTooltipsCharts.getState();
  if (index !== lastStep(SLUGS_TOOLTIP_CHARTS)) return nextIndex();
  setIndex(0);
  changeSettings(({ tooltips }) => ({ tooltips: { ...tooltips, charts: false } }));
}

/** The game on which the tutorial was played starts anew, and no other. */
function endTutorial() {
  const { currentGame, resetGame } = useStoreCounter.getState();
  if (currentGame?.id === useTutorialGame.getState().id) resetGame();
  useTutorialGame.setState({ id: undefined });
  useStoreModalBottom.getState().setShowBottomModal(false);
  useStoreTutorial.getState().setIndex(0);
  changeSettings(() => ({ tutorial: false }));
}

function changeSettings(change: (settings: GlobalSettings) => Partial<GlobalSettings>) {
  const { globalSettings, setGlobalSettings } = useStoreGlobalSettings.getState();
  const changed = { ...globalSettings, ...change(globalSettings) };
  setGlobalSettings(changed);
  addGlobalSettings(changed);
}
