/*
 * Adds two drawings to the plain template: a ship beneath the cells and upright titles along the
 * left edge, over the rows. Both take their measures from the sheet's layout, so they follow its
 * column widths and row heights. The titles depend on fixed row numbers, which have to match the
 * game's list of items.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { c, scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { UprightText } from "../../pieces/UprightText";
import { shipPath } from "./paths";
import { widthTitles } from "./style";

export const AFeastForOdinSheet = () => (
  <Template
    childrenFirstCell={<BorderView horizontal size="100%" position="top" />}
    childrenScoresLinesBehind={<Longship />}
    childrenScoresLinesAhead={<Titles />}
  />
);

/** Faint, behind the cells of all players. */
function Longship() {
  const { look, layout, players } = useSheet();
  // Spans the players' columns only; the first column is left free by the same amount as the left
  // offset.
  const width = players.length * layout.widthColumn;
  return (
    <View style={[styles.ship, { left: layout.widthFirstColumn, width }]}>
      <ImageCustom
        data={drawing(shipPath, 100, 88, 0.9)}
        widthContainer={width}
        heightContainer={layout.heightScoresArray}
        colorSvg={look.color4}
      />
    </View>
  );
}

/** What brings points and what costs some, along the left edge. */
function Titles() {
  const sheet = useSheet();
  const { heightScreen } = useDimensions();
  const { look } = sheet;
  const rows = rowsOf(sheet);
  // Needs a row that exists: the list must reach at least row 14, or this throws.
  const topOf = (row: number) => rows[row]!.top;
  const { thicknessThin = 0 } = look;
  const line = { horizontal: true, thin: true, size: "screen", left: 0 } as const;

  // The first block continues the strip's colour upwards from the top of the rows by a screen's
  // height. Each title ends where its subtotal begins: the first covers rows 0 to 8, the second 10
  // to 13, leaving 9 and 14 free. With rows 40 high, the second runs from 400 to 560. Lines are
  // moved up by half their thickness to sit centred on the boundary.
  return (
    <View style={[u.absoluteFill, styles.titles]}>
      <View style={[styles.title, { bottom: "100%", height: heightScreen, backgroundColor: look.color1 }]} />
      <Title text={t("Games.aFeastForOdin.PositivePoints")} from={topOf(0)} to={topOf(9)} />
      <Title text={t("Games.aFeastForOdin.NegativePoints")} from={topOf(10)} to={topOf(14)} />
      <BorderView {...line} color={look.color3} top={topOf(9) - thicknessThin / 2} />
      <BorderView {...line} top={topOf(10) - thicknessThin / 2} />
      <BorderView {...line} color={look.color3} top={topOf(14) - thicknessThin / 2} />
    </View>
  );
}

function Title({ text, from, to }: { text: string; from: number; to: number }) {
  const { look } = useSheet();
  return (
    <View style={[styles.title, { top: from, height: to - from, backgroundColor: look.color1 }]}>
      <UprightText
        width={widthTitles}
        height={to - from - 2 * scale(4)}
        style={[c.fontEagleLake, { fontSize: 0.45 * widthTitles, color: look.color2 }]}
      >
        {text}
      </UprightText>
    </View>
  );
}

/**
 * Ship and titles stretch over the rows' area, so neither may catch touches meant for the cells.
 */
const styles = StyleSheet.create({
  ship: { ...u.absoluteFill, ...u.centerContent, pointerEvents: "none" },
  titles: { pointerEvents: "none" },
  title: { position: "absolute", left: 0, width: widthTitles, ...u.centerContent },
});
