import { formatNumber } from "@/core/language";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors } from "@/theme";
import { useTouchedTurn } from "../touchedTurn";

/** The value at the touched turn, otherwise the last one. */
export function Score({ values }: { values: number[] }) {
  const factor = useTouchedTurn(({ turn }) => shrinkFactor(valueAt(values, turn)));
  return (
    <Text
      numberOfLines={1}
      style={[c.fontBold, { fontSize: factor * c.textXl.fontSize, color: colors[useMode()].text }]}
    >
      <Digits values={values} />
    </Text>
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
