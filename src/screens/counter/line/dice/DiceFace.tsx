/*
 * Draws a single die face, either as an icon with pips or as a line of text. Both fill their
 * parent unless the caller's styles, applied last, give them a smaller place.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Icon, type IconName } from "@/components/text";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, u } from "@/theme";
import type { CardProps } from "../../cardProps";

/**
 * The value becomes part of the icon's name, "4" giving "dice-4", so it has to be a digit from 1
 * to 6.
 */
type DiceIconProps = { value: string; size: number; otherViewStyle?: StyleProp<ViewStyle> };

/** A face of one to six pips. */
export function DiceIcon({ value, size, otherViewStyle }: DiceIconProps) {
  const { text } = colors[useMode()];
  return (
    <View style={[styles.box, otherViewStyle]}>
      <Icon name={`dice-${value}` as IconName} size={size} color={text} />
    </View>
  );
}

type DiceValueProps = Pick<CardProps, "stylesCard"> & {
  value: string;
  otherTextStyle?: StyleProp<TextStyle>;
  otherViewStyle?: StyleProp<ViewStyle>;
};

/** A face that is a number beyond six or a word. */
export function DiceValue({ value, stylesCard, otherTextStyle, otherViewStyle }: DiceValueProps) {
  const { text } = colors[useMode()];
  return (
    <View style={[styles.box, otherViewStyle]}>
      <Text
        numberOfLines={1}
        style={[styles.word, { color: text, fontSize: 0.5 * stylesCard.heightLineCard }, otherTextStyle]}
      >
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...StyleSheet.flatten([u.absoluteFill, u.centerContent]) },
  word: { ...c.fontSemibold, letterSpacing: -1, maxWidth: "100%" },
});
