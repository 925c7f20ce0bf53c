import { formatNumber } from "@/core/language";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors } from "@/theme";
import { useTouchedTurn } from "../touchedTurn";

/** The value at the touched turn, otherwise the last one. */
export function ScoreDynamic({ values }: { values: number[] }) {
  const turn = useTouchedTurn((state) => state.turn);
  return <ScoreStatic value={turn === null ? values.at(-1) : values[turn]} />;
}

function ScoreStatic({ value }: { value?: number }) {
  const fontSize = c.textXl.fontSize * shrinkFactor(value);
  return (
    <Text numberOfLines={1} style={[c.fontBold, { fontSize, color: colors[useMode()].text }]}>
      {value === undefined ? "Ø" : formatNumber(value)}
    </Text>
  );
}

/** By the number of digits, the sign counting as one. */
const shrinkFactor = (value = 0) => [1, 1, 1, 1, 0.7, 0.6, 0.5][`${value}`.length] ?? 0.45;
