/*
 * Starts the tutorial game and switches the tooltips on or off. The tooltip button treats the two
 * stored flags as one, while the tutorial button marks the global settings before it creates its
 * game.
 */
import { tutorialGame } from "@/core/constants";
import { t } from "@/core/language";
import { changeSettings, useStoreGlobalSettings, useStoreTooltipsHistory } from "@/core/stores";
import { c } from "@/theme";
import { createNewGame } from "../actions";
import { ButtonMenu } from "./ButtonMenu";
import { ButtonRow } from "./ButtonRow";

export function ButtonsTutorialAndTooltips() {
  const { charts, history } = useStoreGlobalSettings((state) => state.globalSettings.tooltips);
  // One visible kind is enough to count as visible. With charts off and history on, the button
  // says visible, and a press turns both off; the next press turns both on.
  const isVisible = charts || history;

  const switchTooltips = () => {
    // The history tooltips go back to their first index at each switch, whether they are being
    // hidden or shown.
    useStoreTooltipsHistory.getState().setIndex(0);
    changeSettings({ tooltips: { charts: !isVisible, history: !isVisible } });
  };

  return (
    <ButtonRow>
      <ButtonMenu
        joint="first"
        title={t("settings.helpAndTips.Tutorial")}
        onPress={startTutorial}
        otherStylesContainer={c.flex2}
      />
      <ButtonMenu
        joint="last"
        title={t(isVisible ? "settings.helpAndTips.TooltipsVisible" : "settings.helpAndTips.TooltipsHidden")}
        onPress={switchTooltips}
        otherStylesContainer={c.flex3}
      />
    </ButtonRow>
  );
}

/** Not saved by itself: a tutorial left unfinished doesn't come back after a restart. */
function startTutorial() {
  const { globalSettings, setGlobalSettings } = useStoreGlobalSettings.getState();
  // The setter is given the full settings, so the others are spread in beside the flag. The flag
  // is set first, so it already holds when the game is created.
  setGlobalSettings({ ...globalSettings, tutorial: true });
  createNewGame(tutorialGame, true);
}
