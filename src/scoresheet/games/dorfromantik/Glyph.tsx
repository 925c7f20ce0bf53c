/*
 * Draws the pieces and symbols of the game as SVG from a table of outlines, sizes and colour
 * names. The table holds names such as "color2" rather than colours, and the look of the current
 * sheet supplies the value, so each style can colour the same outline differently. A drawing has
 * up to three layers, painted in this order: rim, shape, and a mark on top.
 */
import Svg, { G, Path } from "react-native-svg";
import { useSheet } from "../../frame/sheet";
import * as paths from "./paths";

/**
 * Width and height are those of the outline in its own units, without the rim. If they don't match
 * the path, the drawing is cut off or off centre.
 */
type Drawing = {
  path: string;
  width: number;
  height: number;
  color: `color${number}`;
  /** Printed on it. */
  mark?: { path: string; transform: string; color: `color${number}` };
  /** Drawn in one colour, without a rim. */
  isPlain?: boolean;
};

/**
 * Checked with satisfies rather than given a type, so the exact keys survive and a misspelt glyph
 * name fails to compile.
 */
const glyphs = {
  forest: { path: paths.forest, width: 92, height: 100, color: "color2" },
  grain: { path: paths.grain, width: 60, height: 100, color: "color3" },
  village: { path: paths.village, width: 100, height: 98, color: "color4" },
  teahouses: { path: paths.teahouses, width: 105, height: 95, color: "color4" },
  track: { path: paths.track, width: 110, height: 100, color: "color5" },
  road: { path: paths.road, width: 88, height: 100, color: "color5" },
  stream: { path: paths.stream, width: 77, height: 100, color: "color6" },
  ring: { path: paths.ring, width: 100, height: 95, color: "color10" },
  seven: {
    path: paths.bubble,
    width: 86,
    height: 104,
    color: "color1",
    mark: { path: paths.seven, transform: "translate(25 17)", color: "color11" },
  },
  six: {
    path: paths.bubble,
    width: 86,
    height: 104,
    color: "color1",
    mark: { path: paths.six, transform: "translate(25 17)", color: "color11" },
  },
  crown: { path: paths.crown, width: 100, height: 69, color: "color1", isPlain: true },
  task: { path: paths.task, width: 83, height: 100, color: "color7", isPlain: true },
  flag: { path: paths.flag, width: 58, height: 100, color: "color7", isPlain: true },
} satisfies Record<string, Drawing>;

export type GlyphName = keyof typeof glyphs;

/**
 * In units of the outline, on each side. A stroke lies half inside its path, so it is drawn twice
 * as wide and the shape then covers the inner half.
 */
const rim = 8;

type GlyphProps = {
  name: GlyphName;
  height: number;
  /** As wide as it is drawn when left out. */
  width?: number;
};

/** A piece of the game, as large as its box allows. */
export function Glyph({ name, height, width }: GlyphProps) {
  const { look } = useSheet();
  // Widened to the general type so that the optional fields can be read whichever entry it is.
  const glyph: Drawing = glyphs[name];
  const edge = glyph.isPlain ? 0 : rim;
  // Room for the rim on both sides. The bubble of 86 by 104 becomes 102 by 120, so at a height of
  // 60 it is 51 wide. With a width given, SVG fits the drawing into the box and centres it without
  // distortion.
  const drawn = { width: glyph.width + 2 * edge, height: glyph.height + 2 * edge };
  return (
    <Svg
      aria-hidden
      width={width ?? (height * drawn.width) / drawn.height}
      height={height}
      viewBox={`${-edge} ${-edge} ${drawn.width} ${drawn.height}`}
    >
      {!glyph.isPlain && (
        <Path
          d={glyph.path}
          fill={look.color1}
          stroke={look.color1}
          strokeWidth={2 * rim}
          strokeLinejoin="round"
        />
      )}
      <Path d={glyph.path} fill={look[glyph.color]} />
      {glyph.mark && (
        <G transform={glyph.mark.transform}>
          <Path d={glyph.mark.path} fill={look[glyph.mark.color]} />
        </G>
      )}
    </Svg>
  );
}
