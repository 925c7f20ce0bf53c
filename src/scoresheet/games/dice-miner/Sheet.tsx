/*
 * Lays an upright name over the first column beside the three counted rows of each round. `rowsOf`
 * gives the places, and the name's height runs from the round's first row to its total.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { colors, scale } from "@/theme";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { UprightText } from "../../pieces/UprightText";

export const DiceMinerSheet = () => <Template childrenScoresLinesAhead={<RoundNames />} />;

/**
 * Each `firstRow` is followed by two more counted rows and then the total at `firstRow + 3`; row
 * 8, the sum of two rounds, belongs to none.
 */
const rounds = [
  { firstRow: 0, name: "Games.diceMiner.ROUND1" },
  { firstRow: 4, name: "Games.diceMiner.ROUND2" },
  { firstRow: 9, name: "Games.diceMiner.ROUND3" },
] as const;

/** Beside what is counted in a round, down to its total. */
function RoundNames() {
  const sheet = useSheet();
  const { look, layout, mode } = sheet;
  const rows = rowsOf(sheet);
  return rounds.map(({ firstRow, name }) => {
    const { top } = rows[firstRow]!;
    // The name takes the colour of its first row's label, which is teal for the first round in
    // light mode; where that is undefined, the general item colour applies.
    const own = StyleSheet.flatten(look.itemTextStyle?.(layout.heightLineBase, firstRow, mode));
    return (
      <View key={name} style={[styles.name, { top }]}>
        <UprightText
          width={0.45 * layout.widthFirstColumn}
          height={rows[firstRow + 3]!.top - top - scale(8)}
          style={{
            color: own?.color ?? look.textItems ?? colors[mode].text,
            fontFamily: look.font,
            fontSize: 0.43 * layout.heightLineBase,
          }}
        >
          {t(name)}
        </UprightText>
      </View>
    );
  });
}

/**
 * This margin is half of the scale(8) taken off the name's height; the other half stays free above
 * the total.
 */
const styles = StyleSheet.create({
  name: { position: "absolute", left: 0, marginTop: scale(4), pointerEvents: "none" },
});
