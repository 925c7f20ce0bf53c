/*
 * Adds the waffle-time decorations to Template: a logo in the first cell, plates behind names and
 * totals, and side lines along the scoring rows. All of them read the look from useSheet. Plates
 * and side lines share gapHorizontal, so their edges line up in a column.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { colors, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { behindAll } from "../../frame/useReadable";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { namePath, wafflePath } from "./paths";

export const WaffleTimeSheet = () => (
  <Template
    childrenFirstCell={<Logo />}
    childrenPlayerNameBehind={<Plate />}
    childrenScoresLinesAhead={<Sides />}
    childrenFinalScoreBehind={<Plate />}
  />
);

/** The game's name, written over a waffle. */
function Logo() {
  // The name is drawn twice from the same props. The first pass is a stroke 9 wide, of which 4.5
  // shows outside the letters; the second fills them on top. Swapping the two would let the stroke
  // eat into the letters.
  const { look, mode } = useSheet();
  const name = { d: namePath, transform: "translate(29 30)" };
  return (
    <View style={[u.absoluteFill, u.centerContent]}>
      <Svg aria-hidden width="94%" height="94%" viewBox="0 0 263 111">
        <Path d={wafflePath} fill={look.color1} />
        <Path {...name} stroke={behindAll[mode]} strokeWidth={9} strokeLinejoin="round" />
        <Path {...name} fill={look.color2} />
      </Svg>
    </View>
  );
}

/** Under a name or a total. */
function Plate() {
  const { look, mode } = useSheet();
  // The default keeps the arithmetic valid when a style sets no gap. A gap of 5 gives insets of 5
  // at the sides and 10 above and below.
  const { gapHorizontal = 0 } = look;
  return (
    <View
      style={[
        styles.plate,
        {
          left: gapHorizontal,
          right: gapHorizontal,
          top: 2 * gapHorizontal,
          bottom: 2 * gapHorizontal,
          borderWidth: look.thickness,
          borderColor: look.borderColor ?? colors[mode].borderScoreSheet,
          backgroundColor: look.color3,
        },
      ]}
    />
  );
}

/** Lines beside the cells that take points: all but the first and the last. */
function Sides() {
  const sheet = useSheet();
  // The right line is moved in by its own thickness so that it ends at the gap: in a column of 70
  // with gap 5 and thickness 1.5 it starts at 63.5 and ends at 65.
  const { gapHorizontal = 0, thickness = 0 } = sheet.look;
  const rows = rowsOf(sheet);
  // Needs at least two rows. With row 1 at 10 and the last row at 260, the lines start at 10 and
  // are 250 long.
  const { top } = rows[1]!;
  const line = { vertical: true, top, size: rows.at(-1)!.top - top } as const;
  return (
    <PlayerColumns>
      {() => (
        <>
          <BorderView {...line} left={gapHorizontal} />
          <BorderView {...line} left={sheet.layout.widthColumn - gapHorizontal - thickness} />
        </>
      )}
    </PlayerColumns>
  );
}

/**
 * Touches pass through the plate.
 */
const styles = StyleSheet.create({ plate: { position: "absolute", pointerEvents: "none" } });
