import Svg, { Path } from "react-native-svg";

type SquareGridProps = {
  /** Squares along a side. */
  side: number;
  color?: string;
  /** Fills its place, whatever is cut off. */
  isCropped?: boolean;
};

/** The squares that a round's forest can grow on. */
export function SquareGrid({ side, color, isCropped }: SquareGridProps) {
  const lines = Array.from({ length: side + 1 }, (_, line) => `M0 ${line}H${side}M${line} 0V${side}`).join(
    "",
  );
  return (
    <Svg
      aria-hidden
      width="100%"
      height="100%"
      viewBox={`-0.1 -0.1 ${side + 0.2} ${side + 0.2}`}
      preserveAspectRatio={isCropped ? "xMidYMid slice" : "xMidYMid meet"}
    >
      <Path d={lines} stroke={color} strokeWidth={0.16} strokeLinecap="square" />
    </Svg>
  );
}
