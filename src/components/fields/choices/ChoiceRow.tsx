/*
 * Lays out a field without typed text: a caption, an icon and perhaps a help button. One pressable
 * lies behind them all and covers the row, while the icon and the caption let touches fall through
 * to it. The help stands above it and keeps its own touches.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useHandedness } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { keepFocus } from "@/platform/press";
import { u } from "@/theme";
import { captionInset, fieldStyles, textStart } from "../fieldStyles";
import { useTextColor } from "../useTextColor";
import { useToggle } from "./useToggle";

type ChoiceRowProps = {
  /** Names the current value. */
  caption: string;
  icon: ReactNode;
  help?: ReactNode;
  /**
   * Has to put the next value into the form by itself; useToggle decides whether a press gets that
   * far.
   */
  change: () => void;
  autoSave?: boolean;
  disabled?: boolean;
};

/** A field that steps to its next value wherever it is touched; its icon stands on the side of the hand. */
export function ChoiceRow({ caption, icon, help, change, autoSave, disabled }: ChoiceRowProps) {
  const press = useToggle({ change, autoSave, disabled });
  // The icon comes first in the row for the right hand and last, after the help, for the left.
  const isRightHanded = useHandedness() === "rightHanded";

  return (
    <View style={fieldStyles.row}>
      <Pressable
        {...keepFocus}
        onPress={press}
        disabled={disabled}
        accessibilityRole="button"
        accessibilityLabel={caption}
        style={u.absoluteFill}
      />
      {isRightHanded && <View style={styles.untouchable}>{icon}</View>}
      <Placeholder label={caption} disabled={disabled} />
      {help}
      {!isRightHanded && <View style={styles.untouchable}>{icon}</View>}
    </View>
  );
}

/** A field's caption, in the place of typed text. */
export function Placeholder({ label, disabled }: { label: string; disabled?: boolean }) {
  const color = useTextColor("inputPlaceholder", { disabled });
  // Without an icon on its left the caption would start at the field's edge, so it gets textStart
  // as extra padding.
  const isAtEdge = useHandedness() === "leftHanded";

  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.caption, isAtEdge && styles.captionAtEdge, styles.untouchable]}
    >
      <FittedText style={[fieldStyles.text, { color }]}>{label}</FittedText>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { flex: 1, paddingHorizontal: captionInset },
  captionAtEdge: { paddingLeft: textStart + captionInset },
  untouchable: { pointerEvents: "none" },
});
