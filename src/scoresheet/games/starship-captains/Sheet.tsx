/*
 * Fills the slots of the shared Template with the trimmings of this game: bands and struts around
 * the sheet, short lines between the pictures of the first column, and badges in the corners of
 * the last three rows. Sizes and places are derived from the sheet's look and layout, so the
 * pieces follow when a row or line changes. Rows are known by their number, which ties the badges
 * to the list of items.
 */
import { StyleSheet, View } from "react-native";
import { scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { Item } from "../../frame/rows/Item";
import { rowsOf } from "../../frame/rows/rows";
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

/**
 * The items go by position: three undefined entries hold the places of rows 0 to 2, so that the
 * badged ones fall on rows 3 to 5.
 */
export const StarshipCaptainsSheet = () => (
  <Template
    childrenTemplateBehind={<StatusBar />}
    childrenExtraTop={<Band />}
    childrenFirstCell={<LineBelowLogo />}
    childrenScoresLinesAhead={<PictureLines />}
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

/**
 * The struts stretch from top to bottom of their parent and give it no height of their own, so the
 * view needs the height of the band.
 */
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
  // The side is used as the style's key, so one strut keeps its distance from the left and the
  // other the same distance from the right.
  return ["left", "right"].map((side) => (
    <View key={side} style={[styles.strut, { [side]: scale(72), backgroundColor: look.color1 }]} />
  ));
}

/** In the first column, short of the next one. */
function PictureLine({ top }: { top: number }) {
  // The line is as wide as the column but moved left by 12.5 in the styles. In a column of 90 it
  // thus ends at 77.5, short of the next one.
  const { widthFirstColumn } = useSheet().layout;
  return (
    <View style={[styles.pictureLine, { top }]}>
      <BorderView horizontal secondary large size={widthFirstColumn} top={0} />
    </View>
  );
}

function LineBelowLogo() {
  const { look, layout } = useSheet();
  // Moved up by its own thickness, so that its lower edge meets the end of the players' line.
  return <PictureLine top={layout.heightPlayerLine - (look.thicknessLarge ?? 0)} />;
}

/** Between the pictures, and above the total sign. Every second one lies on the row above. */
function PictureLines() {
  // The first row is left out, so lines are drawn from the second on. With a thickness of 3, an
  // even row that starts at 100 has its line from 100 to 103, an odd one that starts at 150 from
  // 147 to 150. The last line lies half above and half below the end of the scores.
  const sheet = useSheet();
  const { thicknessLarge = 0 } = sheet.look;
  return (
    <>
      {rowsOf(sheet)
        .slice(1)
        .map(({ row, top }) => (
          <PictureLine key={row} top={row % 2 === 0 ? top : top - thicknessLarge} />
        ))}
      <PictureLine top={sheet.layout.heightScoresArray - 0.5 * thicknessLarge} />
    </>
  );
}

function BadgedItem({ row }: { row: number }) {
  const { look, layout } = useSheet();
  // The row must have an entry among the badges, as 3, 4 and 5 do; for another one this would
  // throw.
  const { picture, gap } = badges[row]!;
  const height = layout.heightRow(row);
  const badge = { width: layout.widthFirstColumn / 2.7, height: height - gap * (look.thicknessLarge ?? 0) };
  // The badge is placed absolutely, so it takes no room from the item, and it comes first, so the
  // item is painted over it.
  return (
    <>
      <View style={[styles.badge, u.centerContent, badge, { backgroundColor: look.color1 }]}>
        <ImageCustom data={picture} widthContainer={badge.width} heightContainer={badge.height} />
      </View>
      <Item row={row} height={height} />
    </>
  );
}

/**
 * Each of these is absolute and leaves the flow of the Template as it is. The picture lines also
 * let touches through.
 */
const styles = StyleSheet.create({
  statusBar: { position: "absolute", top: 0, width: "100%" },
  band: { position: "absolute", top: 0, width: "100%", height: scale(7) },
  strut: { position: "absolute", top: 0, bottom: 0, width: scale(4) },
  pictureLine: {
    position: "absolute",
    left: 0,
    transform: [{ translateX: -scale(12.5) }],
    pointerEvents: "none",
  },
  badge: { position: "absolute", top: 0, left: 0, borderBottomRightRadius: scale(8) },
});
