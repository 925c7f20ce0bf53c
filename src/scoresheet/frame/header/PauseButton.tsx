/*
 * Lays a focusable area over the place of the banner and calls onPull when it is pressed. While
 * the game runs it stays transparent and only carries a label; while the game rests it draws its
 * own ground and text, but only as long as it has the focus.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useDimensions, useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { pressedByKeys } from "@/platform/pressedByKeys";
import { c, colors, u } from "@/theme";
import { useSheet } from "../sheet";

/** Does for keys and screen readers what the swipe does: over the banner, and where that was while the game rests. */
export function PauseButton() {
  const { layout, onPull } = useSheet();
  const { heightGameStatus, paddingScreenContainer } = useDimensions();
  const { textWhite, gameStatusMessage } = colors[useMode()];
  const [isFocused, setIsFocused] = useState(false);
  const resume = t("Modal.title.ResumeGame");
  // With a running game the banner's own text is to be seen here, so a second one would cover it.
  const isShown = isFocused && !layout.status;

  // The props from pressedByKeys are spread first, so the label, the focus handlers and the style
  // set after them win over any of the same name.
  return (
    <View
      {...pressedByKeys(onPull)}
      accessibilityLabel={
        layout.status ? `${t("counter.GameInProgress")}\n${t("counter.SwipeDownToStopTimer")}` : resume
      }
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[
        styles.place,
        { height: heightGameStatus - paddingScreenContainer / 2 },
        isShown && { backgroundColor: gameStatusMessage },
      ]}
    >
      {isShown && <FittedText style={[c.fontBold, c.textBase, { color: textWhite }]}>{resume}</FittedText>}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", top: 0, left: 0, right: 0, ...u.zHeader, ...u.centerContent },
});
