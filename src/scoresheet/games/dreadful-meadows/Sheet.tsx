/*
 * Draws what is particular to this sheet around the common Template: an ornament above the names,
 * a hint with a second ornament below the scores, frames behind the names and a picture in front
 * of each row's text. The parts take no props for this; they read look, layout and mode from
 * useSheet and the screen's width from useDimensions. The style module supplies the colours and
 * the width of the picture column, which it also keeps free of text.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { fitted, ImageCustom } from "../../frame/ImageCustom";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing, ornament } from "../../items";
import { PlayersFrame } from "../../pieces/PlayersFrame";
import { ornamentDownPath, ornamentUpPath } from "./paths";
import { widthIcons } from "./style";

const ornamentUp = drawing(ornamentUpPath, 369, 28);
const ornamentDown = drawing(ornamentDownPath, 369, 24);

/**
 * The position in this list is the row's index, so the order has to follow the items of the game:
 * the first picture belongs to CompletedConcoctions, the seventh to RemainingCandy.
 */
const pictures = [
  require("../../../../assets/games/dreadful-meadows/item-0.png"),
  require("../../../../assets/games/dreadful-meadows/item-1.png"),
  require("../../../../assets/games/dreadful-meadows/item-2.png"),
  require("../../../../assets/games/dreadful-meadows/item-3.png"),
  require("../../../../assets/games/dreadful-meadows/item-4.png"),
  require("../../../../assets/games/dreadful-meadows/item-5.png"),
  require("../../../../assets/games/dreadful-meadows/item-6.png"),
].map((src) => ornament(src, 0.75));

export function DreadfulMeadowsSheet() {
  const { look } = useSheet();
  return (
    <Template
      childrenExtraTop={<Top />}
      childrenExtraBottom={<Footer />}
      childrenPlayersLineBehind={<PlayersFrame fill={() => look.color1} />}
      childrenScoresLinesAhead={<RowPictures />}
    />
  );
}

/** The ornament stands on the names' colour; above it the meadows show. */
function Top() {
  const { look, layout, mode } = useSheet();
  const { widthScreen } = useDimensions();
  // The coloured band fills the lower five eighths, 50 of 80 units. The shadow starts at the same
  // height and so falls on the open part above the band.
  const height = (5 / 8) * layout.heightExtraTop;
  return (
    <>
      <EdgeShadow opacity={mode === "light" ? 0.15 : 0.3} from="bottom" style={{ bottom: height }} />
      <View
        style={[styles.ornament, { height, bottom: 0, backgroundColor: look.backgroundColor?.playersLine }]}
      >
        <ImageCustom
          data={ornamentUp}
          widthContainer={widthScreen}
          heightContainer={height}
          colorSvg={look.borderColor}
        />
      </View>
    </>
  );
}

function Footer() {
  const { look, layout, mode } = useSheet();
  const { widthScreen } = useDimensions();
  // The cap of 85 units keeps the footer compact where the extra space is taller, and a smaller
  // space shrinks it instead of letting it overflow.
  const height = Math.min(scale(85), layout.heightExtraBottom);
  // Measured with the same width and height that the ImageCustom below receives, so that the text
  // gets exactly what the drawing leaves over. Change both together, or text and ornament overlap
  // or drift apart.
  const ornament = fitted(ornamentDown, widthScreen, height / 2);
  return (
    <>
      <View style={{ height, backgroundColor: look.backgroundColor?.playersLine }}>
        <View style={[u.centerContent, c.flex1]}>
          <FittedText
            numberOfLines={2}
            width={widthScreen - 2 * scale(10)}
            height={height - ornament.height}
            style={[
              c.textCenter,
              {
                color: look.textItems ?? colors[mode].text,
                fontFamily: look.font,
                fontSize: scale(12.5),
              },
            ]}
          >
            {t("Games.dreadfulMeadows.SeeTheRulebookExamplesForFurtherClarification")}
          </FittedText>
        </View>
        <ImageCustom
          data={ornamentDown}
          widthContainer={widthScreen}
          heightContainer={height / 2}
          colorSvg={look.borderColor}
          otherStyles={styles.centered}
        />
      </View>
      <EdgeShadow opacity={mode === "light" ? 0.4 : 0.3} from="top" style={{ top: height }} />
    </>
  );
}

/** Left of the rows' texts. */
function RowPictures() {
  const sheet = useSheet();
  // Top and height come from the sheet's own rows, which keeps the pictures aligned when row
  // heights change.
  return rowsOf(sheet).map(({ row, top, height }) => (
    <View key={row} style={[styles.picture, u.centerContent, { top, height }]}>
      <ImageCustom data={pictures[row]} widthContainer={widthIcons} heightContainer={height} />
    </View>
  ));
}

/**
 * The pictures lie ahead of the score lines, so without pointerEvents "none" they would catch
 * touches meant for the rows beneath.
 */
const styles = StyleSheet.create({
  ornament: { position: "absolute", width: "100%", ...u.centerContent },
  centered: { alignSelf: "center" },
  picture: { position: "absolute", left: 0, width: widthIcons, pointerEvents: "none" },
});
