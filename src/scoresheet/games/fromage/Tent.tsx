/*
 * Draws a tent in the two colours of the sheet's look: the cloth with its outline first, then the
 * flag, the sides and the entrance over it, since later paths cover earlier ones.
 */
import Svg, { Path } from "react-native-svg";
import { useSheet } from "../../frame/sheet";

/** The festival, in two colours. */
export function Tent() {
  const { look } = useSheet();
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 98 100">
      <Path
        d="M49 20L94 50L87 60V97H11V60L4 50Z"
        fill={look.color1}
        stroke={look.color2}
        strokeWidth={5}
        strokeLinejoin="round"
      />
      <Path d="M47 2H51L72 9L51 17V22H47Z" fill={look.color2} />
      <Path d="M49 20L27 52L31 60V97H11V60L4 50ZM49 20L71 52L67 60V97H87V60L94 50Z" fill={look.color2} />
      <Path d="M49 62C40 68 38 80 38 97H60C60 80 58 68 49 62Z" fill={look.color2} />
    </Svg>
  );
}
