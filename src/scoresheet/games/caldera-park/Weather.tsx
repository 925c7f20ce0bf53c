/*
 * Shows one of two marks in a cell, empty or ticked. Toggle holds the state for the player and row
 * and hands isOn to the render function. Both marks stay mounted on top of each other, and only
 * their opacity changes, so one fades into the other.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { u } from "@/theme";
import { Toggle } from "../../cells/Toggle";
import { useSheet } from "../../frame/sheet";
import { TickMark } from "../../pieces/TickMark";
import type { CellProps } from "../gameSheet";

/** Ticked once the weather has driven off the player's animals; worth nothing itself. */
export function Weather({ row, playerUuid }: CellProps) {
  const { look, layout } = useSheet();
  // The tighter side decides: a column 60 wide and a row 40 high give a mark of 36.
  const size = 0.9 * Math.min(layout.widthColumn, layout.heightRow(row));
  return (
    <Toggle playerUuid={playerUuid} index={row}>
      {(isOn) => (
        <>
          <View style={[styles.mark, { opacity: isOn ? 0 : 1 }]}>
            <TickMark isOn={false} color={look.color2} size={size} />
          </View>
          <View style={[styles.mark, { opacity: isOn ? 1 : 0 }]}>
            <TickMark isOn color={look.color1} size={size} />
          </View>
        </>
      )}
    </Toggle>
  );
}

const styles = StyleSheet.create({
  mark: {
    ...u.absoluteFill,
    ...u.centerContent,
    transitionProperty: "opacity",
    transitionDuration: "200ms",
  } as ViewStyle,
});
