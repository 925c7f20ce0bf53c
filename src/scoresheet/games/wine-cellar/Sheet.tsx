/*
 * Decorates the wine-cellar sheet with a vine above, dashed lines between the names and three
 * label cells that join text and picture. The cells measure themselves from the layout of useSheet
 * and get their words from useRowText, so both follow the row index passed in.
 */
import { StyleSheet, View } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { BorderDashed } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament, type ScorePicture } from "../../items";
import { OrnamentStrip } from "../../pieces/OrnamentStrip";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { useRowText } from "../../pieces/useRowText";

/**
 * Index 0 stays undefined because the bottles' picture comes from the game's items. For the others
 * the row prop must equal the place in the array, or text and height would belong to another row.
 * The pictures are declared further down, which works since they are read at render.
 */
export const WineCellarSheet = () => (
  <Template
    childrenExtraTop={<OrnamentStrip picture={vine} edge="bottom" />}
    childrenPlayersLineBehind={<NameLines />}
    childrenItems={[
      undefined,
      <LabelledPicture key={1} row={1} picture={wines} />,
      <LabelledPicture key={2} row={2} picture={wines} />,
      <LabelledPicture key={3} row={3} picture={globe} />,
    ]}
  />
);

const vine = ornament(require("../../../../assets/games/wine-cellar/ornamentUp.png"));
const wines = ornament(require("../../../../assets/games/wine-cellar/item-12.png"));
const globe = ornament(require("../../../../assets/games/wine-cellar/item-3.png"));

/** Short dashed ones between the names. */
function NameLines() {
  // The margin is taken off at both ends: a name line of 50 with margins of 9 leaves a dash line
  // of 32, starting at 9.
  const { heightPlayerLine } = useSheet().layout;
  const margin = scale(9);
  return (
    <PlayerColumns>
      {() => <BorderDashed vertical secondary size={heightPlayerLine - 2 * margin} top={margin} />}
    </PlayerColumns>
  );
}

/** A wine or a country brings points to those who want it. */
function LabelledPicture({ row, picture }: { row: number; picture: ScorePicture }) {
  // Shares of the row's height: 0.06 twice for padding, 0.5 for text, 0.34 for the picture. That
  // makes 0.96, so a row of 100 keeps 4 spare. The font size follows the column's width instead,
  // so a wider first column enlarges the letters.
  const { look, layout, mode } = useSheet();
  const text = useRowText(row);
  const height = layout.heightRow(row);
  const width = layout.widthFirstColumn - 2 * scale(2);
  return (
    <View style={[u.absoluteFill, styles.item, { paddingVertical: 0.06 * height }]}>
      <View style={[u.centerContent, c.flex1]}>
        <FittedText
          numberOfLines={2}
          width={width}
          height={0.5 * height}
          style={[
            c.textCenter,
            { color: colors[mode].text, fontFamily: look.font, fontSize: 0.27 * layout.widthFirstColumn },
          ]}
        >
          {text}
        </FittedText>
      </View>
      <ImageCustom data={picture} widthContainer={width} heightContainer={0.34 * height} />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: "center" },
});
