import { StyleSheet, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useStoreUI } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { backgrounds, colors } from "@/theme";

/** The ground colour with the player's pattern over it, drawn over the whole screen. */
export function SvgBackground() {
  const mode = useMode();
  const { heightScreen } = useDimensions();
  const label = useStoreUI((state) => state.backgroundLabel);
  const intensity = useStoreUI((state) => state.backgroundIntensity);
  const { heightViewBox, path } = backgrounds.find(({ slug }) => slug === label) ?? backgrounds[0]!;
  const { background, backgroundDrawing } = colors[mode];

  return (
    <Svg
      aria-hidden
      width="100%"
      height={heightScreen}
      viewBox={`0 0 100 ${heightViewBox}`}
      preserveAspectRatio="xMidYMid slice"
      style={[styles.background, { backgroundColor: background }]}
    >
      <Path d={path} fill={backgroundDrawing[intensity]} />
    </Svg>
  );
}

/** Browsers keep the painted pattern apart, so that nothing drawn before it paints it again. */
const ownLayer = { willChange: "transform" } as ViewStyle;

const styles = StyleSheet.create({ background: { position: "absolute", top: 0, left: 0, ...ownLayer } });
