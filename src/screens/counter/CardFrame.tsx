/*
 * Draws what surrounds the content of a player's card and decides how the card stacks with the
 * others. Fixed data comes in as props, while status, orientation, last activity and tutorial
 * progress are read live by the player's uuid. The tutorial spans several cards: the first seat
 * renders the one Filter for all, and whichever card is the carrier renders the tooltip. The
 * levels of filter and cards therefore have to be changed together.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { Shadow } from "@/components/text";
import { useCard, useMode } from "@/hooks";
import { noTextSelection } from "@/platform/press";
import { colors, playerColor, sf } from "@/theme";
import type { CardProps } from "./cardProps";
import { MovedCardShield } from "./MovedCardShield";
import { highlightStep, useTooltipCarrier } from "./tutorial/carrier";
import { Filter } from "./tutorial/Filter";
import { TutorialCounter } from "./tutorial/TutorialCounter";

type CardFrameProps = CardProps & {
  /** Where the card lies among the others, and its size there. */
  place: ViewStyle;
  /** Its place in the order of the cards, where that can change. */
  placeInOrder?: number;
  /**
   * Comes last in the style list of the inner, rotated view, so anything it names overrides the
   * frame's own value there.
   */
  layoutOfBody: ViewStyle;
  children: ReactNode;
};

/** What every card has: its place, shadow, colours and orientation, and the tutorial when it carries it. */
export function CardFrame(props: CardFrameProps) {
  const { place, placeInOrder, layoutOfBody, children, ...card } = props;
  const { player, settings, numberOfPlayers, stylesCard } = card;
  const { shadowOffsetCard, borderRadiusCard, borderWidthCard } = stylesCard;
  const mode = useMode();
  const live = useCard({ playerUuid: player.uuid });
  const carriesTooltip = useTooltipCarrier() === player.uuid;

  // Two cards get no layout animation, and the last active one of them is marked by its border
  // alone; with more cards the shadow changes colour too.
  const isPair = numberOfPlayers === 2;
  const isHighlighted = settings.lastActivePlayerIndicatorValue && live.isLastActivePlayer;
  // Cards change places when they are ordered by something other than "standard", so the layout
  // animation is left off otherwise.
  const isOrderedByRank = !isPair && settings.displayOrderValue !== "standard";
  const { shadow } = colors[mode];

  const isHighlightStep = live.indexTutorial === highlightStep;
  // Without this condition every card would add a Filter of its own.
  const isFirstSeat = player.position === 1;
  // Cards are stacked by number of players minus position: four get 3, 2, 1 and 0. The Filter
  // normally has level 3, the same as the first card, but comes before it in the tree and so lies
  // under that card and over the rest. In the highlight step it drops to -1, below all four. For a
  // pair that step uses level 0, still beneath the first card at 1.
  const levelOfHighlightStep = isPair ? numberOfPlayers - 2 : -1;

  // The padding keeps room for the shadow within the card's place. The shadow is a sibling of the
  // rotated view, not its child, so it falls to the same side whichever way the card is turned.
  return (
    <>
      {live.tutorial && isFirstSeat && (
        <Filter zIndex={isHighlightStep ? levelOfHighlightStep : numberOfPlayers - 1} />
      )}
      <Animated.View
        layout={isOrderedByRank ? sf.gamesScreen.layoutAnimation : undefined}
        style={[
          place,
          {
            zIndex: numberOfPlayers - player.position,
            paddingRight: shadowOffsetCard,
            paddingBottom: shadowOffsetCard,
          },
        ]}
      >
        {carriesTooltip && <TutorialCounter {...card} cardOrientation={live.cardOrientation} />}
        <View style={styles.fill}>
          <Shadow
            borderRadius={borderRadiusCard}
            shadowOffset={shadowOffsetCard}
            color={
              isHighlighted && !isPair ? playerColor(mode, player.color, "ShadowCardLastPlayer") : shadow
            }
          />
          <View
            style={[
              styles.fill,
              noTextSelection,
              {
                backgroundColor: playerColor(mode, player.color, live.status ? "" : "Disabled"),
                borderColor: isHighlighted ? playerColor(mode, player.color, "BorderCardLastPlayer") : shadow,
                borderRadius: borderRadiusCard,
                borderWidth: borderWidthCard,
              },
              // Not even by 0 degrees: like the buttons' transforms, it would cost time after every press.
              live.cardOrientation !== "0deg" && { transform: [{ rotate: live.cardOrientation }] },
              layoutOfBody,
            ]}
          >
            {children}
          </View>
          {placeInOrder !== undefined && <MovedCardShield place={placeInOrder} />}
        </View>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
