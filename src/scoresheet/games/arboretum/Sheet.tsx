/*
 * Adds decoration to the shared template: an ornament above the names, a title over them, short
 * beaded lines between the players and a tree drawing in each row. The pieces take their positions
 * from the sheet's layout, and the style keeps space free for them. Title and names share one
 * line, the title in its upper half. Tree drawings are looked up by row index, so `trees` has to
 * follow the order of the items.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { useReadable } from "../../frame/useReadable";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { widthIcons } from "./style";
import { ornament, trees } from "./trees";

/**
 * The two sets of beads point towards the scores: one rises from the bottom of the players line,
 * the other hangs from the top of the last line.
 */
export const ArboretumSheet = () => (
  <Template
    childrenExtraTop={<Ornament />}
    childrenPlayersLineBehind={<Title />}
    childrenPlayersLineAhead={<Beads edge="bottom" length={0.42} />}
    childrenScoresLinesAhead={<TreeIcons />}
    childrenLastLineAhead={<Beads edge="top" length={0.4} />}
  />
);

function Ornament() {
  // The padding pushes the centred drawing down by half its amount, about 0.055 of the band's
  // height.
  const { mode, layout } = useSheet();
  const { widthScreen } = useDimensions();
  return (
    <View style={[u.absoluteFill, u.centerContent, { paddingTop: 0.11 * layout.heightExtraTop }]}>
      <ImageCustom
        data={ornament}
        colorSvg={colors[mode].textWhite}
        widthContainer={widthScreen}
        heightContainer={layout.heightExtraTop}
      />
    </View>
  );
}

/** Over the names, which leave the upper half of their line. */
function Title() {
  const { look, mode, layout } = useSheet();
  // The title is centred on the whole screen, so the width of the first column is taken off on
  // both sides to keep it clear of that column.
  const { widthScreen } = useDimensions();
  // The box takes half of this height, and the style moves the names down by about a quarter of it
  // to clear the space.
  const height = layout.heightPlayerLine;
  return (
    <View style={[styles.title, u.centerContent, { height: height / 2 }]}>
      <FittedText
        width={widthScreen - 2 * layout.widthFirstColumn - scale(16)}
        style={[
          c.fontLobsterTwoBold,
          c.textCenter,
          { fontSize: 0.2 * height, color: look.textPlayersNames ?? colors[mode].text },
        ]}
      >
        {t("Games.arboretum.SCOREPAD")}
      </FittedText>
      <BorderView horizontal thin size="screen" position="bottom" />
    </View>
  );
}

type BeadsProps = {
  /** Of the line, from which they reach into it. */
  edge: "top" | "bottom";
  /** In heights of the players line. */
  length: number;
};

/** Between the players stand short lines with a bead at their end. */
function Beads({ edge, length }: BeadsProps) {
  // The bead's size and the line's length are both shares of the players line, even for the beads
  // in the last line, so the two sets match in scale.
  const { look, mode, layout } = useSheet();
  const { heightPlayerLine, widthColumn } = layout;
  const { thickness = 0 } = look;
  const size = 0.05 * heightPlayerLine;
  // `edge` serves as the style key, so the line is fixed to the side from which it grows.
  const stub = { size: length * heightPlayerLine, [edge]: 0 };
  const bead = {
    [edge]: (length - 0.035) * heightPlayerLine,
    left: widthColumn + (thickness - size) / 2,
    width: size,
    height: size,
    backgroundColor: look.textPlayersNames ?? colors[mode].text,
  };
  return (
    <PlayerColumns>
      {() => (
        <>
          <BorderView vertical {...stub} />
          <View style={[styles.bead, bead]} />
        </>
      )}
    </PlayerColumns>
  );
}

function TreeIcons() {
  const sheet = useSheet();
  // The hook runs once per render, outside the loop; the function it returns can then be called
  // for each row.
  const readable = useReadable();
  // Deep colours would be lost at night.
  const colorOf = (row: number) => {
    // Relies on an entry in `trees` for each row; a row without one would throw here.
    const color = trees[row]!.color;
    return sheet.mode === "dark" ? readable(color, { zone: "item", row }, widthIcons) : color;
  };
  // The drawings end 2.5 before the edge of the first column. They lie in the right padding that
  // the style gives the names, which has the same `widthIcons`.
  const { widthFirstColumn } = sheet.layout;
  return rowsOf(sheet).map(({ row, top, height }) => (
    <View
      key={row}
      style={[styles.icon, u.centerContent, { left: widthFirstColumn - widthIcons - 2.5, top, height }]}
    >
      <ImageCustom
        data={trees[row]?.drawing}
        colorSvg={colorOf(row)}
        widthContainer={widthIcons}
        heightContainer={height}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  title: { position: "absolute", top: 0, width: "100%" },
  bead: { position: "absolute", borderRadius: 50, zIndex: 10 },
  icon: { position: "absolute", width: widthIcons, pointerEvents: "none" },
});
