/*
 * Puts the history together: header, list, keyboard toolbar and tour, inside the form that holds
 * the search text. Selection and turned card live in stores, and the screen clears both when it
 * gains and when it loses focus. A press on the background, the back button and a closing dialog
 * also undo them, wholly or in part.
 */
import { useFocusEffect } from "expo-router";
import { useEffect } from "react";
import { KeyboardToolbarCustom } from "@/components/fields";
import { HeaderCustom } from "@/components/header";
import { closeKeyboard, handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreGames, useStoreHistoryGames, useStoreModal } from "@/core/stores";
import { onBackButton } from "@/platform/backButton";
import { afterFrame } from "./afterFrame";
import { HeaderHistoryButtons } from "./HeaderHistoryButtons";
import { History } from "./list/History";
import { RhfProviderHistory } from "./RhfProviderHistory";
import { endSelection, useStoreSelection } from "./selection";
import { Tooltips } from "./Tooltips";

/** Every stored game, the last changed first: to search, open, turn over, delete or export. */
export function HistoryScreen() {
  const selectMode = useStoreSelection((state) => state.selectMode);
  const isDialogOpen = useStoreModal((state) => state.visible);

  // startAfresh is defined outside the component, so its identity is stable and the effect runs
  // once per focus instead of after each render.
  useFocusEffect(startAfresh);
  useBackWithin();
  useEffect(() => {
    // Runs when a dialog closes, and also on mount if none is open, where it changes nothing
    // visible.
    if (!isDialogOpen) turnCardBack();
  }, [isDialogOpen]);

  return (
    <RhfProviderHistory>
      <HeaderCustom
        title={t("HeaderCustom.history")}
        numberOfRightIcons={selectMode ? 3 : 2}
        RightButtons={HeaderHistoryButtons}
        OnPressTitleOrLogo={pressBackground}
      />
      <History onPressBackground={pressBackground} />
      <KeyboardToolbarCustom isSearchInput />
      <Tooltips />
    </RhfProviderHistory>
  );
}

const turnCardBack = () => useStoreGames.getState().setFlippedGameId("");

const reset = () => {
  endSelection();
  turnCardBack();
};

/** The games changed elsewhere come in once the screen has been drawn. */
function startAfresh() {
  reset();
  afterFrame(() => useStoreHistoryGames.getState().setHistoryGames(useStoreGames.getState().games));
  return reset;
}

function pressBackground() {
  // Without a turned card the selection survives a press on the background, and just the keyboard
  // closes.
  if (useStoreGames.getState().flippedGameId) {
    reset();
    handleHaptics();
  }
  closeKeyboard();
}

/** Back ends the selection or turns the card back, before it leaves the screen. */
function useBackWithin() {
  const selectMode = useStoreSelection((state) => state.selectMode);
  const isCardFlipped = useStoreGames((state) => state.flippedGameId !== "");
  const isNeeded = selectMode || isCardFlipped;
  useEffect(() => {
    // With nothing to undo no listener is registered, and back leaves the screen as usual.
    if (!isNeeded) return;
    return onBackButton(() => {
      reset();
      return true;
    });
  }, [isNeeded]);
}
