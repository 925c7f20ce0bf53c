/*
 * Draws a small card before each of the first three rows: one with a tree on it, and two with
 * arrows to the places around it. The fourth row, the cave, gets no card and shows its item from
 * `index.ts`.
 */
import { View } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";
import { u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { treePath } from "./paths";

export const ForestShuffleSheet = () => (
  <Template
    childrenItems={[
      <Card key="tree" picture={treePath} />,
      <Card key="above and below" marks="M42 10L50 0L58 10ZM42 90L50 100L58 90Z" />,
      <Card key="at the sides" marks="M23 42L13 50L23 58ZM77 42L87 50L77 58Z" />,
    ]}
  />
);

type CardProps = {
  /** What the card itself shows, or where other cards lie beside it. */
  picture?: string;
  /**
   * Drawn outside the card, which spans 27.6 to 72.4 across and 14.4 to 85.6 down: the upper arrow
   * ends at 10.
   */
  marks?: string;
};

/** A tree, or the places around one. */
function Card({ picture, marks }: CardProps) {
  const { look } = useSheet();
  // The second rectangle is inset by 3 on every side, which leaves an outline of 3.
  return (
    <View style={[u.absoluteFill, u.centerContent]}>
      <Svg aria-hidden width="130%" height="130%" viewBox="0 0 100 100">
        <Rect x={27.6} y={14.4} width={44.8} height={71.2} rx={8} fill={look.color1} />
        <Rect x={30.6} y={17.4} width={38.8} height={65.2} rx={5} fill={look.color2} />
        {picture && <Path d={picture} transform="translate(33 31)" fill={look.color1} />}
        {marks && <Path d={marks} fill={look.color1} />}
      </Svg>
    </View>
  );
}
