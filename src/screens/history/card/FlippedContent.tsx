/*
 * Draws the back of a history card as a row of buttons, one for each entry of the shared actions
 * list, with a thin line between neighbours. A press gives haptics as the finger goes down and
 * runs the entry's action with the game when it is released. The back stays mounted after the card
 * has turned to its front again, so isFlipped takes the buttons out of the tab order then.
 */
import { Fragment } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, sc, u } from "@/theme";
import { actions } from "./actions";
import { BackgroundButtonWide } from "./BackgroundButtonWide";

/** A card's back: what can be done with the game besides counting it. */
export function FlippedContent({ game, isFlipped }: { game: GameRecord; isFlipped: boolean }) {
  const { buttonWideFlipped, buttonBorderFlipped, buttonIconFlipped } = colors[useMode()];
  // The line is drawn before each action but the first, so four actions get three lines and none
  // at the edges.
  return (
    <View style={styles.row}>
      <BackgroundButtonWide backgroundColor={buttonWideFlipped} borderColor={buttonBorderFlipped} />
      {actions.map(({ slug, icon, run }, index) => (
        <Fragment key={slug}>
          {index > 0 && <View style={[styles.line, { backgroundColor: buttonBorderFlipped }]} />}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={slug}
            tabIndex={isFlipped ? 0 : -1}
            onPressIn={() => handleHaptics()}
            onPress={() => run(game)}
            style={styles.action}
          >
            <Icon name={icon} size={iconSize} color={buttonIconFlipped} />
            <FittedText aria-hidden style={[styles.label, { color: buttonIconFlipped }]}>
              {t(`ButtonHistory.${slug}`)}
            </FittedText>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Read once when the module loads, as the sizes do not depend on the theme's mode, unlike the
 * colours.
 */
const { iconSize, textFontFamily, fontSize } = sc.buttonWide.flippedContent;

const styles = StyleSheet.create({
  row: { ...c.flexRow, ...c.sizeFull },
  line: { width: sc.buttonWide.borderWidth / 1.5 },
  action: { ...c.flex1, ...u.centerContent },
  label: { ...c.textCenter, width: "92%", fontFamily: textFontFamily, fontSize },
});
