import { memo } from "react";
import { View } from "react-native";
import { useLivePlayer, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, u } from "@/theme";
import type { CardProps } from "../../cardProps";
import { LeftContainer } from "../../LeftContainer";
import { roomBesideSquare } from "../roomBesideSquare";
import { clockText } from "./clockText";

type ClockProps = Pick<CardProps, "player" | "stylesCard" | "numberOfPlayers"> & {
  onPress: () => void;
  onLongPress: () => void;
};

/** The time of a player's clock, the only part of the card that changes every second. */
export function Clock({ player, stylesCard, numberOfPlayers, onPress, onLongPress }: ClockProps) {
  const time = useLivePlayer(player.uuid, (live) => live.time) ?? 0;
  const characters = Array.from(clockText(time));
  const widthInLines = characters.reduce((sum, character) => sum + cellWidth(character), 0);
  const size = Math.min(
    stylesCard.heightLineCard,
    roomBesideSquare({ stylesCard, numberOfPlayers }) / widthInLines,
  );
  return (
    <LeftContainer accessibilityLabel={String(time)} onPress={onPress} onLongPress={onLongPress}>
      {characters.map((character, index) => (
        <TextTimeContainer key={-index} size={size} isOver={time < 0}>
          {character}
        </TextTimeContainer>
      ))}
    </LeftContainer>
  );
}

const isColon = (character: string) => character === ":";

/** Of a character, as a share of the line's height. */
const cellWidth = (character: string) => (isColon(character) ? 0.25 : 0.55);

type TextTimeProps = { children: string; size: number; isOver: boolean };

/**
 * One character in a cell of fixed width, so that the others stay where they are when it changes.
 * Remembered, as most ticks change a single one: it halves what a tick has to draw.
 */
const TextTimeContainer = memo(function TextTimeContainer({ children, size, isOver }: TextTimeProps) {
  const { text, textRed } = colors[useMode()];
  return (
    <View
      aria-hidden
      style={[
        u.centerContent,
        { width: cellWidth(children) * size },
        isColon(children) && { transform: [{ translateY: -0.05 * size }] },
      ]}
    >
      <Text style={[c.fontOrbitronBold, { fontSize: 0.55 * size, color: isOver ? textRed : text }]}>
        {children}
      </Text>
    </View>
  );
});
