/*
 * Fills the slots of Template with this game's decoration: an ornament strip at each end, a
 * coloured panel behind each of rows 0 to 5, and the second rules that turn border lines into
 * double ones. The pieces take measures and colours from useSheet, so they follow the layout. The
 * gap between two rules is spaceDoubleBorder, which the style file shares.
 */
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { Diagonal } from "../../pieces/Diagonal";
import { OrnamentStrip } from "../../pieces/OrnamentStrip";
import { spaceDoubleBorder } from "./style";

const up = ornament(require("../../../../assets/games/the-fox-experiment/ornament-up.png"));
const down = ornament(require("../../../../assets/games/the-fox-experiment/ornament-down.png"));

export const TheFoxExperimentSheet = () => (
  <Template
    childrenExtraTop={<OrnamentStrip picture={up} edge="bottom" />}
    childrenExtraBottom={<OrnamentStrip picture={down} edge="top" />}
    childrenPlayersLineAhead={<NamesLines />}
    childrenInputsBehind={[0, 1, 2, 3, 4, 5].map((row) => <Panel key={row} row={row} />)}
    childrenScoresLinesAhead={<RowsLines />}
  />
);

/** Behind the points, in the row's colour. */
function Panel({ row }: { row: number }) {
  const { look, layout } = useSheet();
  // Colour keys count from 1 and rows from 0: row 0 reads color1 and row 5 reads color6, so
  // another panel needs another colour in the style.
  const backgroundColor = look[`color${row + 1}`];
  return (
    <View style={[styles.panel, { top: row === 0 ? scale(3) : scale(2), backgroundColor }]}>
      {row === 5 && (
        <View style={[u.absoluteFill, u.centerContent]}>
          <Diagonal isDashed width={layout.widthColumn} height={layout.heightRow(0)} style={styles.whole} />
        </View>
      )}
    </View>
  );
}

/* The second rule of each double line */

function NamesLines() {
  const { layout } = useSheet();
  const left = layout.widthFirstColumn - spaceDoubleBorder;
  return (
    <>
      <BorderView horizontal thin size="screen" bottom={spaceDoubleBorder} />
      <BorderView vertical large size={layout.heightPlayerLine} left={left} />
    </>
  );
}

/**
 * The vertical rule begins one screen height above the rows and is three long, so it still shows
 * when the sheet is pulled past either end.
 */
function RowsLines() {
  const { layout, look } = useSheet();
  const { heightScreen } = useDimensions();
  const left = layout.widthFirstColumn - spaceDoubleBorder;
  // Taking off the thin thickness puts the rule's lower edge, not its upper one, a full gap below
  // the rows. A look without that thickness counts as 0.
  const top = layout.heightScoresArray + spaceDoubleBorder - (look.thicknessThin ?? 0);
  return (
    <>
      <BorderView vertical large size={3 * heightScreen} top={-heightScreen} left={left} />
      <BorderView horizontal thin size="screen" top={top} left={0} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: "absolute",
    left: scale(5),
    right: scale(4),
    bottom: scale(6.5),
    borderRadius: scale(2),
    pointerEvents: "none",
  },
  // From corner to corner of the cell: it is larger than the panel, which would otherwise squeeze it.
  whole: { flexShrink: 0, opacity: 0.25 },
});
