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

/** Only its place changes while the finger moves. */
const ToolTip = ({ x, y, color }: { x: number; y: number; color: PlayerColor }) => (
  <View style={[styles.dot, { transform: [{ translateX: x - radius }, { translateY: y - radius }] }]}>
    <Ring color={color} />
  </View>
);

const radius = scale(7);

/** The edges of the ring, where its colour is nearly that of the ground. */
const edges: Record<ThemeMode, Partial<Record<PlayerColor, string>>> = {
  light: { white: twColors.neutral[800] },
  dark: { black: twColors.neutral[300] },
};

function Ring({ color }: { color: PlayerColor }) {
  const mode = useMode();
  const edge = edges[mode][color];
  const ring = playerColor(mode, color);
  const center = colors[mode].chartInnerCircle;
  // How far within the outermost each circle lies.
  const circles: [inset: number, fill: string][] = edge
    ? [
        [0, edge],
        [0.5, ring],
        [3, edge],
        [3.5, center],
      ]
    : [
        [0, ring],
        [3.5, center],
      ];

  return (
    <Svg width={2 * radius} height={2 * radius}>
      {circles.map(([inset, fill]) => (
        <Circle key={inset} cx={radius} cy={radius} r={radius - scale(inset)} fill={fill} />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({ dot: { position: "absolute" } });
