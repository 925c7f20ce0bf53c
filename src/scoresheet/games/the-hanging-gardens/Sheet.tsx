/*
 * Places plants and a frieze in the slots of Template: sprigs at the names, the rows and the
 * totals, and long vines ahead of the whole template. The plants come from vines.tsx, while the
 * frieze is drawn here.
 */
import { Image, StyleSheet, View } from "react-native";
import { u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { HangingSprigs, LongVines, NamesSprigs, RisingSprigs } from "./vines";

/** Plants grow along the lines of the sheet. */
export const TheHangingGardensSheet = () => (
  <Template
    childrenPlayersLineAhead={
      <>
        <NamesSprigs />
        <Frieze />
      </>
    }
    childrenScoresLinesAhead={<HangingSprigs />}
    childrenLastLineAhead={<RisingSprigs />}
    childrenTemplateAhead={<LongVines />}
  />
);

/** The band of rosettes under the names. */
function Frieze() {
  // The band takes a fifth of the players' line, 12 on a line of 60. The image covers the colour,
  // and the two rules come after it so that they are painted on top.
  const { look, layout } = useSheet();
  return (
    <View style={[styles.frieze, { height: 0.2 * layout.heightPlayerLine, backgroundColor: look.color1 }]}>
      <Image
        aria-hidden
        source={require("../../../../assets/games/the-hanging-gardens/ornament.png")}
        resizeMode="cover"
        style={u.absoluteFill}
      />
      <BorderView horizontal size="screen" position="top" />
      <BorderView horizontal size="screen" position="bottom" />
    </View>
  );
}

const styles = StyleSheet.create({
  frieze: { position: "absolute", bottom: 0, width: "100%", zIndex: 20, pointerEvents: "none" },
});
