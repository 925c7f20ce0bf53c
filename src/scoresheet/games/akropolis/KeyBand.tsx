/*
 * Draws a strip of repeating keys as one SVG path, lying or upright, scaled so that its thickness
 * fits a key's height.
 */
import type { ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useSheet } from "../../frame/sheet";

/** One Greek key, lying. */
const key = { width: 143, height: 74 };
/**
 * How long one key is at a given thickness: 37 gives 71.5. A band shifted by a multiple of this
 * keeps its pattern in place.
 */
export const keyLength = (thickness: number) => (thickness * key.width) / key.height;

type KeyBandProps = {
  length: number;
  thickness: number;
  upright?: boolean;
  /** The end at which no key is cut. */
  wholeAt?: "start" | "end";
  style: ViewStyle;
};

/** A band of Greek keys, such as runs along a temple. */
export function KeyBand({ length, thickness, upright, wholeAt = "start", style }: KeyBandProps) {
  const { look } = useSheet();
  // The length in units of the drawing. A length of 300 at thickness 37 gives 600, which takes 5
  // keys of 143.
  const long = (length / thickness) * key.height;
  const count = Math.ceil(long / key.width);
  // Five keys measure 715, so the first starts at -115 and is cut, while the last ends exactly at
  // 600.
  const first = wholeAt === "end" ? long - count * key.width : 0;
  const keys = Array.from({ length: count }, (_, index) => {
    const start = first + index * key.width;
    return upright
      ? `M12 ${start}v122h50v-98h-26v58M12 ${start + 122}v21`
      : `M${start} 62h122v-50h-98v26h58M${start + 122} 62h21`;
  });
  const [width, height] = upright ? [thickness, length] : [length, thickness];
  const viewBox = upright ? `0 0 ${key.height} ${long}` : `0 0 ${long} ${key.height}`;
  return (
    <Svg
      aria-hidden
      width={width}
      height={height}
      viewBox={viewBox}
      style={[{ position: "absolute" }, style]}
    >
      <Path d={keys.join("")} fill="none" stroke={look.color3} strokeWidth={11} />
    </Svg>
  );
}
