/*
 * Draws one player's cell of a row as discs over the row's icon. `fields` says which cells are
 * typed there: where the first is the row's own cell, a single disc in the middle takes the
 * points. Otherwise the typed discs stand in the corners, and one more shows the subtotal that
 * `rule.ts` derives from them.
 */
import { type ReactNode, useRef } from "react";
import { Pressable, StyleSheet, type TextInput, View, type ViewStyle } from "react-native";
import { colors, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { useSheet } from "../../frame/sheet";
import { CellIcon } from "../../pieces/CellIcon";
import type { CellProps } from "../gameSheet";
import { icons } from "./icons";

/** By row, the cells that are typed. The row's own cell takes its points, or is one of them. */
const fields = [[0], [8], [9], [10, 11, 12], [13], [14], [6], [15, 16, 17]];

const marks = ["1", "2", "..."];
/**
 * By position, so a row has room for three typed fields at most; the fourth corner is
 * `styles.result`.
 */
const corners = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, left: 0 },
];

/** What a row counts, on discs before its icon: one for each count, and one for the points that they make. */
export function DiscsCell({ row, playerUuid }: CellProps) {
  const { look, layout, mode } = useSheet();
  // Set on the first field alone, so a tap beside the fields of row 7 starts at cell 15.
  const firstField = useRef<TextInput>(null);
  const height = layout.heightRow(row);
  const { heightLineBaseMin, numberOfPlayers } = layout;
  const cells = fields[row]!;
  // True for rows 0 and 6, whose points are typed directly; row 3 starts at cell 10, so it shows a
  // subtotal.
  const isPoints = cells[0] === row;
  // Two discs side by side must fit in the square: at a height of 60 each is 27 wide, which leaves
  // 6 between them.
  const diameter = 0.45 * height;
  // Rows count from 0 but these keys from 1, so row 0 takes `scoreLine1`.
  const color = look.backgroundColor?.[`scoreLine${row + 1}`];

  return (
    <>
      {/* Behind the fields, or a tap on the second would reach the first. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => firstField.current?.focus()}
        style={u.absoluteFill}
      />
      <CellIcon icon={icons[row]} row={row} />
      <View
        style={[
          u.centerContent,
          styles.square,
          { width: height, height, transform: [{ translateX: (look.thickness ?? 0) / 2 }] },
        ]}
      >
        {cells.map((cell, index) => (
          <Disc
            key={cell}
            diameter={diameter}
            color={color}
            face={look.color2}
            place={isPoints ? undefined : corners[index]}
          >
            <InputPoints
              ref={index === 0 ? firstField : undefined}
              playerUuid={playerUuid}
              indexLine={cell}
              row={row}
              label={cells.length > 1 ? `${index + 1}` : undefined}
              placeholder={cells.length > 1 ? marks[index] : undefined}
              placeholderTextColor={`${colors[mode].textInputPoints}66`}
              width={diameter}
              fontSizeScoreLineMin={heightLineBaseMin * (look.fontSizeInputsPoints?.(numberOfPlayers) ?? 0.4)}
            />
          </Disc>
        ))}
        {!isPoints && (
          <Disc diameter={diameter} color={color} face={look.color1} place={styles.result}>
            <Subtotal
              playerUuid={playerUuid}
              index={row}
              width={diameter - 2 * ring}
              height={diameter}
              fontSize={heightLineBaseMin * (look.fontSizeSubtotalParent?.(numberOfPlayers) ?? 0.4)}
            />
          </Disc>
        )}
      </View>
    </>
  );
}

const ring = scale(2);

type DiscProps = {
  diameter: number;
  color?: string;
  /** Laid over the colour, within a ring of it. */
  face?: string;
  /** In the middle when left out. */
  place?: ViewStyle;
  children: ReactNode;
};

/**
 * Both views have the same size: a translucent `face` lets the outer colour through, while the
 * inner border keeps a ring of it.
 */
function Disc({ diameter, color, face, place, children }: DiscProps) {
  const round = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <View style={[styles.disc, round, place, { backgroundColor: color }]}>
      <View
        style={[
          u.absoluteFill,
          u.centerContent,
          round,
          { borderWidth: ring, borderColor: color, backgroundColor: face },
        ]}
      >
        {children}
      </View>
    </View>
  );
}

/**
 * Taps beside the discs, or on the result, go through to the `Pressable` behind them.
 */
const styles = StyleSheet.create({
  square: { pointerEvents: "box-none" },
  result: { bottom: 0, right: 0, pointerEvents: "none" },
  disc: { position: "absolute" },
});
