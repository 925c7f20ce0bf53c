/*
 * Fills the slots of the common Template with a written name and with ornaments on the column
 * lines. The same Ornaments component serves the players' line, the score rows and the last line:
 * without tops it draws one set at the upper edge, and RowOrnaments passes it the top of each row.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, u } from "@/theme";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornamentPath } from "./paths";

export const ObsessionSheet = () => (
  <Template
    childrenFirstCell={<Name />}
    childrenPlayersLineAhead={<Ornaments />}
    childrenScoresLinesAhead={<RowOrnaments />}
    childrenLastLineAhead={<Ornaments />}
  />
);

/** The game's name, written over the first cell and the edge above it. */
function Name() {
  // The box starts half a screen padding above the cell and is higher by the same amount, so its
  // lower edge still meets the cell's. The letters follow that height, and FittedText holds them
  // within 92% of the column.
  const { look, layout, mode } = useSheet();
  const { paddingScreenContainer } = useDimensions();
  const edge = paddingScreenContainer / 2;
  const height = layout.heightPlayerLine + edge;
  return (
    <View style={[styles.name, { top: -edge, height }]}>
      <FittedText
        width={0.92 * layout.widthFirstColumn}
        style={[
          c.textCenter,
          { color: look.logo ?? colors[mode].text, fontFamily: look.fontLogo, fontSize: 0.8 * height },
        ]}
      >
        {t("Games.obsession.Obsession")}
      </FittedText>
    </View>
  );
}

const RowOrnaments = () => <Ornaments tops={rowsOf(useSheet()).map(({ top }) => top)} />;

/** They hang on the line before each player, from the upper edge of every cell. */
function Ornaments({ tops = [0] }: { tops?: number[] }) {
  const { look, layout, mode, players } = useSheet();
  const { widthFirstColumn, widthColumn, heightPlayerLine } = layout;
  const size = (0.5 * heightPlayerLine) / 127;
  const left = widthFirstColumn + ((look.thickness ?? 0) - 31 * size) / 2;
  return (
    <Svg aria-hidden width="100%" height="100%" style={styles.ornaments}>
      {tops.flatMap((top) =>
        players.map(({ uuid }, column) => (
          <Path
            key={`${uuid} ${top}`}
            d={ornamentPath}
            fill={look.borderColor ?? colors[mode].borderScoreSheet}
            transform={`translate(${left + column * widthColumn} ${top}) scale(${size})`}
          />
        )),
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({
  name: { position: "absolute", width: "100%", ...u.centerContent },
  ornaments: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
});
