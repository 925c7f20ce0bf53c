import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { fitted, ImageCustom } from "../frame/ImageCustom";
import type { ScoreDrawing, ScorePicture } from "../items";

type FriezeProps = {
  ornament: ScorePicture | ScoreDrawing;
  /** It gets no higher: on a wide screen it is drawn several times side by side. */
  height: number;
  /** Fills a drawing. */
  color?: string;
};

/** An ornament from one side of the screen to the other. */
export function Frieze({ ornament, height, color }: FriezeProps) {
  const { widthScreen } = useDimensions();
  const count = Math.max(1, Math.ceil(fitted(ornament, widthScreen).height / height - 0.1));
  const width = widthScreen / count;
  // On a whole pixel, or browsers would draw it lower and so leave gaps beside it.
  const otherStyles = { height: Math.ceil(fitted(ornament, width).height) };
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, place) => place).map((place) => (
        <ImageCustom
          key={place}
          data={ornament}
          widthContainer={width}
          colorSvg={color}
          otherStyles={otherStyles}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
