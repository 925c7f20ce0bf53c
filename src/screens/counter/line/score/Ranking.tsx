/*
 * Draws the square beside the score while no dice are rolled: a trophy for the first three ranks,
 * the bare number for later ones, or a dice icon where ranks are hidden. The rank comes from the
 * live player, and a press is passed on to the parent.
 */
import { Icon } from "@/components/text";
import { t } from "@/core/language";
import { useLivePlayer, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, sf } from "@/theme";
import type { CardProps } from "../../cardProps";
import { RightContainer } from "../../RightContainer";

const medals: Record<number, string> = { 1: "#FFD700", 2: "#c0c0c0", 3: "#cd7f32" };

type RankingProps = Pick<CardProps, "player" | "settings" | "stylesCard"> & { onPress: () => void };

/** The player's rank; where ranks are hidden, the dice that a press would roll. */
export function Ranking({ player, settings, stylesCard, onPress }: RankingProps) {
  // Without a live player the rank counts as 1.
  const ranking = useLivePlayer(player.uuid, (live) => live.ranking) ?? 1;
  const mode = useMode();
  const { heightLineCard, borderRadiusButton } = stylesCard;
  // Stays undefined from rank 4 on and wherever ranks are hidden. The color also goes to the
  // container as its background, so hidden ranks don't show through it.
  const medal = settings.showRankingValue ? medals[ranking] : undefined;
  const color = colors[mode].text;
  const opacity = sf.scoreIconOpacity(mode);

  const drawing = () => {
    if (medal) return <Icon name="trophy" size={0.55 * heightLineCard} color={medal} />;
    if (!settings.showRankingValue) {
      return (
        <Icon name="dice-multiple-outline" size={0.9 * heightLineCard} color={color} style={{ opacity }} />
      );
    }
    return (
      <Text aria-hidden style={[c.fontSemibold, { fontSize: 0.55 * heightLineCard, color, opacity }]}>
        {ranking}
      </Text>
    );
  };

  return (
    <RightContainer
      playerColor={player.color}
      backgroundColor={medal}
      borderRadius={borderRadiusButton}
      onPress={onPress}
      accessibilityLabel={t("a11y.IconRanking.displayDices")}
    >
      {drawing()}
    </RightContainer>
  );
}
