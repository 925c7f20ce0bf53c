import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { colors, scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { OutlineBox } from "../../pieces/OutlineBox";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";
import { KeyBand, keyLength } from "./KeyBand";

export const AkropolisSheet = () => (
  <Template
    childrenPlayersLineBehind={<Crossing />}
    childrenScoresLinesBehind={<LongBand />}
    childrenScoresLinesAhead={<RowLines />}
  />
);

/** Of the first column's width: where the upright band stands. */
const leftOfBand = 0.81;

const useBandWidth = () => 0.2 * useSheet().layout.heightPlayerLine;

/** The bands of Greek keys under the names and beside the logo, with an empty square where they meet. */
function Crossing() {
  const { look, layout, mode, players } = useSheet();
  const { widthScreen } = useDimensions();
  const { band } = useHeaderEdges();
  const thickness = useBandWidth();
  const { heightPlayerLine, widthFirstColumn, widthColumn, status } = layout;
  const bottom = 0.04 * heightPlayerLine;
  // To the screen's edge, or to the banner of a running game.
  const heightAbove = status ? 0 : band;
  const right = 1.1 * widthFirstColumn;

  return (
    <View style={styles.layer}>
      {players.slice(1).map(({ uuid }, index) => (
        <BorderView
          key={uuid}
          vertical
          size={0.51 * heightPlayerLine}
          top={0.21 * heightPlayerLine}
          left={widthFirstColumn + (index + 1) * widthColumn}
        />
      ))}
      <KeyBand
        length={0.77 * widthFirstColumn}
        thickness={thickness}
        wholeAt="end"
        style={{ left: 0, bottom }}
      />
      <KeyBand
        upright
        length={0.71 * heightPlayerLine + heightAbove}
        thickness={thickness}
        wholeAt="end"
        style={{ left: leftOfBand * widthFirstColumn, bottom: 0.29 * heightPlayerLine }}
      />
      <OutlineBox
        color={look.borderColor ?? colors[mode].text}
        thickness={look.thickness}
        style={[
          styles.square,
          { left: leftOfBand * widthFirstColumn, bottom, width: thickness, height: thickness },
        ]}
      />
      <KeyBand length={widthScreen - right} thickness={thickness} style={{ left: right, bottom }} />
    </View>
  );
}

/** Goes on beside all rows, as far as the sheet can be pulled. */
function LongBand() {
  const { layout } = useSheet();
  const { heightScreen } = useDimensions();
  const thickness = useBandWidth();
  const key = keyLength(thickness);
  const above = Math.ceil(heightScreen / key) * key;
  return (
    <View style={styles.layer}>
      <KeyBand
        upright
        length={3 * above}
        thickness={thickness}
        style={{ left: leftOfBand * layout.widthFirstColumn, top: -above }}
      />
    </View>
  );
}

/** Between the rows and above the totals, on both sides of the band. */
function RowLines() {
  const sheet = useSheet();
  const { widthFirstColumn, heightScoresArray } = sheet.layout;
  const { thickness = 0 } = sheet.look;
  // Every second one lies on the row above.
  const tops = rowsOf(sheet).map(({ row, top }) => (row % 2 === 0 ? top : top - thickness));
  return [...tops.slice(1), heightScoresArray].map((top) => (
    <View key={top} style={[styles.rowLine, { top }]}>
      <View style={{ transform: [{ translateX: -scale(11.5) }] }}>
        <BorderView horizontal size={widthFirstColumn} top={0} />
      </View>
      <View style={{ transform: [{ translateX: widthFirstColumn + scale(4) }] }}>
        <BorderView horizontal size="screen" top={0} />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  layer: { ...u.absoluteFill, pointerEvents: "none" },
  rowLine: { position: "absolute", left: 0, pointerEvents: "none" },
  square: { position: "absolute" },
});
