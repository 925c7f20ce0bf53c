/*
 * Draws one player's total, read from the sheet's cells, as centred text fitted to the column. The
 * size of the letters, their line height and their vertical shift are shares of the height of the
 * last line, so they grow and shrink with it. Where the look sets no colour or font for totals,
 * the mode's text colour and the sheet's general font step in.
 */
import type { StyleProp, TextStyle } from "react-native";
import { formatNumber } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale } from "@/theme";
import { useCell, useSheet } from "./sheet";
import { useReadable } from "./useReadable";

type TextFinalScoreProps = {
  playerUuid: string;
  /** The cell that holds the total. */
  numberOfInputLines: number;
  /** What the letters' share refers to. */
  heightLastLine: number;
  otherStylesText?: StyleProp<TextStyle>;
};

/** A player's total; 0 is not shown. */
export function TextFinalScore(props: TextFinalScoreProps) {
  const { playerUuid, numberOfInputLines, heightLastLine, otherStylesText } = props;
  const { look, layout, mode, players } = useSheet();
  const readable = useReadable();
  const total = useCell(playerUuid, numberOfInputLines);
  // Stays below the hooks, which React needs in the same order at each render; a total that is
  // missing ends here like a 0.
  if (!total) return null;

  // With a line of 40 points and no share from the look, this gives 40 * 0.45 = 18.
  const fontSize = heightLastLine * (look.fontSizeFinalScore?.(players.length) ?? 0.45);
  const column = players.findIndex(({ uuid }) => uuid === playerUuid);
  // Clear of the lines beside it, or of its box.
  const margin = scale(2) + (look.thickness ?? 0) + (look.gapHorizontal ?? 0);
  const lineHeight = look.lineHeightFinalScore?.(players.length);
  return (
    <FittedText
      width={layout.widthColumn - 2 * margin}
      height={heightLastLine}
      style={[
        c.textCenter,
        {
          color: readable(look.textFinalScore ?? colors[mode].text, { zone: "total", column }, fontSize),
          fontFamily: look.fontFinalScore ?? look.font,
          fontSize,
          lineHeight: lineHeight && heightLastLine * lineHeight,
          transform: [{ translateY: heightLastLine * (look.translateYFinalScore ?? 0) }],
        },
        otherStylesText,
      ]}
    >
      {formatNumber(total)}
    </FittedText>
  );
}
