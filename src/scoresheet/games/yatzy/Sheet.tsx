/*
 * Gives the Template its paper look: dice beside the first six rows, a shadow below the sheet, and
 * a wire binding across the top. Dice takes its places from the laid out rows, Binding from the
 * header's measures and the status bar. Both lie over the sheet and let touches through, so that
 * what is under them can still be used.
 */
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { scale, u } from "@/theme";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { Frieze } from "../../pieces/Frieze";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";
import { Die } from "./Die";
import { numberOfDice, shareOfDie } from "./style";

/** Drawn like a pad of paper that wire holds together. */
export const YatzySheet = () => (
  <Template
    childrenScoresLinesAhead={<Dice />}
    childrenExtraBottom={<EdgeShadow opacity={shadow} from="top" />}
    childrenTemplateAhead={<Binding />}
  />
);

const shadow = 0.47;

function Dice() {
  const sheet = useSheet();
  const { widthFirstColumn } = sheet.layout;
  // Rows count from 0 and faces from 1, so row 0 shows a one and row 5 a six. Die has no face
  // beyond six, which is why the list is cut at numberOfDice.
  return rowsOf(sheet)
    .slice(0, numberOfDice)
    .map(({ row, top, height }) => {
      // A row 30 high gets a die of 20.1. It ends scale(4) before the column's right edge, in the
      // room that itemViewStyle in style.ts keeps free of text.
      const size = shareOfDie * height;
      return (
        <View key={row} style={[styles.die, { top, height, left: widthFirstColumn - size - scale(4) }]}>
          <Die number={row + 1} size={size} />
        </View>
      );
    });
}

const wire = ornament(require("../../../../assets/games/yatzy/spirals.png"));

/** The upper edge of the paper, with the wire through it. */
function Binding() {
  const { look, layout } = useSheet();
  const { heightStatusBar, paddingScreenContainer } = useDimensions();
  const { names } = useHeaderEdges();
  // Reaches beyond the extra space at the top, so that the wire covers the seam; top below moves
  // it up by the same scale(8) where there is a status bar.
  const height = layout.heightExtraTop + paddingScreenContainer / 2 + scale(8);
  // Where the device has no status bar it would begin above the window.
  const top = Math.max(0, heightStatusBar - scale(8));
  // The paper begins 44% down the wire: with top 0 and a height of 100, at 44. Above it only a
  // shadow is drawn, and from there to names the paper's colour. The wire comes last and so lies
  // over both.
  const edge = top + 0.44 * height;
  return (
    <View style={styles.binding}>
      <View style={{ height: edge }}>
        <EdgeShadow opacity={shadow} from="bottom" />
      </View>
      <View style={{ height: names - edge, backgroundColor: look.backgroundColor?.scrollView }} />
      <View style={[styles.wire, { top }]}>
        <Frieze ornament={wire} height={0.95 * height} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  die: { position: "absolute", justifyContent: "center", pointerEvents: "none" },
  binding: { ...u.absoluteFill, pointerEvents: "none" },
  wire: { position: "absolute" },
});
