/*
 * Lays out the label of one scoring row: point glyphs, words, then level glyphs, with a slash
 * between alternatives. A single font size is worked out from the row's height and the column's
 * width, and glyphs, line height and shifts all derive from it, so the parts keep their
 * proportions.
 */
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { Text } from "@/platform/Text";
import { colors, scale } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Glyph } from "./Glyph";
import { levelGlyphs, pointGlyphs } from "./glyphs";
import type { ScoringRow } from "./rows";

/** What a row counts: points, a few words, and often the technologies that they are for. */
export function RowLabel({ row, points, text, levels = [] }: ScoringRow & { row: number }) {
  const { look, mode, layout } = useSheet();
  const height = layout.heightRow(row);
  // The width's limit is applied last and wins over the minimum. With a height of 40 and a column
  // of 160, 0.23 × 40 = 9.2 stays under 0.07 × 160 = 11.2.
  const fontSize = Math.min(Math.max(0.23 * height, scale(9)), 0.07 * layout.widthFirstColumn);
  const letters = {
    color: look.textItems ?? colors[mode].text,
    fontFamily: look.font,
    fontSize,
    lineHeight: 1.17 * fontSize,
    // In the middle of the drawings beside them.
    transform: [{ translateY: 0.13 * fontSize }],
  };
  const point = 1.4 * fontSize;
  // The level's height; its box is 1.4 times as wide, which leaves room for the broad numerals.
  const level = 1.2 * fontSize;

  return (
    <View style={styles.label}>
      {points.map((worth, index) => (
        <Fragment key={worth}>
          {index > 0 && <Text style={letters}>/</Text>}
          <Glyph drawing={pointGlyphs[worth]} width={point} height={point} />
        </Fragment>
      ))}
      <FittedText numberOfLines={3} height={height} style={[letters, styles.words]}>
        {text}
      </FittedText>
      {levels.map((name, index) => (
        <Fragment key={name}>
          {index > 0 && <Text style={letters}>/</Text>}
          <Glyph
            drawing={levelGlyphs[name]}
            width={1.4 * level}
            height={level}
            style={{ backgroundColor: look.color2 }}
          />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Only the words may shrink; minWidth 0 lets them give way to the glyphs.
 */
const styles = StyleSheet.create({
  label: {
    width: "100%",
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: scale(1),
    paddingHorizontal: scale(3),
  },
  words: { flexShrink: 1, minWidth: 0, marginHorizontal: scale(2) },
});
