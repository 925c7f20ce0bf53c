import Svg, { Circle, Path } from "react-native-svg";
import { useSheet } from "../../frame/sheet";
import { dragonPath } from "./paths";

/** A point for a dragon; with a one, a point for each thing of a kind. */
export function DragonPoint({ isOneEach }: { isOneEach?: boolean }) {
  const { look } = useSheet();
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 90 100">
      <Path
        d="M45 4L85 24V74L45 96L5 74V24Z"
        fill={look.color4}
        stroke={look.color3}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Path d={dragonPath} transform="translate(16 20)" fill={look.color3} />
      {isOneEach && (
        <>
          <Circle cx={64} cy={72} r={23} fill={look.color2} stroke={look.color1} strokeWidth={4} />
          <Path d="M57 63L64 57H69V87H62V67L57 70Z" fill={look.color1} />
        </>
      )}
    </Svg>
  );
}

/** Marks the abilities that count at the end of the game. */
export function Flag() {
  const { look } = useSheet();
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 92 100">
      <Path d="M4 2H88V98L46 70L4 98Z" fill={look.color3} />
      <Path d="M46 14L54 34H75L58 46L64 64L46 53L28 64L34 46L17 34H38Z" fill={look.color4} />
    </Svg>
  );
}
