import { StyleSheet, type TextStyle, View } from "react-native";
import { formatNumber } from "@/core/language";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, scale, sg } from "@/theme";
import { useTouchedTurn } from "../touchedTurn";

/** A box with the value at the touched turn, otherwise the last one. */
export function Score({ values }: { values: number[] }) {
  const { text, scoreBackground, borderBlack } = colors[useMode()];
  const factor = useTouchedTurn(({ turn }) => shrinkFactor(valueAt(values, turn)));
  return (
    <View style={[styles.box, { backgroundColor: scoreBackground, borderColor: borderBlack }]}>
      <Text style={[styles.value, { fontSize: factor * c.textXl.fontSize, color: text }]}>
        <Digits values={values} />
      </Text>
    </View>
  );
}

/** Only these change while the finger moves, which costs next to nothing. */
function Digits({ values }: { values: number[] }) {
  const value = useTouchedTurn(({ turn }) => valueAt(values, turn));
  return value === undefined ? "Ø" : formatNumber(value);
}

const valueAt = (values: number[], turn: number | null) => (turn === null ? values.at(-1) : values[turn]);

/** By the number of digits, the sign counting as one. */
const shrinkFactor = (value = 0) => [1, 1, 1, 1, 0.7, 0.6, 0.5][`${value}`.length] ?? 0.45;

const borderWidth = sg.borderWidth.xs;
const width = scale(44);
const height = scale(24);

const styles = StyleSheet.create({
  box: { width, height, marginVertical: scale(3.5), borderWidth, ...c.roundedXs },
  value: {
    position: "absolute",
    width: width - 2 * borderWidth,
    height: height - 2 * borderWidth,
    lineHeight: height - 2 * borderWidth,
    textAlign: "center",
    ...c.fontBold,
    // Browsers would lay the whole page out anew for every digit.
    contain: "strict",
  } as TextStyle,
});
