/*
 * Shows the last entry of a player's scores, sized to fit the room left beside the square. The
 * label carries the unformatted score and the player's name, while the text itself is hidden from
 * screen readers. A press is passed on to the parent.
 */
import { formatNumber, t } from "@/core/language";
import { toNumber } from "@/core/ranking";
import { useLivePlayer, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, playerColor, scale } from "@/theme";
import type { CardProps } from "../../cardProps";
import { LeftContainer } from "../../LeftContainer";
import { roomBesideSquare } from "../roomBesideSquare";

type ScoreProps = Pick<CardProps, "player" | "settings" | "stylesCard" | "numberOfPlayers"> & {
  onPress: () => void;
};

export function Score(props: ScoreProps) {
  const { player, settings, stylesCard, onPress } = props;
  const lastCell = useLivePlayer(player.uuid, ({ scores }) => scores.at(-1));
  const isLastActivePlayer = useLivePlayer(player.uuid, (live) => live.isLastActivePlayer);
  const mode = useMode();
  // A player without any scores gets no text and no press area. The return has to stay below the
  // hooks, which must run on every render.
  if (lastCell === undefined) return null;

  const score = toNumber(lastCell);
  const text = formatNumber(score);
  // Counts every formatted character as one digit wide. With 156 of room, 13 characters give 156 /
  // 7.8 = 20; five would give 52, which the cap of 0.6 line heights brings down to 24 on a line of
  // 40.
  const fontSizeThatFits = roomBesideSquare(props) / (widthOfDigit * text.length);
  const isMarked = settings.lastActivePlayerIndicatorValue && isLastActivePlayer;
  return (
    <LeftContainer
      onPress={onPress}
      accessibilityLabel={`${score}\n${t("a11y.counter.score")} ${player.name}`}
    >
      <Text
        aria-hidden
        style={[
          c.fontBold,
          {
            fontSize: Math.min(0.6 * stylesCard.heightLineCard, fontSizeThatFits),
            color: isMarked ? playerColor(mode, player.color, "Score") : colors[mode].text,
            transform: [{ translateX: settings.showRankingValue ? shiftBesideRank(score) : 0 }],
          },
        ]}
      >
        {text}
      </Text>
    </LeftContainer>
  );
}

/** As a share of the font size. */
const widthOfDigit = 0.6;

/** The fewer the characters, the nearer to the rank. */
const shiftBesideRank = (score: number) => scale(1) * scale(6 - String(score).length) + scale(1);
