import { StyleSheet } from "react-native";
import Svg, { Polygon } from "react-native-svg";
import { scale } from "@/theme";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { ornament } from "../../items";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";

const title = ornament(require("../../../../assets/games/coffee-traders/title.png"));

/** How far the panel's lower edge falls towards the left, by its width. */
const slant = 0.16;

/** The game's name on a panel that hangs from the top of the screen into the players line. */
export function TitlePanel() {
  const { look, layout } = useSheet();
  const width = layout.widthFirstColumn;
  // The name stays clear of the device's own signs and of the running game's banner.
  const top = useHeaderEdges().names;
  const right = top + 0.3 * layout.heightPlayerLine;
  const left = right + slant * width;
  const margin = scale(4);
  const heightTitle = (left - top - margin) / (1 + (slant * title.width) / title.height);

  return (
    <>
      <Svg aria-hidden width={width} height={left} style={styles.panel}>
        <Polygon points={`0,0 ${width},0 ${width},${right} 0,${left}`} fill={look.color1} />
      </Svg>
      <ImageCustom
        data={title}
        widthContainer={width - 2 * margin}
        heightContainer={heightTitle}
        otherStyles={[styles.title, { top, left: margin }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // In front of the rows and behind the header, whose own signs stand on it.
  panel: { position: "absolute", top: 0, left: 0, zIndex: 1, pointerEvents: "none" },
  title: { position: "absolute", zIndex: 1 },
});
