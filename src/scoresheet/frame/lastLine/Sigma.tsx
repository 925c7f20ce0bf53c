/*
 * Draws the cell at the left of the last line: a coloured ground, then `behind`, the sign and
 * `ahead`, each painted over the one before. It is as wide as the first column, so that the totals
 * after it stand under their players' cells.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { u } from "@/theme";
import type { ScoreText } from "../../items";
import { Sign } from "../Sign";
import { useSheet } from "../sheet";

/**
 * Stands in for the sign on a template whose game brings none; without a template the sign stays
 * undefined.
 */
const total: ScoreText = { type: "text", key: "Games.generic.Total" };

/** The sign before the totals. */
export function Sigma({ behind, ahead }: { behind?: ReactNode; ahead?: ReactNode }) {
  const { game, template, look, layout } = useSheet();
  const { heightLastLine, heightLineBase, widthFirstColumn } = layout;
  // The ground starts `gapHorizontal` below the top and still reaches the bottom: with a height of
  // 50 and a gap of 4 it is 46 high. Its lower corner is square where the look colours the extra
  // space beneath.
  const { backgroundColor, borderRadius, gapHorizontal = 0 } = look;

  return (
    <View
      style={[
        u.centerContent,
        { height: heightLastLine, width: widthFirstColumn },
        look.sigmaStyles?.(heightLastLine, heightLineBase),
      ]}
    >
      <View
        style={[
          u.absoluteFill,
          {
            left: 0,
            top: gapHorizontal,
            height: heightLastLine - gapHorizontal,
            backgroundColor: backgroundColor?.lastLineFirst,
            borderTopRightRadius: borderRadius,
            borderBottomRightRadius: backgroundColor?.extraScrollBottomFirst ? 0 : borderRadius,
          },
        ]}
      />
      {behind}
      <Sign
        sign={game.total ?? (template ? total : undefined)}
        zone="sigma"
        height={heightLastLine}
        color={look.sigma}
        fontSize={heightLastLine * (look.fontSizeSigma ?? 0.45)}
        fontFamily={look.fontSigma ?? look.font}
        textStyle={look.sigmaTextStyle?.(heightLineBase)}
        pictureStyle={look.sigmaImageStyles}
      />
      {ahead}
    </View>
  );
}
