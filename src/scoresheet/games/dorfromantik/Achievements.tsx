/*
 * Draws the band of achievements: a title, a row for each achievement of the pad, and the band's
 * total at the right. A row joins up to two stored values, the toggle of its box and the points
 * typed at its end, each with a cell index of its own. The points' cells follow one another from a
 * start given by the pad, so the order of the pad's achievements decides which cell a row writes
 * to.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c } from "@/theme";
import type { TextKey } from "@/translations";
import { InputPoints } from "../../cells/InputPoints";
import { useSheet } from "../../frame/sheet";
import { AchievementBox } from "./AchievementBox";
import { type BandProps, Column, margin, Title, Total } from "./Column";
import { Glyph } from "./Glyph";
import type { Achievement } from "./pads";
import { underline } from "./paths";

/** A row for each: whether the campaign has unlocked it, and its points in this game. */
export function Achievements(band: BandProps) {
  const { pad, height, widthTitle, widthKind, fontSizeTitles } = band;
  // The title column and the columns of the kinds taken together, so that the total lines up with
  // the totals of the other bands.
  const width = widthTitle + pad.kinds.length * widthKind;
  const heightTitle = 2 * fontSizeTitles;
  // What the title leaves is shared out evenly. A band of 200 with a title font of 10 keeps 20 for
  // the title, and nine achievements would get 20 each.
  const heightRow = (height - heightTitle) / pad.achievements.length;
  return (
    <View style={[c.flexRow, { height }]}>
      <Column style={c.itemsStart}>
        <View style={[styles.title, { height: heightTitle }]}>
          <Title width={width - 2 * margin} fontSize={fontSizeTitles} style={styles.fromLeft}>
            {t("Games.dorfromantik.Unlocked")}
          </Title>
        </View>
        {pad.achievements.map((achievement, index) => (
          <Row
            key={achievement.text}
            achievement={achievement}
            index={index}
            pad={pad}
            playerUuid={band.playerUuid}
            cell={pad.cells.achievements + index}
            width={width}
            height={heightRow}
          />
        ))}
      </Column>
      <Total {...band} cell={pad.cells.achievementsTotal} fontSize={band.fontSizePoints} />
    </View>
  );
}

type RowProps = Pick<BandProps, "pad" | "playerUuid" | "height"> & {
  achievement: Achievement;
  index: number;
  /** Of its points. */
  cell: number;
  /**
   * Of the whole row, with its box and its points.
   */
  width: number;
};

function Row({ achievement, index, pad, playerUuid, cell, width, height }: RowProps) {
  const { look } = useSheet();
  // Both are optional. Without a box the row still keeps the empty square, so the texts stay
  // aligned; without a glyph the text is one piece and may take two lines.
  const { glyph, box } = achievement;
  const text = t(`Games.${pad.section}.${achievement.text}` as TextKey);
  const rest = glyph ? t("Games.dorfromantik.Tasks") : "";
  // A picture interrupts the sentence on screen, so the label puts the kind's word in its place.
  // Without a glyph no kind matches and the rest is empty, which leaves the text alone as the
  // label.
  const kind = pad.kinds.find((kind) => kind.glyph === glyph);
  const label = text + (kind ? t(kind.word) : "") + rest;
  // Two lines at 0.42 of the height still fit into a row. The shrinking lets a long text give way
  // instead of pushing the points out of the row.
  const letters = {
    color: look.color7,
    fontFamily: look.font,
    fontSize: 0.42 * height,
    flexShrink: 1,
  };
  // The three parts add up to the row's width: one height for the box, at most the width less 2.2
  // heights for the text, and 1.2 heights for the points. A row of 300 by 20 splits into 20, 256
  // and 24.
  return (
    <View style={[styles.row, { height }]}>
      <View style={{ width: height, height }}>
        {box !== undefined && (
          <AchievementBox playerUuid={playerUuid} cell={box} label={label} size={height} turn={index} />
        )}
      </View>
      <View style={[styles.text, { maxWidth: width - 2.2 * height }]}>
        <FittedText numberOfLines={glyph ? 1 : 2} height={height} style={letters}>
          {text}
        </FittedText>
        {glyph && <Glyph name={glyph} height={0.62 * height} />}
        {glyph && <FittedText style={letters}>{rest}</FittedText>}
      </View>
      <View style={{ width: 1.2 * height, height }}>
        <Svg
          aria-hidden
          width={height}
          height={0.12 * height}
          viewBox="0 0 100 12"
          style={[styles.underline, { bottom: 0.1 * height, left: 0.1 * height }]}
        >
          <Path d={underline} fill={look.color7} fillOpacity={0.5} />
        </Svg>
        <InputPoints
          playerUuid={playerUuid}
          indexLine={cell}
          label={label}
          width={1.2 * height}
          fontSizeScoreLineMin={0.62 * height}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { justifyContent: "center", paddingLeft: margin },
  fromLeft: { textAlign: "left" },
  row: { flexDirection: "row", alignItems: "center" },
  text: { flexDirection: "row", alignItems: "center" },
  underline: { position: "absolute", pointerEvents: "none" },
});
