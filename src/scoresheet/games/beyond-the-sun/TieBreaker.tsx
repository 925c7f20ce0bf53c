/*
 * Shows the tie-breaking rule as one line that mixes translated fragments with glyphs. All sizes
 * are shares of the extra space at the bottom, so the line follows that height. The fragments
 * stand in a fixed order, and each translation has to read well around the drawings between them.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, scale } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { FittedRow } from "../../pieces/FittedRow";
import { Glyph } from "./Glyph";
import { food, ore, oreToken, population } from "./glyphs";

/** Who wins among equals: a sentence in words and drawings. */
export function TieBreaker() {
  const { look, mode, layout } = useSheet();
  const { widthScreen } = useDimensions();
  const height = layout.heightExtraBottom;
  // With a bottom of 18 the glyph boxes are 10.44 and the letters 8.64, so drawings stand a little
  // taller than the words.
  const size = 0.58 * height;
  const box = { width: size, height: size };
  // Round as long as the box is at most 100 wide, twice the radius in styles.
  const disc = [styles.disc, { backgroundColor: look.color2 }];
  // Falls back to the mode's text colour, as a look can leave textItems unset.
  const words = [c.fontRobotoItalic, { fontSize: 0.48 * height, color: look.textItems ?? colors[mode].text }];

  return (
    <View style={styles.band}>
      <FittedRow width={widthScreen}>
        <Text style={words}>{t("Games.beyondTheSun.tieBreakerAFewest")}</Text>
        <Glyph drawing={food} {...box} style={disc} />
        <Text style={words}>{t("Games.beyondTheSun.and")}</Text>
        <Glyph drawing={ore} {...box} style={disc} />
        <Text style={words}>{t("Games.beyondTheSun.leftBMost")}</Text>
        <Glyph drawing={population} {...box} style={[styles.cube, { backgroundColor: look.color3 }]} />
        <Text style={words}>{t("Games.beyondTheSun.CMost")}</Text>
        <Glyph drawing={oreToken} {...box} style={styles.cube} />
      </FittedRow>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: "100%", justifyContent: "center" },
  disc: { borderRadius: 50, marginHorizontal: scale(2.5) },
  cube: { marginHorizontal: scale(2.5) },
});
