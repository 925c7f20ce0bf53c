import Svg, { Path } from "react-native-svg";

type TickMarkProps = { isOn: boolean; color?: string; size: number };

const ring = "M10 1a9 9 0 1 0 0 18a9 9 0 1 0 0-18";
/** The tick rises out of the ring, which is open there. */
const tickedRing = "M15 2.5a9 9 0 1 0 3.8 5.8M6 10l3.6 3.6L18.5 3";

/** A ring to be ticked, as on a paper sheet. */
export const TickMark = ({ isOn, color, size }: TickMarkProps) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 20 20">
    <Path
      d={isOn ? tickedRing : ring}
      fill="none"
      stroke={color}
      strokeWidth={isOn ? 2 : 1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
