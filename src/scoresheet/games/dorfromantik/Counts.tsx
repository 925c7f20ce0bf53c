import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { c, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { useSheet } from "../../frame/sheet";
import { type BandProps, Column, margin, Title, Total } from "./Column";
import { Glyph } from "./Glyph";
import { Hatching } from "./Hatching";

/** Points for the tasks that were completed, kind by kind. */
export function Tasks(band: BandProps) {
  const { pad, height, widthKind, fontSizePoints } = band;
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
  const ground = { backgroundColor: look.color12 };
  return (
    <View style={[c.flexRow, { height }]}>
      <Column style={ground}>
        <RowTitle {...band} title={title} glyph="flag" />
      </Column>
      {pad.kinds.map(({ glyph, word, flags }, index) => (
        <Column key={glyph} width={widthKind} style={flags === "every" && ground}>
          {flags ? (
            <View style={[u.absoluteFill, { top: shares[flags] * height }]}>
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
            <View style={styles.label}>
              <Title width={widthKind - 1.3 * margin} fontSize={0.22 * height}>
                {t(`Games.${pad.section}.Longest`)}
              </Title>
              {flags === "longestPlus2" && (
                <Title width={widthKind - 2 * margin} fontSize={0.16 * height} style={styles.close}>
                  {t("Games.dorfromantikSakura.EqualPlusTwo")}
                </Title>
              )}
            </View>
          )}
        </Column>
      ))}
      <Total {...band} cell={pad.cells.flagsTotal} fontSize={fontSizePoints} />
    </View>
  );
}

/** How far points move down to make room for what stands above them. */
const shares = { every: 0, longest: 0.12, longestPlus2: 0.18 };

type RowTitleProps = BandProps & { title: string; glyph: "task" | "flag" };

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

const styles = StyleSheet.create({
  label: { position: "absolute", top: 0, alignItems: "center", pointerEvents: "none" },
  close: { marginTop: -margin / 2 },
});
