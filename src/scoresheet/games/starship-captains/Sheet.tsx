import { StyleSheet, View } from "react-native";
import { scale, u } from "@/theme";
import { ImageCustom } from "../../frame/ImageCustom";
import { Item } from "../../frame/rows/Item";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament, type ScorePicture } from "../../items";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";

type Badge = {
  picture: ScorePicture;
  /** Kept free above the next row's line, in thicknesses of that line, which lies on the rows' edge or over it. */
  gap: number;
};

/** The last rows say in their corner how each piece counts. */
const badges: Record<number, Badge> = {
  3: {
    picture: ornament(require("../../../../assets/games/starship-captains/item-3a.png"), 0.65),
    gap: 2,
  },
  4: {
    picture: ornament(require("../../../../assets/games/starship-captains/item-4a.png"), 0.65),
    gap: 2.7,
  },
  5: {
    picture: ornament(require("../../../../assets/games/starship-captains/item-5a.png"), 0.65),
    gap: 2.35,
  },
};

export const StarshipCaptainsSheet = () => (
  <Template
    childrenTemplateBehind={<StatusBar />}
    childrenExtraTop={<Band />}
    childrenItems={[
      undefined,
      undefined,
      undefined,
      ...[3, 4, 5].map((row) => <BadgedItem key={row} row={row} />),
    ]}
    childrenExtraBottom={
      <>
        <Struts />
        <Band />
      </>
    }
  />
);

function StatusBar() {
  const { band } = useHeaderEdges();
  return (
    <View style={[styles.statusBar, { height: band }]}>
      <Struts />
    </View>
  );
}

/** Where the sheet ends, across the hull. */
function Band() {
  const { look } = useSheet();
  return <View style={[styles.band, { backgroundColor: look.color1 }]} />;
}

/** From the bands to the edges of the screen. */
function Struts() {
  const { look } = useSheet();
  return ["left", "right"].map((side) => (
    <View key={side} style={[styles.strut, { [side]: scale(72), backgroundColor: look.color1 }]} />
  ));
}

function BadgedItem({ row }: { row: number }) {
  const { look, layout } = useSheet();
  const { picture, gap } = badges[row]!;
  const height = layout.heightRow(row);
  const badge = { width: layout.widthFirstColumn / 2.7, height: height - gap * (look.thicknessLarge ?? 0) };
  return (
    <>
      <View style={[styles.badge, u.centerContent, badge, { backgroundColor: look.color1 }]}>
        <ImageCustom data={picture} widthContainer={badge.width} heightContainer={badge.height} />
      </View>
      <Item row={row} height={height} />
    </>
  );
}

const styles = StyleSheet.create({
  statusBar: { position: "absolute", top: 0, width: "100%" },
  band: { position: "absolute", top: 0, width: "100%", height: scale(7) },
  strut: { position: "absolute", top: 0, bottom: 0, width: scale(4) },
  badge: { position: "absolute", top: 0, left: 0, borderBottomRightRadius: scale(8) },
});
