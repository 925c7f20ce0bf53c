/*
 * Wraps the common template and puts one picture behind the score lines. The picture follows the
 * current mode and covers the whole area behind the points.
 */
import { Image, StyleSheet } from "react-native";
import { u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { BehindPoints } from "../../pieces/BehindPoints";

/**
 * The keys must match the values of the sheet's mode, which picks the picture directly.
 */
const pictures = {
  light: require("../../../../assets/games/red-rising/rowsLight.jpg"),
  dark: require("../../../../assets/games/red-rising/rowsDark.jpg"),
};

export const RedRisingSheet = () => <Template childrenScoresLinesBehind={<Hexagons />} />;

/** Seen through the tints of the rows. */
function Hexagons() {
  const { mode } = useSheet();
  return (
    <BehindPoints>
      <Image aria-hidden source={pictures[mode]} resizeMode="cover" style={[u.absoluteFill, styles.whole]} />
    </BehindPoints>
  );
}

const styles = StyleSheet.create({ whole: { width: "100%", height: "100%" } });
