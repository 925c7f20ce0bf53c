import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useStoreCounter } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { pressedByKeys } from "@/platform/pressedByKeys";
import { c, colors, u } from "@/theme";

type PauseButtonProps = {
  /** Pauses the running game, or lets it go on. */
  onPull: () => void;
  /** Whether a banner below it tells when the game runs. */
  hasBanner?: boolean;
};

/** Does for keys and screen readers what the swipe does; it is seen while it has the focus. */
export function PauseButton({ onPull, hasBanner = false }: PauseButtonProps) {
  const isRunning = useStoreCounter((state) => !!state.currentGame?.status);
  const { heightGameStatus, paddingScreenContainer } = useDimensions();
  const { textWhite, gameStatusMessage } = colors[useMode()];
  const [isFocused, setIsFocused] = useState(false);
  const [title, explanation] = isRunning
    ? [t("counter.GameInProgress"), t("counter.SwipeDownToStopTimer")]
    : [t("Modal.title.ResumeGame")];
  const isShown = isFocused && !(isRunning && hasBanner);

  return (
    <View
      {...pressedByKeys(onPull)}
      // Seen, it lies over other buttons: a touch there is meant for it.
      pointerEvents={isShown ? "auto" : "none"}
      accessibilityLabel={explanation ? `${title}\n${explanation}` : title}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[
        styles.place,
        { height: heightGameStatus - paddingScreenContainer / 2 },
        isShown && { backgroundColor: gameStatusMessage },
      ]}
    >
      {isShown && <FittedText style={[c.fontBold, c.textBase, { color: textWhite }]}>{title}</FittedText>}
      {isShown && explanation && (
        <FittedText style={[c.fontSemibold, c.textSm, { color: textWhite }]}>{explanation}</FittedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", top: 0, left: 0, right: 0, ...u.zHeader, ...u.centerContent },
});
