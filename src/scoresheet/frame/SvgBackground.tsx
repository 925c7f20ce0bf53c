import { StyleSheet, type ViewStyle } from "react-native";
import Svg, { G, Path } from "react-native-svg";
import { useStoreUI } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { backgrounds, colors } from "@/theme";

/**
 * The ground colour with the player's pattern over it, drawn once over the whole screen. A copy that is
 * moved down by `translateY` shows the piece of the pattern that lies at its place on the screen.
 */
export function SvgBackground({ translateY = 0 }: { translateY?: number }) {
  const mode = useMode();
  const { widthScreen, heightScreen } = useDimensions();
  const label = useStoreUI((state) => state.backgroundLabel);
  const intensity = useStoreUI((state) => state.backgroundIntensity);
  const { heightViewBox, path } = backgrounds.find(({ slug }) => slug === label) ?? backgrounds[0]!;
  const { background, backgroundDrawing } = colors[mode];
  // The pattern covers the screen, so that the side that needs more of it sets the size.
  const pointsPerUnit = Math.max(widthScreen / 100, heightScreen / heightViewBox);

  return (
    <Svg
      aria-hidden
      width="100%"
      height={heightScreen}
      viewBox={`0 0 100 ${heightViewBox}`}
      preserveAspectRatio="xMidYMid slice"
      style={[styles.background, { backgroundColor: background, transform: [{ translateY }] }]}
    >
      <G transform={`translate(0 ${-translateY / pointsPerUnit})`}>
        <Path d={path} fill={backgroundDrawing[intensity]} />
      </G>
    </Svg>
  );
}

/** Browsers keep the painted pattern apart, so that nothing drawn before it paints it again. */
const ownLayer = { willChange: "transform" } as ViewStyle;

const styles = StyleSheet.create({ background: { position: "absolute", top: 0, left: 0, ...ownLayer } });
