/*
 * Adds two decorations to the common template: birds and clouds over the first cell of the header,
 * and a bank of clouds behind the totals. Both are placed absolutely and let touches through, so
 * they neither shift the layout nor block the cells.
 */
import { StyleSheet, View } from "react-native";
import { scale } from "@/theme";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing, ornament } from "../../items";
import { cloudsPath } from "./paths";

export const SeaOfCloudsSheet = () => (
  <Template childrenPlayersLineAhead={<Sky />} childrenLastLineBehind={<CloudBank />} />
);

const birds = ornament(require("../../../../assets/games/sea-of-clouds/birds.png"));
const clouds = ornament(require("../../../../assets/games/sea-of-clouds/clouds.png"));

/** Around the flag of the first cell. */
function Sky() {
  // The box is as wide as the first column, so the percentages in the styles refer to that cell
  // and not to the whole header.
  const { layout } = useSheet();
  return (
    <View style={[styles.sky, { width: layout.widthFirstColumn }]}>
      <ImageCustom data={birds} widthContainer={scale(15)} otherStyles={styles.birds} />
      <ImageCustom data={clouds} widthContainer={scale(15)} otherStyles={styles.clouds} />
    </View>
  );
}

const cloudBank = drawing(cloudsPath, 100, 39);

/** Low enough for the digits over it. */
function CloudBank() {
  // An infinite width leaves the height as the only limit: with totals 100 high, the clouds may
  // take 20. The look's first colour tints them.
  const { look, layout } = useSheet();
  return (
    <View style={styles.corner}>
      <ImageCustom
        data={cloudBank}
        widthContainer={Number.POSITIVE_INFINITY}
        heightContainer={0.2 * layout.heightLastLine}
        colorSvg={look.color1}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { position: "absolute", left: 0, top: 0, bottom: 0, pointerEvents: "none" },
  birds: { position: "absolute", top: "31%", left: "2%" },
  clouds: { position: "absolute", top: "5%", right: "3%" },
  corner: { position: "absolute", right: scale(4), bottom: scale(4), pointerEvents: "none" },
});
