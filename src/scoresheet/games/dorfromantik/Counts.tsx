/*
 * Draws two bands of points, one for tasks and one for flags, with a column for each kind of the
 * pad and a total at the end. Both find a cell by adding the kind's position to a start index from
 * the pad, so the order of the kinds must stay the same for the points to stay under their own
 * kind. A flags column has three forms, chosen by the kind: a plain field, a field with a label
 * above it, or hatching without a field.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, u } from "@/theme";
import type { TextKey } from "@/translations";
import { InputPoints } from "../../cells/InputPoints";
import { useSheet } from "../../frame/sheet";
import { type BandProps, Column, margin, Title, Total } from "./Column";
import { Glyph } from "./Glyph";
import { Hatching } from "./Hatching";

/** Points for the tasks that were completed, kind by kind. */
export function Tasks(band: BandProps) {
  const { pad, height, widthKind, fontSizePoints } = band;
  // Serves as the visible title and, joined with the kind's word, as the label of each field,
  // since the columns themselves show no words.
  const title = t(`Games.${pad.section}.TasksLine`);
  return (
    <View style={[c.flexRow, { height }]}>
      <Column>
        <RowTitle {...band} title={title} glyph="task" />
      </Column>
      {pad.kinds.map(({ glyph, word }, index) => (
        <Column key={glyph} width={widthKind}>
          <InputPoints
            playerUuid={band.playerUuid}
            indexLine={pad.cells.tasks + index}
            label={`${title}, ${t(word)}`}
            width={widthKind}
            fontSizeScoreLineMin={fontSizePoints}
          />
        </Column>
      ))}
      <Total {...band} cell={pad.cells.tasksTotal} fontSize={fontSizePoints} />
    </View>
  );
}

/** Points for the flags; of some kinds only the longest territory counts. */
export function Flags(band: BandProps) {
  const { pad, height, widthKind, fontSizePoints } = band;
  const { look } = useSheet();
  const title = t(`Games.${pad.section}.FlagsLine`);
  // Lies under the title and under the columns where every flag counts; columns with a label or
  // with hatching stay without it.
  const ground = { backgroundColor: look.color12 };
  // A kind without flags gets no field, but its position still counts, so the cells of the kinds
  // after it don't shift. In a labelled column the field starts lower and the label takes the top:
  // in a row 50 high, "longest" moves the field's top to 10 under a label of 23, and
  // "longestPlus2" to 13 under one of 26. Any further value besides "every" needs its own entry in
  // the labels below.
  return (
    <View style={[c.flexRow, { height }]}>
      <Column style={ground}>
        <RowTitle {...band} title={title} glyph="flag" />
      </Column>
      {pad.kinds.map(({ glyph, word, flags }, index) => (
        <Column key={glyph} width={widthKind} style={flags === "every" && ground}>
          {flags ? (
            <View style={[u.absoluteFill, { top: flags === "every" ? 0 : labels[flags].shift * height }]}>
              <InputPoints
                playerUuid={band.playerUuid}
                indexLine={pad.cells.flags + index}
                label={`${title}, ${t(word)}`}
                width={widthKind}
                fontSizeScoreLineMin={fontSizePoints}
              />
            </View>
          ) : (
            <Hatching />
          )}
          {flags && flags !== "every" && (
            <Label
              text={[`${pad.section}.Longest`, ...labels[flags].more]
                .map((key) => t(`Games.${key}` as TextKey))
                .join("\n")}
              numberOfLines={labels[flags].numberOfLines}
              width={widthKind}
              height={labels[flags].share * height}
              fontSize={0.22 * height}
            />
          )}
        </Column>
      ))}
      <Total {...band} cell={pad.cells.flagsTotal} fontSize={fontSizePoints} />
    </View>
  );
}

/** What stands above points; in shares of the row's height, its own and how far the points move down for it. */
const labels = {
  longest: { numberOfLines: 2, share: 0.46, shift: 0.2, more: [] },
  longestPlus2: { numberOfLines: 3, share: 0.52, shift: 0.26, more: ["dorfromantikSakura.EqualPlusTwo"] },
};

type LabelProps = { text: string; numberOfLines: number; width: number; height: number; fontSize: number };

/**
 * The text arrives with its line breaks already in it, one translated phrase after the other, so
 * the number of lines has to allow for all of them, wrapped ones included.
 */
function Label({ text, width, height, numberOfLines, fontSize }: LabelProps) {
  const { look } = useSheet();
  return (
    <View style={[styles.label, { height }]}>
      <FittedText
        numberOfLines={numberOfLines}
        width={width - margin}
        height={height}
        style={[
          c.textCenter,
          { color: look.color7, fontFamily: look.font, fontSize, lineHeight: 1.15 * fontSize },
        ]}
      >
        {text}
      </FittedText>
    </View>
  );
}

type RowTitleProps = BandProps & { title: string; glyph: "task" | "flag" };

/**
 * The glyph appears only for pads that have pieces; for the others the title stands alone in its
 * column.
 */
function RowTitle({ pad, title, glyph, height, widthTitle, fontSizeTitles }: RowTitleProps) {
  return (
    <>
      <Title width={widthTitle - 2 * margin} fontSize={fontSizeTitles}>
        {title}
      </Title>
      {pad.hasPieces && <Glyph name={glyph} height={0.36 * height} />}
    </>
  );
}

/**
 * The label is drawn after the field and overlaps it. Without pointerEvents set to none it would
 * catch the taps meant for the field.
 */
const styles = StyleSheet.create({
  label: { position: "absolute", top: 0, justifyContent: "center", pointerEvents: "none" },
});
