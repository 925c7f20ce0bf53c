import { StyleSheet, View } from "react-native";
import { ColumnBars } from "../bars";
import { ExtraScroll } from "../ExtraScroll";
import { useSheet } from "../sheet";
import type { TemplateSlots } from "../slots";
import { FirstColumn } from "./FirstColumn";
import { PlayerColumn } from "./PlayerColumn";
import { RowGrounds, RowLines } from "./rowLayers";
import { rowsOf, stretchesWithout } from "./rows";

/**
 * The rows, drawn column by column: so the keyboard's arrows lead down a player's column, and on to the next
 * player's.
 */
export function ScoresLines(slots: TemplateSlots) {
  const { look, layout, players } = useSheet();
  const { gapHorizontal = 0, backgroundColor } = look;

  return (
    <View style={{ height: layout.heightScoresArray, backgroundColor: backgroundColor?.scoreLinesContainer }}>
      {slots.childrenScoresLinesBehind}
      <ExtraScroll side="Top" />
      <RowGrounds />
      {look.linesBehind && <RowLines />}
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
        {layout.widthExtraRight > 0 && <ExtraRight rows={slots.childrenScoresLinesExtraRight} />}
      </View>
      {!look.linesBehind && <RowLines />}
      {slots.childrenScoresLinesAhead}
    </View>
  );
}

/** The column right of the players. */
function ExtraRight({ rows = [] }: { rows?: React.ReactNode[] }) {
  const sheet = useSheet();
  const { look, layout } = sheet;
  const all = rowsOf(sheet);
  return (
    <View style={{ width: layout.widthExtraRight }}>
      {all.map(({ row, height }) => (
        <View key={row} style={{ height }}>
          {rows[row]}
        </View>
      ))}
      <ColumnBars
        zone="scoreLinesVertical"
        column={1}
        stretches={stretchesWithout(all, look.border?.noScoreLinesVerticalOthersIndexes)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  players: { flexDirection: "row" },
});
