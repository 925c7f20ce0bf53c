import { useRef } from "react";
import { Pressable, StyleSheet, type TextInput, View } from "react-native";
import Svg, { Polygon } from "react-native-svg";
import { scale, u } from "@/theme";
import { useSheet } from "../frame/sheet";
import type { Cell, CellProps } from "../games/gameSheet";
import { InputPoints } from "./InputPoints";
import { Subtotal } from "./Subtotal";
import { useFontSizePoints } from "./useFontSizePoints";

/** By the number of players: how wide the two halves' numbers stand, and how far they move apart, in shares. */
const places = [
  { count: 0.12, up: 0.2, points: 0.12, down: 0.1 },
  { count: 0.22, up: 0.2, points: 0.2, down: 0.15 },
  { count: 0.3, up: 0.25, points: 0.27, down: 0.2 },
  { count: 0.38, up: 0.25, points: 0.35, down: 0.19 },
  { count: 0.45, up: 0.26, points: 0.42, down: 0.19 },
  { count: 0.5, up: 0.27, points: 0.48, down: 0.19 },
  { count: 0.55, up: 0.27, points: 0.65, down: 0.19 },
];

/** A cell cut in two: the count that is typed, and below it the points that the game gives for it. */
export function triangleCell(pointsOf: (row: number) => number): Cell {
  return (props) => <TriangleCell {...props} pointsCell={pointsOf(props.row)} />;
}

function TriangleCell({ row, playerUuid, pointsCell }: CellProps & { pointsCell: number }) {
  const { look, layout } = useSheet();
  const field = useRef<TextInput>(null);
  const fontSize = useFontSizePoints();
  const width = layout.widthColumn;
  const height = layout.heightRow(row);
  const place = places[layout.numberOfPlayers - 1] ?? places.at(-1)!;

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()} style={u.absoluteFill}>
      <Svg width={width} height={height} style={styles.halves}>
        <Polygon points={`0,0 ${width},0 0,${height}`} fill={look.color1} />
        <Polygon
          points={`${width},0 ${width},${height} 0,${height}`}
          fill={row % 2 === 0 ? look.color2 : look.color3}
        />
      </Svg>
      {/* It ends where its cell does, or it would take the touches of the row above. */}
      <View style={[styles.count, { width: place.count * width, height: (1 - 2 * place.up) * height }]}>
        <InputPoints
          ref={field}
          playerUuid={playerUuid}
          indexLine={row}
          width={place.count * width}
          fontSizeScoreLineMin={fontSize}
        />
      </View>
      <View
        style={[
          styles.number,
          u.centerContent,
          { right: 0, width: place.points * width, transform: [{ translateY: place.down * height }] },
        ]}
      >
        <Subtotal
          playerUuid={playerUuid}
          index={pointsCell}
          row={row}
          color={look.color4}
          width={place.points * width - scale(2)}
          height={height}
          fontSize={fontSize}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  halves: { position: "absolute", pointerEvents: "none" },
  count: { position: "absolute", top: 0, left: 0 },
  number: { position: "absolute", height: "100%" },
});
