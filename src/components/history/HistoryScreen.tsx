/*
 * Puts together the history screen and clears its passing state, the selection and the turned
 * card, when it gains or loses focus. That state lives in stores, so the plain functions below can
 * read and change it outside rendering. Gaining focus also copies the stored games into the list's
 * own store.
 */
import { useFocusEffect } from "expo-router";
import { useEffect } from "react";
import { KeyboardToolbarCustom } from "@/components/fields";
import { HeaderCustom } from "@/components/header";
import { RhfProviderHistory } from "@/components/setup/providers";
import { closeKeyboard, handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreGames, useStoreHistoryGames, useStoreModal } from "@/core/stores";
import { onBackButton } from "@/platform/backButton";
import { HeaderHistoryButtons } from "./HeaderHistoryButtons";
import { History } from "./list/History";
import { endSelection, useStoreSelection } from "./selection";
import { Tooltips } from "./Tooltips";

/** Every stored game, the last changed first: to search, open, turn over, delete or export. */
export function HistoryScreen() {
  const selectMode = useStoreSelection((state) => state.selectMode);
  const isDialogOpen = useStoreModal((state) => state.visible);

  // Both effects are functions of the module, so they stay the same between renders; inline ones
  // would run again after each render.
  useFocusEffect(startAfresh);
  useFocusEffect(goBackWithin);
  // Runs when a dialog closes, and also once at the start if none is open.
  useEffect(() => {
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
  // The games are read when the timer fires, so changes made during the 50 ms are included.
  setTimeout(() => useStoreHistoryGames.getState().setHistoryGames(useStoreGames.getState().games), 50);
  // As the effect's cleanup it runs again when the screen loses focus.
  return reset;
}

function pressBackground() {
  // A turned card is put back with a haptic, and a selection ends along with it; without one, the
  // tap just closes the keyboard.
  if (useStoreGames.getState().flippedGameId) {
    reset();
    handleHaptics();
  }
  closeKeyboard();
}

/** Back ends the selection, then turns the card back, and only then leaves the screen. */
const goBackWithin = () =>
  onBackButton(() => {
    // Read at the press, because the handler is registered on focus and the state may have changed
    // since.
    const { selectMode } = useStoreSelection.getState();
    const { flippedGameId } = useStoreGames.getState();
    if (selectMode) endSelection();
    else if (flippedGameId) turnCardBack();
    // Uses the values read before the change, so the result is true for the press that ended the
    // selection or turned the card back.
    return selectMode || flippedGameId !== "";
  });
