/*
 * Puts a ring on the value of every shown series at the touched turn. React renders the rings when
 * the touch begins; after that, position and opacity are written directly to the views whenever
 * the turn changes. Their coordinates come from the same Plot as the lines, so they have to share
 * the origin of the chart's Svg.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import type { PlayerColor, ThemeMode } from "@/core/records";
import { useMode } from "@/hooks";
import { changeDirectly } from "@/platform/changeDirectly";
import { colors, playerColor, scale, twColors } from "@/theme";
import type { PlayerSeries } from "../playerSeries";
import { useFollowTouch } from "../touchedTurn";
import type { Plot } from "./plot";

/** Every shown player's value at the touched turn, over the lines and drawn without them. */
export const TouchDots = ({ plot, series }: { plot: Plot; series: PlayerSeries[] }) =>
  series
    .filter(({ isActive }) => isActive)
    .map(({ player, values }) => (
      <ToolTip key={player.uuid} plot={plot} values={values} color={player.color} />
    ));

function ToolTip({ plot, values, color }: { plot: Plot; values: number[]; color: PlayerColor }) {
  const dot = useRef<View>(null);
  // The first call comes from a layout effect on mount, when the ref is already set, so the ring
  // gets its place without waiting for the finger to move.
  useFollowTouch((turn) => {
    // A series may be shorter than the longest one: with four values, turn 6 finds none. The ring
    // then turns transparent, and 0 stands in so that y remains a number.
    const value = values[turn];
    changeDirectly(dot.current, {
      opacity: value === undefined ? 0 : 1,
      translate: { x: plot.x(turn) - radius, y: plot.y(value ?? 0) - radius },
    });
  });
  return (
    <View ref={dot} style={styles.dot}>
      <Ring color={color} />
    </View>
  );
}

/**
 * Taken off both coordinates, because the translation moves the upper left corner while the plot
 * gives the centre.
 */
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

  // Painted from the outermost inwards, each circle covering the middle of the one before, so a
  // band is as wide as the step between two insets. With an edge, 0, 0.5, 3 and 3.5 leave 0.5 of
  // edge, 2.5 of colour and 0.5 of edge around the centre.
  return (
    <Svg width={2 * radius} height={2 * radius}>
      {circles.map(([inset, fill]) => (
        <Circle key={inset} cx={radius} cy={radius} r={radius - scale(inset)} fill={fill} />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({ dot: { position: "absolute" } });
