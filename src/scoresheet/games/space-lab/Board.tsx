/*
 * Draws the bare board as one SVG whose viewBox is the board's own measure of 151 by 100, so the
 * places from boxes need no conversion here. The order of painting matters: the ground, a band
 * behind each row, the plates of the sums, then each box with its sign above it, and the name
 * plate at the end. Nothing here reads a score; the sheet lays inputs and texts over the drawing
 * from the same boxes.
 */
import Svg, { Path, Rect } from "react-native-svg";
import { useSheet } from "../../frame/sheet";
import { type Box, board, nameBox, rows } from "./boxes";
import { flaskPath, planetPath, rocketPath, starPath } from "./paths";

/** A player's board, before anything is written on it. */
export function Board({ width, height }: { width: number; height: number }) {
  const { look } = useSheet();
  return (
    <Svg aria-hidden width={width} height={height} viewBox={`0 0 ${board.width} ${board.height}`}>
      <Rect width={board.width} height={board.height} fill={look.color4} />
      {rows.map(({ word, sum }) => (
        <Rect
          key={word}
          x={1.5}
          width={board.width - 3}
          y={sum.y - 2.5}
          height={sum.height + 5}
          rx={3}
          fill={look.color3}
        />
      ))}
      {rows.map(({ sum }) => (
        <Plate key={sum.cell} {...sum} fill={look.color5} edge={look.color6} />
      ))}
      {rows.flatMap(({ boxes, word, hasSignsInside }) =>
        boxes.flatMap((box) => [
          <Plate key={box.cell} {...box} fill={look.color1} edge={look.color6} />,
          <Sign
            key={word + box.cell}
            {...signs[word]}
            x={hasSignsInside ? box.x + box.width / 2 : box.x - 9}
            y={box.y + box.height / 2}
            fill={hasSignsInside ? look.color2 : look.color7}
          />,
        ]),
      )}
      <Plate {...nameBox} fill={look.color7} />
    </Svg>
  );
}

type PlateProps = Box & { fill?: string; edge?: string };

/**
 * Without an edge the stroke width is undefined as well, so the plate has no outline, as under the
 * name.
 */
const Plate = ({ x, y, width, height, fill, edge }: PlateProps) => (
  <Rect
    x={x}
    y={y}
    width={width}
    height={height}
    rx={2}
    fill={fill}
    stroke={edge}
    strokeWidth={edge && 0.8}
  />
);

/**
 * The keys must be the words of the rows, by which a sign is looked up. Width and height are those
 * of the path's own drawing, not of the board.
 */
const signs = {
  Rockets: { path: rocketPath, width: 100, height: 100 },
  Experiments: { path: flaskPath, width: 100, height: 100 },
  Missions: { path: planetPath, width: 147, height: 100 },
  OtherPoints: { path: starPath, width: 22, height: 21 },
};

type SignProps = {
  path: string;
  width: number;
  height: number;
  /** Of its middle. */
  x: number;
  y: number;
  fill?: string;
};

/**
 * A sign before a box at x 21 has its middle at 12 and reaches from 5.5 to 18.5 at most, so it
 * stays clear of the box.
 */
function Sign({ path, width, height, x, y, fill }: SignProps) {
  // The longer side becomes 13 units: the planet of 147 by 100 is scaled by about 0.088, to 13 by
  // 8.8.
  const size = 13 / Math.max(width, height);
  // Scaling starts from the path's origin, so the upper left corner is moved to where the scaled
  // middle falls on x and y.
  const corner = `${x - (size * width) / 2} ${y - (size * height) / 2}`;
  // The scale is applied to the path before the translation, which keeps the corner in units of
  // the board.
  return <Path d={path} fill={fill} transform={`translate(${corner}) scale(${size})`} />;
}
