/*
 * Draws the top band of the page: a crown with a number typed into it and the refresh button
 * above, then a glyph for each kind, then the heading of the totals. The column widths come from
 * the page, which gives the same ones to the bands below, so glyphs and fields line up.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { c, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { RefreshButton } from "../../frame/header/RefreshButton";
import { useSheet } from "../../frame/sheet";
import { type BandProps, Column, margin, Title } from "./Column";
import { Glyph } from "./Glyph";

/** Which game of the campaign it is, in the crown, then what the columns below stand for. */
export function Kinds({ pad, playerUuid, height, widthTitle, widthKind, widthTotal }: BandProps) {
  const { look } = useSheet();
  // A third of the band, roughly, but no less than scale(19), so the button stays large enough to
  // press on a low page.
  const heightButton = Math.max(0.32 * height, scale(19));
  return (
    <View style={[c.flexRow, { height, backgroundColor: look.backgroundColor?.header }]}>
      <Column>
        <View style={[styles.crown, { top: 0.26 * height, bottom: 0.06 * height }]}>
          <Glyph name="crown" width={widthTitle - 2 * margin} height={0.68 * height} />
        </View>
        <View style={[styles.crown, { top: 0.32 * height, bottom: 0 }]}>
          <InputPoints
            playerUuid={playerUuid}
            indexLine={pad.cells.campaign}
            label={t("Rows.CampaignGame")}
            fontSizeScoreLineMin={0.33 * height}
            forcedColor={look.color9}
          />
        </View>
        <RefreshButton top={0} heightContainer={heightButton} widthContainer={widthTitle} />
      </Column>
      {pad.kinds.map(({ glyph }) => (
        <Column key={glyph} width={widthKind}>
          <Glyph name={glyph} width={widthKind - 2 * margin} height={height - 2 * margin} />
        </Column>
      ))}
      <Column width={widthTotal}>
        <Title width={widthTotal - 2 * margin} fontSize={0.6 * height}>
          {t("Games.dorfromantik.Totals")}
        </Title>
      </Column>
    </View>
  );
}

/**
 * Taken out of the flow so that crown and number can overlap. The crown's offsets of 0.26 and 0.06
 * leave just the 0.68 of the band that its glyph takes; the number comes later and so lies on top.
 */
const styles = StyleSheet.create({ crown: { position: "absolute", width: "100%", ...u.centerContent } });
