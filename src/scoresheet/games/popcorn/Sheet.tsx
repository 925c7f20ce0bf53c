/*
 * Dresses the sheet as a striped box with a picture rising at the top and another at the bottom.
 * The same stripes are drawn behind the template and in the extra space below, while corners in
 * the stripes' ground colour round the sheet off. Both pictures are sized from the layout, so that
 * they overlap the neighbouring line by a limited amount.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { scale, u } from "@/theme";
import { fitted } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";

export const PopcornSheet = () => (
  <Template
    childrenTemplateBehind={<Stripes />}
    childrenPlayersLineAhead={<Upper />}
    childrenTemplateAhead={<Lower />}
    childrenExtraBottom={<Stripes />}
  />
);

/** As on the box that popcorn is sold in. */
function Stripes() {
  // Two stripes of 20% leave 60%, which space-evenly splits into three gaps of 20%: five equal
  // bands in alternating colours.
  const { look } = useSheet();
  return (
    <View style={[u.absoluteFill, styles.ground, { backgroundColor: look.color1 }]}>
      <View style={[styles.stripe, { backgroundColor: look.color2 }]} />
      <View style={[styles.stripe, { backgroundColor: look.color2 }]} />
    </View>
  );
}

const radius = scale(10);

/**
 * The bottom offset counts for the bottom edge only; a top corner sits at 0 and ignores it.
 */
type CornerProps = { side: "left" | "right"; edge: "top" | "bottom"; bottom?: number };

/** Rounds the sheet off, where it meets the stripes. */
function Corner({ side, edge, bottom }: CornerProps) {
  const { look } = useSheet();
  // Names the corner that faces the sheet's middle: left and top give borderBottomRightRadius.
  const inner = `border${edge === "top" ? "Bottom" : "Top"}${side === "left" ? "Right" : "Left"}Radius`;
  return (
    <View
      style={[
        styles.corner,
        { [side]: 0, [inner]: radius, backgroundColor: look.color1 },
        edge === "top" ? { top: 0 } : { bottom },
      ]}
    />
  );
}

function Upper() {
  const { layout } = useSheet();
  // Down to the logo.
  const overlap = Math.min(scale(14), 0.15 * layout.heightPlayerLine);
  const { heightGameStatus } = useDimensions();
  // The picture may fill the band, the extra space and the overlap, less a gap of scale(3). A
  // player line of 80 gives an overlap of 12, as long as scale(14) is larger.
  const room = useHeaderEdges().band + layout.heightExtraTop + overlap - scale(3);
  return (
    <>
      <Corner side="left" edge="top" />
      <Corner side="right" edge="top" />
      <Treat
        src={require("../../../../assets/games/popcorn/imageUp.png")}
        height={Math.min(scale(79), room)}
        // It rises from behind the banner of a running game.
        bottom={layout.heightPlayerLine - overlap + (layout.status ? heightGameStatus : 0)}
      />
    </>
  );
}

function Lower() {
  // Mirrors the upper picture. With scale(n) as n, an extra bottom of 85 and a last line of 50,
  // the overlap is 14 and the height 85 + 14 - 6 = 93, just under the limit of 94.
  const { layout } = useSheet();
  const { heightExtraBottom, heightLastLine } = layout;
  // Up to the total sign.
  const overlap = Math.min(scale(20), 0.28 * heightLastLine);
  return (
    <>
      <Corner side="left" edge="bottom" bottom={heightExtraBottom} />
      <Corner side="right" edge="bottom" bottom={heightExtraBottom} />
      <Treat
        src={require("../../../../assets/games/popcorn/imageDown.png")}
        height={Math.min(scale(94), heightExtraBottom + overlap - scale(6))}
        bottom={scale(6)}
      />
    </>
  );
}

type TreatProps = {
  src: ImageSourcePropType;
  height: number;
  bottom: number;
};

/**
 * Infinity leaves the width unbounded, so the height alone limits the picture.
 */
const Treat = ({ src, height, bottom }: TreatProps) => (
  <Image
    aria-hidden
    source={src}
    resizeMode="contain"
    style={[styles.treat, fitted(ornament(src), Infinity, height), { bottom }]}
  />
);

/**
 * Corners and pictures lie over cells, so pointerEvents lets touches through to what is below
 * them.
 */
const styles = StyleSheet.create({
  ground: { flexDirection: "row", justifyContent: "space-evenly" },
  stripe: { width: "20%" },
  // Over the first cell.
  corner: { position: "absolute", zIndex: 21, width: radius, height: radius, pointerEvents: "none" },
  treat: { position: "absolute", zIndex: 21, left: scale(5), pointerEvents: "none" },
});
