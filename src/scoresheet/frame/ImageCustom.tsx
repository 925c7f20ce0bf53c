import { Image, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { colors } from "@/theme";
import type { ScoreItem } from "../items";
import { useSheet } from "./sheet";

type ImageCustomProps = {
  data?: ScoreItem;
  /** The box that it is fitted into; the first column's width when left out. */
  heightContainer?: number;
  widthContainer?: number;
  translateX?: number;
  otherStyles?: StyleProp<ImageStyle>;
  /** Fills a drawing. */
  colorSvg?: string;
};

/** A picture or a drawing, as large as its box and its share allow. */
export function ImageCustom({ data, translateX = 0, otherStyles, colorSvg, ...box }: ImageCustomProps) {
  const { layout, mode } = useSheet();
  if (!data || data.type === "text") return null;
  const size = fitted(data, box.widthContainer ?? layout.widthFirstColumn, box.heightContainer);
  const place = translateX ? { ...size, transform: [{ translateX }] } : size;

  if (data.type === "raster") {
    return <Image aria-hidden source={data.src} resizeMode="contain" style={[place, otherStyles]} />;
  }
  return (
    <Svg
      aria-hidden
      {...size}
      viewBox={`0 0 ${data.width} ${data.height}`}
      style={[styles.drawing, place, otherStyles as StyleProp<ViewStyle>]}
    >
      <Path d={data.path} fill={colorSvg ?? colors[mode].text} />
    </Svg>
  );
}

// Browsers would paint it under the grounds that lie before it.
const styles = StyleSheet.create({ drawing: { position: "relative" } });

type Proportions = { width: number; height: number; coeff?: number };

export function fitted({ width, height, coeff = 1 }: Proportions, widthBox: number, heightBox = Infinity) {
  const scale = coeff * Math.min(widthBox / width, heightBox / height);
  return { width: width * scale, height: height * scale };
}
