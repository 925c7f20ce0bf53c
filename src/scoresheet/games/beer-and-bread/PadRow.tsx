/*
 * Draws one horizontal line of a pad: a label, then a cell for each of two players. The caller's
 * function fills a cell only when there is a player for it; otherwise the cell stays empty but
 * keeps its place.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { PlayerRecord } from "@/core/records";
import { c, u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { shares } from "./lines";

type PadRowProps = {
  /**
   * Used for the label only, 109.2 at a width of 400; the players' cells split the rest of the row
   * evenly.
   */
  width: number;
  height: number;
  ground?: string;
  label: ReactNode;
  children: (player: PlayerRecord) => ReactNode;
};

export function PadRow({ width, height, ground, label, children }: PadRowProps) {
  const { look, players } = useSheet();
  const { thickness, borderColor } = look;
  return (
    <View style={[c.flexRow, { height, backgroundColor: ground, borderBottomWidth: thickness, borderColor }]}>
      <View style={[u.centerContent, { width: shares.label * width }]}>{label}</View>
      {/* A game from elsewhere can have another number of players. */}
      {[players[0], players[1]].map((player, column) => (
        <View
          key={player?.uuid ?? column}
          style={[c.flex1, u.centerContent, { borderLeftWidth: thickness, borderColor }]}
        >
          {player && children(player)}
        </View>
      ))}
    </View>
  );
}
