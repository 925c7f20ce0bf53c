/*
 * Lays out one column of the strip, two lines of text with a border on the left, all sized as
 * shares of the card's line height. The strip uses the same column width to work out how many
 * columns fit into view, so a change to it also changes how many are drawn at a time.
 */
import { View } from "react-native";
import { type CardStyles, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors } from "@/theme";
import type { CardProps } from "../cardProps";

/** Of a column with short texts. */
export const widthOfColumn = ({ heightLineCard }: CardStyles) => 0.7 * heightLineCard;

type ItemProps = Pick<CardProps, "player" | "stylesCard"> & { turn: number; text: string };

/** A turn's number over what it brought. */
export function ItemTable({ player, stylesCard, turn, text }: ItemProps) {
  const { borderBlack, borderWhite } = colors[useMode()];
  const { heightLineCard, borderWidthButton } = stylesCard;
  // The width is a minimum: at a line height of 50 a column is at least 35 wide, and a long text
  // widens it. The strip may therefore show fewer columns at once than it has counted.
  return (
    <View
      style={[
        c.justifyEvenly,
        c.itemsCenter,
        {
          minWidth: widthOfColumn(stylesCard),
          paddingHorizontal: 0.05 * heightLineCard,
          borderLeftWidth: 0.85 * borderWidthButton,
          borderColor: player.color === "black" ? borderWhite : borderBlack,
        },
      ]}
    >
      <TextTable
        player={player}
        stylesCard={stylesCard}
        fontFamily={c.fontRegular.fontFamily}
        text={String(turn)}
      />
      <TextTable player={player} stylesCard={stylesCard} fontFamily={c.fontMedium.fontFamily} text={text} />
    </View>
  );
}

type TextTableProps = Pick<CardProps, "player" | "stylesCard"> & { fontFamily: string; text: string };

function TextTable({ player, stylesCard, fontFamily, text }: TextTableProps) {
  const mode = useMode();
  // Two lines of 0.35 take up 0.7 of the line height; the remaining 0.3 is spread around them by
  // the even spacing of the column.
  const fontSize = 0.35 * stylesCard.heightLineCard;
  // The cards' colours are bright in both modes, but for the black one's.
  const color = player.color === "black" ? colors[mode].textWhite : colors.light.text;
  return (
    <Text style={{ fontFamily, fontSize, lineHeight: fontSize, marginHorizontal: 0.1 * fontSize, color }}>
      {text}
    </Text>
  );
}
