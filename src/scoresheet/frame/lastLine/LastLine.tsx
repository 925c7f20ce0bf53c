/*
 * Draws the bottom line of the sheet as layers in one row view. The order of the children is the
 * order of painting: coloured grounds first, then the sign, a total for each player, the lines,
 * and last the slot that lies ahead. Sizes and colours come from `useSheet`, which the helpers
 * below call again for themselves, so that mainly the slots are handed down.
 */
import { StyleSheet, View } from "react-native";
import { u } from "@/theme";
import { BorderView } from "../bars";
import { ExtraScroll } from "../ExtraScroll";
import { useSheet } from "../sheet";
import type { TemplateSlots } from "../slots";
import { Sigma } from "./Sigma";
import { Total } from "./Total";

/** The players' totals, behind the sheet's total sign. */
export function LastLine(slots: TemplateSlots) {
  const { layout, look, players } = useSheet();
  // A height of 0 means a look without this line: `sheetLayout` gives it when the last part but
  // one in `coeffsHeightLines` is 0. The extra space at the bottom is drawn even then.
  const { heightLastLine } = layout;
  // The ground has two strips. With a `coeffRowGap` of 0.8 and a height of 50, the upper one takes
  // (1 - 0.8) / 2 * 50 = 5 in the colour of the score lines, and the lower one fills the other 45.
  // By default the upper strip has no height.
  const { backgroundColor, coeffRowGap = 1, gapHorizontal } = look;
  if (!heightLastLine) {
    return (
      <View>
        <ExtraScroll side="Bottom" />
      </View>
    );
  }

  return (
    <View style={[styles.line, { height: heightLastLine }]}>
      <ExtraScroll side="Bottom" />
      <View style={u.absoluteFill}>
        <View
          style={{
            height: ((1 - coeffRowGap) / 2) * heightLastLine,
            backgroundColor: backgroundColor?.scoreLines,
          }}
        />
        <View style={{ flex: 1, backgroundColor: backgroundColor?.lastLine }} />
      </View>
      {slots.childrenLastLineBehind}
      <Sigma behind={slots.childrenSigmaBehind} ahead={slots.childrenSigmaAhead} />
      <View style={[styles.totals, { paddingHorizontal: gapHorizontal }]}>
        {players.map((player, column) => (
          <Total key={player.uuid} player={player} column={column} behind={slots.childrenFinalScoreBehind} />
        ))}
        <TotalsLines />
      </View>
      <TopLines />
      {slots.childrenLastLineAhead}
    </View>
  );
}

/** Above and below the totals only. */
function TotalsLines() {
  const { look, layout, players } = useSheet();
  const { border, thickness = 0 } = look;
  // As long as the columns together, without the padding: 3 players at 100 make 300.
  const line = { horizontal: true, size: players.length * layout.widthColumn } as const;
  return (
    <>
      {border?.finalScoresTop && (
        <View style={styles.top}>
          <BorderView {...line} />
        </View>
      )}
      {border?.finalScoresBottom && (
        <View style={styles.bottom}>
          <BorderView {...line} top={-thickness} />
        </View>
      )}
    </>
  );
}

/** Between the rows and the totals. */
function TopLines() {
  const { look } = useSheet();
  const { border, thickness = 0, thicknessThin = 0, thicknessLarge = 0 } = look;
  const across = { horizontal: true, size: "screen", left: 0 } as const;
  // A double line needs no `lastLineTop` of its own. With a thickness of 2 its two strokes start
  // at -2 and 3. The large one starts half its thickness above the edge, the thin one its whole
  // thickness.
  const isDouble = border?.lastLineTopDouble;
  return (
    <>
      {(border?.lastLineTop || isDouble) && <BorderView {...across} top={-thickness} />}
      {isDouble && <BorderView {...across} top={1.5 * thickness} />}
      {border?.lastLineTopLarge && <BorderView {...across} large top={-0.5 * thicknessLarge} />}
      {border?.lastLineTopThin && <BorderView {...across} thin top={-thicknessThin} />}
    </>
  );
}

/**
 * The wrappers of the lines let touches through to what lies below them.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row" },
  totals: { flexDirection: "row" },
  top: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
  bottom: { position: "absolute", bottom: 0, left: 0, pointerEvents: "none" },
});
