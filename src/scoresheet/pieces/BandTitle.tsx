import { View } from "react-native";
import { useDimensions } from "@/hooks";
import { u } from "@/theme";
import { ImageCustom } from "../frame/ImageCustom";
import { useSheet } from "../frame/sheet";
import type { ScoreDrawing, ScorePicture } from "../items";

type BandTitleProps = {
  /** A drawing is filled with `colorTitle`. */
  title: ScorePicture | ScoreDrawing;
  /** Kept free below it. */
  paddingBottom?: number;
};

/** The game's name in the band above the players, as large as the band allows. */
export function BandTitle({ title, paddingBottom = 0 }: BandTitleProps) {
  const { look, layout } = useSheet();
  const { widthScreen } = useDimensions();
  return (
    <View style={[u.absoluteFill, u.centerContent, { paddingBottom }]}>
      <ImageCustom
        data={title}
        colorSvg={look.colorTitle}
        widthContainer={widthScreen}
        heightContainer={layout.heightExtraTop - paddingBottom}
      />
    </View>
  );
}
