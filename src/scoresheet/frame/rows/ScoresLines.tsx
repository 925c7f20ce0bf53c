/*
 * Draws the block of score rows in a box of the layout's full height for them. Colours and lines
 * that cross a whole row are drawn in layers of their own, while the cells are built by column,
 * and the game's slots are handed on to the columns or placed at either end of the stack.
 */
import { StyleSheet, View } from "react-native";
import { ExtraScroll } from "../ExtraScroll";
import { useSheet } from "../sheet";
import type { TemplateSlots } from "../slots";
import { FirstColumn } from "./FirstColumn";
import { PlayerColumn } from "./PlayerColumn";
import { RowGrounds, RowLines } from "./rowLayers";

/**
 * The rows, drawn column by column: so the keyboard's arrows lead down a player's column, and on to the next
 * player's.
 */
export function ScoresLines(slots: TemplateSlots) {
  const { look, layout, players } = useSheet();
  const { gapHorizontal = 0, backgroundColor } = look;

  // Later siblings paint over earlier ones: RowGrounds has to come before the columns and RowLines
  // after them, or row colours would cover the cells and cell colours the lines.
  return (
    <View style={{ height: layout.heightScoresArray, backgroundColor: backgroundColor?.scoreLinesContainer }}>
      {slots.childrenScoresLinesBehind}
      <ExtraScroll side="Top" />
      <RowGrounds />
      <View style={styles.columns}>
        <FirstColumn items={slots.childrenItems} behind={slots.childrenItemBehind} />
        <View
          style={[
            styles.players,
            { paddingHorizontal: gapHorizontal, backgroundColor: backgroundColor?.inputsPointsColumns },
          ]}
        >
          {players.map((player, column) => (
            <PlayerColumn
              key={player.uuid}
              player={player}
              column={column}
              behind={slots.childrenInputsBehind}
            />
          ))}
        </View>
      </View>
      <RowLines />
      {slots.childrenScoresLinesAhead}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  players: { flexDirection: "row" },
});
