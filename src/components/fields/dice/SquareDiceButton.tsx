/*
 * Draws one die as a pressable square with, at most, a badge for adding or removing a die.
 * diceSquare turns the die's place and the count into the badge, its dimming and the count after a
 * press, and the component renders that answer. It keeps no count: a press goes to onPress, and a
 * new count has to come back through numberOfDices.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/text";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { keepFocus } from "@/platform/press";
import { colors, scale } from "@/theme";
import { fieldStyles } from "../fieldStyles";
import { diceSquare } from "./diceRules";

type SquareDiceButtonProps = {
  /** Counted from 1. */
  die: number;
  numberOfDices: number;
  onPress: () => void;
  disabled?: boolean;
};

export function SquareDiceButton({ die, numberOfDices, onPress, disabled }: SquareDiceButtonProps) {
  const theme = colors[useMode()];
  const { badge, isBadgeDimmed, countAfterPress } = diceSquare(die, numberOfDices);
  // With three dice and room for more, die 1 leads to 4, die 2 stays at 3 and die 3 leads to 2. A
  // square that leaves the count as it is, a middle die or die 1 at the limit, is skipped by
  // screen readers and the tab key and doesn't fade when pressed.
  const changes = countAfterPress !== numberOfDices;

  return (
    <Pressable
      {...keepFocus}
      onPress={onPress}
      disabled={disabled}
      accessible={changes}
      tabIndex={changes ? 0 : -1}
      accessibilityRole={changes ? "button" : undefined}
      accessibilityLabel={badge && changes ? t(`a11y.SquareDiceButton.${badge}Die`) : ""}
      style={({ pressed }) => [fieldStyles.square, { opacity: pressed && changes ? 0.8 : 1 }]}
    >
      <View style={[fieldStyles.face, { borderColor: theme.borderBlack, backgroundColor: theme.iconDice }]}>
        <Icon name="dice-d6" size={scale(17)} color={theme.textWhite} />
      </View>
      {badge && (
        <View style={[styles.badge, { backgroundColor: theme.textWhite, opacity: isBadgeDimmed ? 0.9 : 1 }]}>
          <View style={{ opacity: isBadgeDimmed ? 0.5 : 1 }}>
            <Icon
              name={`${badge}-circle`}
              size={badgeSize}
              color={badge === "add" ? theme.iconDiceAdd : theme.iconDiceRemove}
            />
          </View>
        </View>
      )}
    </Pressable>
  );
}

const badgeSize = scale(11);

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: scale(0.5),
    right: scale(0.5),
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
