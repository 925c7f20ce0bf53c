/*
 * Shows a two-line table in the band below the scores: sizes on top, the points they bring
 * underneath. `ScoringAid` lays out the card, and `Line` draws a label with five cells beside it.
 * Both measure from the height of the band, so the table grows and shrinks with it.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, scale, u } from "@/theme";
import { useSheet } from "../../frame/sheet";

/**
 * Read in pairs with `points` by position, so both lists need the same length and order.
 */
const sizes = [2, 3, 4, 5, 6];
/**
 * A size n brings n(n - 1)/2 points: 4 tiles give 4 × 3 / 2 = 6.
 */
const points = [1, 3, 6, 10, 15];

/** What a school is worth, by its number of tiles. */
export function ScoringAid() {
  const { look, layout } = useSheet();
  return (
    <View style={[styles.band, { padding: 0.19 * layout.heightExtraBottom }]}>
      <View style={styles.card}>
        <Line label={t("Games.aqualin.TilesInSchool")} values={sizes} color={look.color3} />
        <View style={{ height: lineWidth, backgroundColor: look.color1 }} />
        <Line label={t("Games.aqualin.Points")} values={points} color={look.color5} />
      </View>
    </View>
  );
}

/**
 * The values serve as keys, so they must differ within a line.
 */
function Line({ label, values, color }: { label: string; values: number[]; color?: string }) {
  const { look, layout } = useSheet();
  const { widthScreen } = useDimensions();
  const { heightExtraBottom } = layout;
  // Repeats the padding of the band in `ScoringAid`, so 0.19 has to change in both places. On a
  // screen 400 wide with a band 100 high, the card is 400 - 38 = 362 wide. The label gets 1 of 2.2
  // parts of that, as in the flex values.
  const widthCard = widthScreen - 2 * 0.19 * heightExtraBottom;
  const fontFamily = look.font;
  return (
    <View style={styles.line}>
      <View style={[styles.label, u.centerContent, { backgroundColor: look.color2 }]}>
        <FittedText
          width={widthCard / 2.2 - 2 * scale(3)}
          style={[c.textCenter, { fontFamily, fontSize: 0.15 * heightExtraBottom, color: look.color1 }]}
        >
          {label}
        </FittedText>
      </View>
      <View style={[styles.values, { backgroundColor: color }]}>
        {values.map((value) => (
          <View key={value} style={[styles.value, u.centerContent, { borderColor: look.color1 }]}>
            <FittedText style={{ fontFamily, fontSize: 0.2 * heightExtraBottom, color: look.color4 }}>
              {value}
            </FittedText>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Stands before `styles`, which reads it while the module loads; the components read it only when
 * they render.
 */
const lineWidth = scale(1.5);

const styles = StyleSheet.create({
  band: { ...u.absoluteFill, pointerEvents: "none" },
  card: { flex: 1, boxShadow: "0px 2px 3.84px #00000040" },
  line: { flex: 1, flexDirection: "row" },
  label: { flex: 1 },
  values: { flex: 1.2, flexDirection: "row" },
  value: { flex: 1, borderLeftWidth: lineWidth },
});
