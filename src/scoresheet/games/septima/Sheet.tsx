/*
 * Dresses the common template with ornaments above and below the rows, bands with lines around
 * each row, and a double frame behind the totals. All parts read the same sheet: positions come
 * from its layout, colours and thicknesses from its look. Where the look has no border colour, the
 * ornaments and the frame fall back on the theme's colour for the current mode. The bands are laid
 * out row by row, and the player columns place the lines between players.
 */
import { StyleSheet, View } from "react-native";
import { colors, scale, sg } from "@/theme";
import { BorderView } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing } from "../../items";
import { OutlineBox } from "../../pieces/OutlineBox";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { moonPath, sixPointedPath, twelvePointedPath } from "./paths";

export const SeptimaSheet = () => (
  <Template
    childrenExtraTop={<Ornament style={styles.above} />}
    childrenExtraBottom={<Ornament style={styles.below} />}
    childrenScoresLinesAhead={<Bands />}
    childrenLastLineBehind={<TotalsFrame />}
  />
);

const sixPointedStar = drawing(sixPointedPath, 21, 24, 0.7);
const moon = drawing(moonPath, 24, 32, 0.7);
const twelvePointedStar = drawing(twelvePointedPath, 24, 24, 0.7);

/** Stars and the moon between two lines. */
function Ornament({ style }: { style: object }) {
  const { look, layout, mode } = useSheet();
  const backgroundColor = look.borderColor ?? colors[mode].borderScoreSheet;
  // One element used at both ends. Each copy grows equally into the free width, which keeps the
  // three drawings in the middle.
  const line = <View style={[styles.line, { height: look.thicknessLarge, backgroundColor }]} />;
  // Both ornaments use the height of the top space, so the drawings are equally large above and
  // below.
  const box = { heightContainer: layout.heightExtraTop };
  return (
    <View style={[styles.ornament, style]}>
      {line}
      <ImageCustom data={sixPointedStar} colorSvg={look.color1} {...box} />
      <ImageCustom data={moon} colorSvg={look.color2} {...box} />
      <ImageCustom data={twelvePointedStar} colorSvg={look.color3} {...box} />
      {line}
    </View>
  );
}

/** Lines around each row's band, and between the players in it. */
function Bands() {
  const sheet = useSheet();
  // Without a gap factor the band fills its whole row.
  const { coeffRowGap = 1, thickness, backgroundColor } = sheet.look;
  // The first column's shade lies over its lines, too.
  const shade = {
    width: sheet.layout.widthFirstColumn,
    borderTopWidth: thickness,
    borderBottomWidth: thickness,
    borderColor: backgroundColor?.firstScoreColumnGap,
  };
  return rowsOf(sheet).map(({ row, top, height }) => {
    // What the band leaves free is split evenly above and below. For a row at 100 with a height of
    // 50 and a factor of 0.8, the band starts at 105 and is 40 high, which leaves 5 on either
    // side.
    const band = { top: top + ((1 - coeffRowGap) / 2) * height, height: coeffRowGap * height };
    return (
      <View key={row} style={[styles.band, band]}>
        <BorderView horizontal size="screen" position="top" />
        <BorderView horizontal size="screen" position="bottom" />
        <View style={[styles.shade, shade]} />
        <PlayerColumns>{() => <BorderView vertical size={band.height} top={0} />}</PlayerColumns>
      </View>
    );
  });
}

/** Two frames, one in the other, that run on to the right edge of the screen. */
function TotalsFrame() {
  const { look, layout, mode } = useSheet();
  const { heightLastLine, widthFirstColumn } = layout;
  const outline = {
    open: "Right",
    color: look.borderColor ?? colors[mode].borderScoreSheet,
    thickness: scale(1),
  } as const;
  // All measures are shares of the totals' height. At 100, the outer frame runs from 5 to 93 with
  // 3 of padding, and the lines between players run from 10 to 88, which keeps them within the
  // inner frame. The first column gets no line, as the frame's left edge already stands there.
  const gap = 0.03 * heightLastLine;
  const place = { left: widthFirstColumn, top: 0.05 * heightLastLine, bottom: 0.07 * heightLastLine };
  return (
    <>
      <OutlineBox {...outline} style={[styles.outer, place, { padding: gap, backgroundColor: look.color4 }]}>
        <OutlineBox {...outline} style={[styles.inner, { backgroundColor: look.color5 }]} />
      </OutlineBox>
      <PlayerColumns>
        {(_, column) =>
          column > 0 && <BorderView vertical size={0.78 * heightLastLine} top={0.1 * heightLastLine} />
        }
      </PlayerColumns>
    </>
  );
}

/**
 * The bands let touches through to the cells they cover. The shade needs its zIndex because the
 * column lines come after it. In the outer frame, the zero right padding wins over the general
 * padding, so the inner frame also reaches the screen's edge. Reversing the row below mirrors the
 * order of the drawings above.
 */
const styles = StyleSheet.create({
  ornament: { height: "100%", flexDirection: "row", alignItems: "center", gap: scale(7) },
  // In the middle between the names and the screen's edge.
  above: { transform: [{ translateY: -sg.paddingScreenContainer / 2 }] },
  below: { flexDirection: "row-reverse" },
  line: { flex: 1 },
  band: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
  shade: { height: "100%", zIndex: 10 },
  outer: {
    position: "absolute",
    right: 0,
    paddingRight: 0,
    borderTopLeftRadius: scale(6),
    borderBottomLeftRadius: scale(6),
  },
  inner: { flex: 1, borderTopLeftRadius: scale(4), borderBottomLeftRadius: scale(4) },
});
