/*
 * Draws the sheet from the common Template with a picture in the bands above and below it and a
 * heavy line under the names. Colours and line weights depend on the mode: the pictures appear
 * only in light mode, and dark mode keeps a simple line at the same edge.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { colors, scale } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";

const mountains = require("../../../../assets/games/kanagawa/backgroundExtraTop.jpg");
const sea = require("../../../../assets/games/kanagawa/backgroundExtraBottom.jpg");

export const KanagawaSheet = () => (
  <Template
    childrenExtraTop={<Band edge="bottom" picture={mountains} />}
    childrenPlayersLineAhead={<LineBelowNames />}
    childrenExtraBottom={<Band edge="top" picture={sea} />}
  />
);

type BandProps = {
  /** Where the sheet begins. */
  edge: "top" | "bottom";
  picture: ImageSourcePropType;
};

/** A picture as on a scroll, mounted with a dark strip; by night only the strip's line. */
function Band({ edge, picture }: BandProps) {
  const { mode } = useSheet();
  // Called before the early return below, because React needs the same hooks in the same order at
  // each render, also when the mode changes.
  const { band } = useHeaderEdges();
  if (mode === "dark") return <BorderView horizontal size="screen" position={edge} />;
  // Up to the upper edge of the screen.
  const top = edge === "bottom" ? -band : 0;
  // The style pins the bottom to 0, so a negative top stretches the picture upwards: with a band
  // of 60 over a strip 40 high, it becomes 100 high.
  return (
    <View style={[styles.band, { top }]}>
      <Image aria-hidden source={picture} resizeMode="cover" style={styles.picture} />
      <View style={[styles.strip, { [edge]: 0 }]} />
    </View>
  );
}

/** The heaviest of all lines. */
function LineBelowNames() {
  const { look, mode } = useSheet();
  const backgroundColor = look.borderColor ?? colors[mode].borderScoreSheet;
  // One step above thicknessLarge in the style, which is scale(3) in light and scale(2) in dark
  // mode.
  const height = mode === "light" ? scale(4) : scale(3);
  return <View style={[styles.heavyLine, { height, backgroundColor }]} />;
}

const styles = StyleSheet.create({
  band: { position: "absolute", left: 0, right: 0, bottom: 0, overflow: "hidden", pointerEvents: "none" },
  picture: { width: "100%", height: "100%" },
  heavyLine: { position: "absolute", bottom: 0, width: "100%", pointerEvents: "none" },
  strip: { position: "absolute", width: "100%", height: scale(10), backgroundColor: "#0f2b3dcc" },
});
