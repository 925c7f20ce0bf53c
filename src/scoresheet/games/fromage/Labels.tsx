/*
 * Draws what stands before the rows of both cheese games. A row with a picture has its words above
 * and the picture below; the legend has two lines that mix words and small signs instead. Every
 * size is a share of the one row height from `useHeight`, so the parts keep their proportions on
 * any screen.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { en } from "@/translations/en";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { ornament, type ScoreDrawing, type ScorePicture } from "../../items";
import { useRowText } from "../../pieces/useRowText";
import { Tent } from "./Tent";

/** All rows are equally high. */
const useHeight = () => useSheet().layout.heightLineBase;

/**
 * The tent is a word and not data, because it is a component in two colours that `ImageCustom`
 * isn't given.
 */
export type Picture = ScorePicture | ScoreDrawing | "tent";

/**
 * The shares have to stay within the row: at a height of 100 the paddings take 8, the words 35 and
 * the picture's box 52, which leaves 5 between them.
 */
export function PictureBelowLabel({ row, picture }: { row: number; picture: Picture }) {
  const { layout } = useSheet();
  const text = useRowText(row);
  const height = useHeight();
  return (
    <View style={[u.absoluteFill, styles.item, { paddingVertical: 0.04 * height }]}>
      <Label width={layout.widthFirstColumn - 2 * scale(2)}>{text}</Label>
      <View style={[u.centerContent, { width: "100%", height: 0.52 * height }]}>
        {picture === "tent" ? <Tent /> : <ImageCustom data={picture} heightContainer={0.5 * height} />}
      </View>
    </View>
  );
}

/**
 * On low rows the letters stop shrinking at `scale(9.5)`. Without a `width`, as in the legend,
 * `flexShrink` lets the words give way to the sign beside them.
 */
function Label({ width, children }: { width?: number; children: string }) {
  const { look, mode } = useSheet();
  const height = useHeight();
  return (
    <FittedText
      width={width}
      height={0.35 * height}
      style={[
        c.textCenter,
        styles.label,
        { fontFamily: look.font, fontSize: Math.max(0.2 * height, scale(9.5)), color: colors[mode].text },
      ]}
    >
      {children}
    </FittedText>
  );
}

const one = ornament(require("../../../../assets/games/fromage/one.png"));
const square = ornament(require("../../../../assets/games/fromage/square.png"));

/** What resources that are left over bring: a point for two. */
export function Legend() {
  const { layout } = useSheet();
  const height = useHeight();
  const width = layout.widthFirstColumn;
  // Compared with the English text below, not with the chosen language: a translation that reads
  // the same is laid out as in English.
  const unused = t("Games.fromage.unused");
  // Two lines of signs take 0.64 of the height at most, and the rest is spread around them.
  const sign = (data: ScorePicture) => (
    <ImageCustom data={data} widthContainer={0.24 * width} heightContainer={0.32 * height} />
  );
  // The word stands before what it describes in English only.
  const isBefore = unused === en.Games.fromage.unused;

  return (
    <View style={[u.absoluteFill, styles.legend]}>
      <View style={styles.line}>
        {sign(one)}
        <Label>{t("Games.fromage.perTwo")}</Label>
      </View>
      <View style={styles.line}>
        {isBefore && <Label>{unused}</Label>}
        {sign(square)}
        {!isBefore && <Label>{unused}</Label>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: "center", justifyContent: "space-between" },
  label: { flexShrink: 1 },
  legend: { paddingHorizontal: scale(3), justifyContent: "space-evenly" },
  line: { ...u.centerContent, flexDirection: "row", columnGap: scale(2) },
});
