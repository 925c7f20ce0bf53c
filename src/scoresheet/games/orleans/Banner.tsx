/*
 * Draws a player's banner as a picture in SVG, either whole or as the foot of a column. One
 * outline is painted three times, each time further in, so that the two lower layers remain
 * visible as rims around the player's colour. Scrolls are then stroked over it, placed by
 * mirroring a single path.
 */
import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { PlayerRecord, ThemeMode } from "@/core/records";
import { colors, playerColor, scale, twColors } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { scrollPath } from "./paths";

/**
 * Shared with the game's nameGround, so that both use the same shade of the player's colour in
 * either theme.
 */
export const bannerColor = ({ color }: PlayerRecord, mode: ThemeMode) =>
  playerColor(mode, color, mode === "light" ? "StatButton" : "StarOutline");

/** From the tips in the middle of a banner's ends down to its shoulders and its corners. */
const shoulder = scale(5.5);
const corner = scale(11);
const rim = scale(1);

/** The outline, drawn in from the edges by an inset. */
function shape(width: number, height: number, inset: number, isFoot?: boolean) {
  // The foot's upper edge is a curve whose control point lies half the height down, so it sags by
  // a quarter: 5 for a height of 20. Its lower edge ignores the inset, which leaves the rims on
  // the top and the sides only.
  const [left, right, middle] = [inset, width - inset, width / 2];
  if (isFoot)
    return `M${left} ${inset}Q${middle} ${0.5 * height + inset} ${right} ${inset}V${height}H${left}Z`;

  // Turns a depth into a y from the upper edge, and bottom mirrors it. Without an inset and with a
  // height of 100, before scaling, the tip, shoulder and corner lie at 0, 5.5 and 11 above, and at
  // 100, 94.5 and 89 below.
  const top = (depth: number) => depth + 1.4 * inset;
  const bottom = (depth: number) => height - top(depth);
  const tip = Math.min(0.3 * width, scale(16));
  // From corner to corner; the step says which way.
  const end = (y: typeof top, to: number, step: 1 | -1) =>
    `Q${middle - step * 0.3 * width} ${y(shoulder)} ${middle - step * tip} ${y(shoulder)}` +
    `Q${middle - step * 0.35 * tip} ${y(shoulder)} ${middle} ${y(0)}` +
    `Q${middle + step * 0.35 * tip} ${y(shoulder)} ${middle + step * tip} ${y(shoulder)}` +
    `Q${middle + step * 0.3 * width} ${y(shoulder)} ${to} ${y(corner)}`;
  // Runs clockwise: along the top to the right, down, then back along the bottom with step -1,
  // which swaps the sides of the control points.
  return `M${left} ${top(corner)}${end(top, right, 1)}V${bottom(corner)}${end(bottom, left, -1)}Z`;
}

/** The places of the scrolls, one in each corner that the banner shows. */
function corners(width: number, height: number, isFoot?: boolean) {
  // A scroll is fitted by taking its path as 24 units in size. A negative x scale mirrors it for
  // the right side and a negative y scale for the bottom, so each translate names the point the
  // scroll grows from. A foot has only the lower pair.
  const size = isFoot ? 0.6 * height : Math.min(0.3 * width, 0.36 * height);
  const edge = 3.5 * rim;
  const scroll = size / 24;
  const rows = isFoot
    ? [{ y: height - edge / 2, up: -1 }]
    : [
        { y: corner + edge, up: 1 },
        { y: height - corner - edge, up: -1 },
      ];
  return rows.flatMap(({ y, up }) => [
    `translate(${edge} ${y}) scale(${scroll} ${up * scroll})`,
    `translate(${width - edge} ${y}) scale(${-scroll} ${up * scroll})`,
  ]);
}

type BannerProps = { player: PlayerRecord; height: number; isFoot?: boolean };

/** In the player's colour, with a scroll in every corner. */
export function Banner({ player, height, isFoot }: BannerProps) {
  const { look, layout, mode } = useSheet();
  const { widthColumn: width } = layout;
  // The outer and the inner rim, from the edge inwards; the player's colour is added as the last
  // and smallest layer. The order counts, because the insets grow with the layer: 0, 1.1 and 2.2
  // rims.
  const edges = {
    light: [look.borderColor, colors.light.textWhite],
    dark: isFoot ? ["#000000", colors.dark.textWhite] : [twColors.neutral[400], twColors.neutral[950]],
  }[mode];
  return (
    <Svg aria-hidden width={width} height={height} style={styles.banner}>
      {[...edges, bannerColor(player, mode)].map((fill, layer) => (
        <Path key={fill} d={shape(width, height, 1.1 * layer * rim, isFoot)} fill={fill} />
      ))}
      {corners(width, height, isFoot).map((transform) => (
        <Path
          key={transform}
          d={scrollPath}
          transform={transform}
          fill="none"
          stroke={playerColor(mode, player.color)}
          strokeWidth={2}
          strokeLinecap="round"
        />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({ banner: { overflow: "visible" } });
