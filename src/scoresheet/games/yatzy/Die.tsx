import Svg, { Circle, Rect } from "react-native-svg";
import { useSheet } from "../../frame/sheet";

const [low, middle, high] = [27, 50, 73];

const corners = [
  [low, low],
  [high, high],
  [high, low],
  [low, high],
] as const;
const centre = [middle, middle] as const;
const sides = [
  [low, middle],
  [high, middle],
] as const;

/** Where each face has its pips. */
const pips = [
  [centre],
  corners.slice(0, 2),
  [centre, ...corners.slice(0, 2)],
  corners,
  [centre, ...corners],
  [...sides, ...corners],
];

/** Around the die, so that no edge is cut off where its place begins between two pixels. */
const margin = 4;
const viewBox = `${-margin} ${-margin} ${100 + 2 * margin} ${100 + 2 * margin}`;

export function Die({ number, size }: { number: number; size: number }) {
  const { look } = useSheet();
  return (
    <Svg aria-hidden width={size} height={size} viewBox={viewBox}>
      <Rect
        x={2.5}
        y={2.5}
        width={95}
        height={95}
        rx={12}
        fill={look.color2}
        stroke={look.color1}
        strokeWidth={5}
      />
      {pips[number - 1]!.map(([x, y]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={9.6} fill={look.color3} />
      ))}
    </Svg>
  );
}
