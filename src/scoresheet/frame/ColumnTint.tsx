/*
 * Draws a faint, absolutely placed layer in the player's colour, through which touches pass.
 */
import { StyleSheet, View } from "react-native";
import type { PlayerRecord } from "@/core/records";
import { playerColor } from "@/theme";
import { useSheet } from "./sheet";

type ColumnTintProps = { player: PlayerRecord; top?: number; bottom?: number; height: number };

/** A breath of the player's colour over a part of the column. */
export function ColumnTint({ player, height, ...place }: ColumnTintProps) {
  const { mode } = useSheet();
  // Only top and bottom are left in place, so they go into the style as they are.
  return <View style={[styles.tint, place, { height, backgroundColor: playerColor(mode, player.color) }]} />;
}

const styles = StyleSheet.create({
  tint: { position: "absolute", width: "100%", opacity: 0.15, pointerEvents: "none" },
});
