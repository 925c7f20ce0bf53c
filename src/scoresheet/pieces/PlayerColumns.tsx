import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PlayerRecord } from "@/core/records";
import { useSheet } from "../frame/sheet";

type PlayerColumnsProps = {
  /** One drawing a player, as wide as the player's column. */
  children: (player: PlayerRecord, column: number) => ReactNode;
  /** Of the whole layer, which covers what holds it. */
  style?: StyleProp<ViewStyle>;
};

/** A layer with a drawing for every player, beside the first column. Touches go through it. */
export function PlayerColumns({ children, style }: PlayerColumnsProps) {
  const { look, layout, players } = useSheet();
  return (
    <View style={[styles.layer, { left: layout.widthFirstColumn + (look.gapHorizontal ?? 0) }, style]}>
      {players.map((player, column) => (
        <View key={player.uuid} style={{ width: layout.widthColumn }}>
          {children(player, column)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: "absolute", top: 0, bottom: 0, flexDirection: "row", pointerEvents: "none" },
});
