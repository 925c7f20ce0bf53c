/*
 * Two sheets share one component and differ only in the picture behind their rows. The picture
 * fills the area at half opacity and is drawn in light mode alone; in dark mode nothing takes its
 * place.
 */
import { Image, type ImageSourcePropType, StyleSheet } from "react-native";
import { u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";

const marsh = require("../../../../assets/games/fields-of-arle/imageScoresLines.jpg");
const harbour = require("../../../../assets/games/fields-of-arle/imageScoresLinesExpansion.jpg");

export const FieldsOfArleSheet = () => <Template childrenScoresLinesBehind={<Landscape picture={marsh} />} />;
export const TeaAndTradeSheet = () => (
  <Template childrenScoresLinesBehind={<Landscape picture={harbour} />} />
);

/** Behind the rows, on the white paper that they have by day. */
function Landscape({ picture }: { picture: ImageSourcePropType }) {
  const { mode } = useSheet();
  // With contain the whole picture stays visible and is not cropped, so part of the area may
  // remain empty.
  return mode === "light" ? (
    <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
  ) : null;
}

const styles = StyleSheet.create({
  picture: { ...u.absoluteFill, width: "100%", height: "100%", opacity: 0.5 },
});
