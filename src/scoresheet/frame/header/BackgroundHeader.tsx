/*
 * Lays a row of coloured blocks behind the header, one for the first column and one for each
 * player. The widths come from the same layout as the cells in front, so the colours line up with
 * them.
 */
import { StyleSheet, View } from "react-native";
import { groundOf } from "../../style/grounds";
import { useSheet } from "../sheet";

/** The columns' colours, through the whole header. */
export function BackgroundHeader() {
  const { look, layout, players } = useSheet();
  // The first block's right margin equals the side padding of the row of names, so the players'
  // columns start at the same place in both. The gap is also kept free below the blocks and on
  // both sides of a player's block.
  const { backgroundColor, gapHorizontal = 0, borderRadius } = look;
  if (!backgroundColor) return null;

  return (
    <View style={[styles.columns, { bottom: gapHorizontal }]}>
      <View
        style={{
          width: layout.widthFirstColumn,
          marginRight: gapHorizontal,
          backgroundColor: backgroundColor?.headerFirst,
          borderBottomRightRadius: borderRadius,
        }}
      />
      {players.map(({ uuid }, column) => (
        <View key={uuid} style={{ width: layout.widthColumn, paddingHorizontal: gapHorizontal }}>
          <View
            style={{
              flex: 1,
              backgroundColor: groundOf.headerColumn(backgroundColor, column),
              borderBottomLeftRadius: borderRadius,
              borderBottomRightRadius: borderRadius,
            }}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { position: "absolute", top: 0, width: "100%", flexDirection: "row" },
});
