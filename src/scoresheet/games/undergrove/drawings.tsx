/*
 * Holds the vector drawings of the label cells, coloured from the current look, so they change
 * with the style and not with props. Both fill their parent, which therefore has to set the size.
 */
import Svg, { Path } from "react-native-svg";
import { useSheet } from "../../frame/sheet";

const branches = "M39 5L57 32H49L65 56H55L73 84H5L23 56H13L29 32H21Z";
const shade = "M39 5L57 32H49L65 56H55L73 84H48C56 62 52 30 39 5Z";

/** A fir, as large as its place. */
export function Tree() {
  // Paint order matters: the branches cover the top of the trunk, and the translucent shade lies
  // over their right half.
  const { look } = useSheet();
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 78 100">
      <Path d="M33 84H45V97H33Z" fill={look.color2} stroke={look.color2} strokeWidth={4} />
      <Path d={branches} fill={look.color1} stroke={look.color2} strokeWidth={6} strokeLinejoin="round" />
      <Path d={shade} fill={look.color2} fillOpacity={0.3} />
    </Svg>
  );
}

const faces = "M22 3L41 13V34L22 44L3 34V13Z";
/**
 * Starts with its own M, so it can be appended to the outline in one path. The three inner edges
 * meet at 22 23.
 */
const edges = "M3 13L22 23L41 13M22 23V44";

/** The cubes of all four nutrients. */
export function Cubes() {
  const { look } = useSheet();
  // The first cube is filled with the colour that edges the others, so it needs color7 for its own
  // edges. Fills serve as React keys and must differ.
  const cubes = [
    { fill: look.color6, stroke: look.color7 },
    { fill: look.color3, stroke: look.color6 },
    { fill: look.color4, stroke: look.color6 },
    { fill: look.color5, stroke: look.color6 },
  ];
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 182 47">
      {cubes.map(({ fill, stroke }, index) => (
        <Path
          key={fill}
          d={`${faces}${edges}`}
          transform={`translate(${index * 46} 0)`}
          fill={fill}
          stroke={stroke}
          strokeWidth={3.5}
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}
