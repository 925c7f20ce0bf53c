/*
 * Draws the cell that opens the totals' line: a ground, the slot behind, the sign as a word or a
 * picture, and the slot ahead, painted in that order. Height and width come from the layout, so
 * the cell keeps its place in the row even when there is no sign to show.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { u } from "@/theme";
import { totals } from "../games/signs";
import { ImageCustom } from "./ImageCustom";
import { SignText } from "./SignText";
import { useSheet } from "./sheet";

/** The sign before the totals. */
export function Sigma({ behind, ahead }: { behind?: ReactNode; ahead?: ReactNode }) {
  const { slug, template, look, layout } = useSheet();
  const { heightLastLine, heightLineBase, widthFirstColumn } = layout;
  // The gap insets the ground from the top only: in a line of 50 with a gap of 4 it begins at 4
  // and is 46 high.
  const { backgroundColor, borderRadius, gapHorizontal = 0 } = look;
  // The game's own sign comes first, then the generic word for a template game. With neither,
  // ImageCustom gets undefined and draws nothing.
  const sign =
    totals[slug] ?? (template ? ({ type: "text", key: "Games.generic.Total" } as const) : undefined);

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
      {sign?.type === "text" ? (
        <SignText
          text={sign}
          zone="sigma"
          height={heightLastLine}
          fontSize={heightLastLine * (look.fontSizeSigma ?? 0.45)}
          fontFamily={look.fontSigma ?? look.font}
          color={look.sigma}
          style={look.sigmaTextStyle?.(heightLineBase)}
        />
      ) : (
        <ImageCustom
          data={sign}
          heightContainer={heightLastLine}
          translateX={widthFirstColumn * (look.itemsTranslateX ?? 0)}
          colorSvg={look.sigma}
          otherStyles={look.sigmaImageStyles}
        />
      )}
      {ahead}
    </View>
  );
}
