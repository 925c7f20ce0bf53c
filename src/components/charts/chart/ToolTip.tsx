import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import type { PlayerColor, ThemeMode } from "@/core/records";
import { useMode } from "@/hooks";
import { colors, playerColor, scale, twColors } from "@/theme";
import type { PlayerSeries } from "../series";
import { useTouchedTurn } from "../touchedTurn";
import type { Plot } from "./plot";

/** Every shown player's value at the touched turn, over the lines and drawn without them. */
export function TouchDots({ plot, series }: { plot: Plot; series: PlayerSeries[] }) {
  const turn = useTouchedTurn((state) => state.turn);
  if (turn === null) return null;

  return series.map(({ player, values, isShown }) => {
    const value = values[turn];
    if (!isShown || value === undefined) return null;
    return <ToolTip key={player.uuid} x={plot.x(turn)} y={plot.y(value)} color={player.color} />;
  });
}

const radius = scale(7);

/** The edges of the ring, where its colour is nearly that of the ground. */
const edges: Record<ThemeMode, Partial<Record<PlayerColor, string>>> = {
  light: { white: twColors.neutral[800] },
  dark: { black: twColors.neutral[300] },
};

/** A ring in the player's colour. */
function ToolTip({ x, y, color }: { x: number; y: number; color: PlayerColor }) {
  const mode = useMode();
  const edge = edges[mode][color];
  const ring = playerColor(mode, color);
  const circles: [radius: number, fill: string][] = edge
    ? [
        [radius, edge],
        [radius - scale(0.5), ring],
        [radius - scale(3), edge],
      ]
    : [[radius, ring]];

  return (
    <View style={[styles.dot, { transform: [{ translateX: x - radius }, { translateY: y - radius }] }]}>
      <Svg width={2 * radius} height={2 * radius}>
        {[...circles, [radius - scale(3.5), colors[mode].chartInnerCircle] as const].map(([r, fill]) => (
          <Circle key={r} cx={radius} cy={radius} r={r} fill={fill} />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ dot: { position: "absolute" } });
