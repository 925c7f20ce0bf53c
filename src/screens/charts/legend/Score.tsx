import { useRef } from "react";
import { StyleSheet, type TextInput as SystemTextInput, type TextStyle, View } from "react-native";
import { formatNumber } from "@/core/language";
import { useMode } from "@/hooks";
import { changeDirectly } from "@/platform/changeDirectly";
import { Text } from "@/platform/Text";
import { TextInput } from "@/platform/TextInput";
import { c, colors, scale, sg } from "@/theme";
import { useFollowTouch, useIsTouched } from "../touchedTurn";

/** A box with the value at the touched turn, otherwise the last one. */
export function Score({ values }: { values: number[] }) {
  const { scoreBackground, borderBlack } = colors[useMode()];
  return (
    <View style={[styles.box, { backgroundColor: scoreBackground, borderColor: borderBlack }]}>
      {useIsTouched() ? <ScoreDynamic values={values} /> : <ScoreStatic value={values.at(-1)!} />}
    </View>
  );
}

function ScoreStatic({ value }: { value: number }) {
  const { text } = colors[useMode()];
  return (
    <Text style={[styles.value, { color: text, transform: [{ scale: shrinkFactor(value) }] }]}>
      {formatNumber(value)}
    </Text>
  );
}

/** A field, the only text that can be changed directly. */
function ScoreDynamic({ values }: { values: number[] }) {
  const { text: color } = colors[useMode()];
  const field = useRef<SystemTextInput>(null);
  useFollowTouch((turn) => {
    const value = values[turn];
    const text = value === undefined ? "Ø" : formatNumber(value);
    changeDirectly(field.current, { text, scale: shrinkFactor(value) });
  });
  return <TextInput ref={field} editable={false} style={[styles.value, { color }]} />;
}

/** By the number of digits, the sign counting as one. */
const shrinkFactor = (value = 0) => [1, 1, 1, 1, 0.7, 0.6, 0.5][`${value}`.length] ?? 0.45;

const borderWidth = sg.borderWidth.xs;
const width = scale(44);
const height = scale(24);
const lineHeight = height - 2 * borderWidth;

const styles = StyleSheet.create({
  box: { width, height, marginVertical: scale(3.5), borderWidth, ...c.roundedXs },
  /** Wider than the box, for long values before they are shrunk. */
  value: {
    position: "absolute",
    left: -width,
    width: 3 * width - 2 * borderWidth,
    height: lineHeight,
    lineHeight,
    padding: 0,
    textAlign: "center",
    ...c.fontBold,
    fontSize: c.textXl.fontSize,
    pointerEvents: "none",
    // Browsers would lay the whole page out anew for every digit.
    contain: "strict",
  } as TextStyle,
});
