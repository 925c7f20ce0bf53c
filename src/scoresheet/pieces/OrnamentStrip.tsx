import { Image, StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { BorderView } from "../frame/bars";
import { EdgeShadow } from "../frame/EdgeShadow";
import { useSheet } from "../frame/sheet";
import type { ScorePicture } from "../items";

type OrnamentStripProps = {
  picture: ScorePicture;
  /** The edge of the band that it lies on, where the sheet begins or ends. */
  edge: "top" | "bottom";
};

/** A picture across the whole screen, with a shadow on the band beyond it. In dark mode a line takes its place. */
export function OrnamentStrip({ picture, edge }: OrnamentStripProps) {
  const { mode } = useSheet();
  const { widthScreen } = useDimensions();
  if (mode === "dark") return <BorderView horizontal size="screen" position={edge} />;

  const height = (widthScreen * picture.height) / picture.width;
  return (
    <View style={[styles.strip, { [edge]: 0, height }]}>
      <EdgeShadow opacity={0.3} from={edge} style={{ [edge]: "100%" }} />
      <Image aria-hidden source={picture.src} resizeMode="stretch" style={{ width: widthScreen, height }} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: "absolute", width: "100%", pointerEvents: "none" },
});
