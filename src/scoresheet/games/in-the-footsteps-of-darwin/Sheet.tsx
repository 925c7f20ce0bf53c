/*
 * Draws the sheet from the common Template and decorates the bands above and below it with a rule
 * and a row of leaves. The same component serves both bands: edge tells it which side of its band
 * touches the sheet.
 */
import { useId } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Defs, Path, Pattern, Rect } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { colors, scale } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { leavesPath } from "./paths";

export const DarwinSheet = () => (
  <Template childrenExtraTop={<Leaves edge="bottom" />} childrenExtraBottom={<Leaves edge="top" />} />
);

/** A rule along the edge of a band where the sheet begins, and leaves on its far side. */
function Leaves({ edge }: { edge: "top" | "bottom" }) {
  // Both bands draw a pattern, so each needs its own id; with a shared one, url(#id) could pick
  // the other's pattern.
  const id = useId();
  const { look, mode } = useSheet();
  const { widthScreen } = useDimensions();
  // The defaults step in only where the look leaves a value undefined.
  const { thickness = 0, borderColor = colors[mode].borderScoreSheet } = look;
  // Wide screens get more leaves, not higher ones: the bands keep their height.
  const height = Math.min(0.025 * widthScreen, scale(10));
  // Keeps the 200 by 49 shape of the drawing. If scale(10) is 10, a screen 390 wide gives leaves
  // 9.75 high and about 39.8 wide, while one 800 wide stops at 10 and 40.8.
  const width = (200 / 49) * height;
  return (
    <View style={[styles.band, { [edge]: 0 }]}>
      <Svg aria-hidden width="100%" height={height} style={[styles.leaves, { [edge]: thickness + scale(1) }]}>
        <Defs>
          <Pattern id={id} width={width} height={height} patternUnits="userSpaceOnUse" viewBox="0 0 200 49">
            <Path d={leavesPath} fill={borderColor} />
          </Pattern>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      <BorderView horizontal size="screen" position={edge} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
  leaves: { position: "absolute" },
});
