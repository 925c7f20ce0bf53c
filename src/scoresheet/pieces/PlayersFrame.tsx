/*
 * Draws the fill and the upper edge behind the players' names, one box a player, with
 * PlayerColumns setting each box's place and width.
 */
import { StyleSheet, View } from "react-native";
import type { PlayerRecord } from "@/core/records";
import { c, colors, scale } from "@/theme";
import { BorderView } from "../frame/bars";
import { useSheet } from "../frame/sheet";
import { PlayerColumns } from "./PlayerColumns";

type PlayersFrameProps = {
  /** Behind a name. */
  fill?: (player: PlayerRecord) => string | undefined;
};

/** A frame around the players' part of the header, with a round corner at its beginning. */
export function PlayersFrame({ fill }: PlayersFrameProps) {
  const { look, mode, layout } = useSheet();
  const borderColor = look.borderColor ?? colors[mode].borderScoreSheet;
  // Only column 0 carries real top and left borders, since a border follows the rounded corner.
  // The later columns continue the top line with a BorderView as wide as the column.
  return (
    <PlayerColumns>
      {(player, column) => (
        <View
          style={[
            c.flex1,
            { backgroundColor: fill?.(player) },
            column === 0 && [
              styles.first,
              { borderColor, borderTopWidth: look.thickness, borderLeftWidth: look.thickness },
            ],
          ]}
        >
          {column > 0 && <BorderView horizontal size={layout.widthColumn} position="top" />}
        </View>
      )}
    </PlayerColumns>
  );
}

const styles = StyleSheet.create({ first: { borderTopLeftRadius: scale(14) } });
