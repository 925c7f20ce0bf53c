/*
 * Draws a row of swatches, one for each colour in `playersColors` except the player's own. A press
 * only hands the colour to `onSelect`; the parent stores it and closes the strip by no longer
 * rendering it, which starts the fade-out.
 */
import { Pressable, StyleSheet } from "react-native";
import Animated, { FadeOut, StretchInX } from "react-native-reanimated";
import { playersColors } from "@/core/constants";
import { t } from "@/core/language";
import type { PlayerColor } from "@/core/records";
import { useMode } from "@/hooks";
import { ownColors } from "@/platform/ownColors";
import { keepFocus } from "@/platform/press";
import { colors, easeInOut, sc, scale, sg } from "@/theme";
import { displayColor } from "./displayColor";

type SelectorColorPlayerProps = {
  index: number;
  color: PlayerColor;
  onSelect: (color: PlayerColor) => void;
};

const { durationOpen, durationClose } = sc.subFieldPlayerContainer;
/**
 * Both animations are built once for the module, so rows and renders share them.
 */
const entering = StretchInX.duration(durationOpen).easing(easeInOut);
/**
 * The parent's `select` locks itself for the same `durationClose`, so a second press on the fading
 * strip is ignored.
 */
const exiting = FadeOut.duration(durationClose).easing(easeInOut);

/** The eleven colours that a player could take instead, over the name. */
export function SelectorColorPlayer({ index, color: ownColor, onSelect }: SelectorColorPlayerProps) {
  const mode = useMode();
  // The ends are found by place in this shorter list: if the player has the first colour of
  // `playersColors`, the second one gets the rounded left corners.
  const others = playersColors.filter((color) => color !== ownColor);

  return (
    <Animated.View entering={entering} exiting={exiting} style={styles.strip}>
      {others.map((color, place) => (
        <Pressable
          key={color}
          {...keepFocus}
          onPress={() => onSelect(color)}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1}\n${t(`a11y.SelectorColorPlayer.${color}`)}`}
          style={[
            styles.swatch,
            ownColors,
            { backgroundColor: displayColor(mode, color), borderColor: colors[mode].borderBlack },
            place === 0 && styles.first,
            place === others.length - 1 && styles.last,
          ]}
        />
      ))}
    </Animated.View>
  );
}

/**
 * Swatches draw their left border and only the last adds a right one, so neighbours share a single
 * line.
 */
const border = sg.borderWidth.sm;
const radius = scale(7);

const styles = StyleSheet.create({
  strip: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    padding: sc.squareForm.padding,
    paddingLeft: sc.squareForm.padding + border,
  },
  swatch: { flex: 1, borderTopWidth: border, borderBottomWidth: border, borderLeftWidth: border },
  first: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  last: { borderRightWidth: border, borderTopRightRadius: radius, borderBottomRightRadius: radius },
});
