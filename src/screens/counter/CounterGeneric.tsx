import { useDeferredValue } from "react";
import { View } from "react-native";
import { useShallow } from "zustand/react/shallow";
import type { GameRecord, PlayerRecord } from "@/core/records";
import { useStoreCounter } from "@/core/stores";
import { useDimensions, useOrientation, useStyleCard } from "@/hooks";
import { useKeepAwake } from "@/platform/keepAwake";
import { Card, CardTwoPlayers } from "./Card";
import { CounterContainer } from "./screen/CounterContainer";
import { cardOrder, cardPosition } from "./seating";
import { useTooltipCarrier } from "./tutorial/carrier";

/** The others follow with the next frame. */
const cardsOfFirstFrame = 6;

/**
 * The player cards of a freely named game. They stay the same views in every orientation and order, and
 * only change their places: their clocks run on.
 */
export function CounterGeneric({ game }: { game: GameRecord }) {
  useKeepAwake();
  const { id, players, settings, numberOfPlayers } = game;
  const orientation = useOrientation();
  const stylesCard = useStyleCard({ numberOfPlayers });
  const gap = useDimensions().paddingScreenContainer;
  const order = useOrderOfCards(game);
  const tooltipCarrier = useTooltipCarrier();
  const numberDrawn = useDeferredValue(numberOfPlayers, cardsOfFirstFrame);

  const isPair = numberOfPlayers === 2;
  const { widthCard: width, heightCard: height } = stylesCard;
  const placeOf = (player: PlayerRecord) => ({
    position: "absolute" as const,
    width,
    height,
    ...cardPosition(order.indexOf(player), numberOfPlayers, orientation, stylesCard, gap),
  });
  const carrier = order.find(({ uuid }) => uuid === tooltipCarrier);
  const isSideBySide = orientation === "landscape" && numberOfPlayers > 1;
  const rows = isSideBySide ? Math.ceil(numberOfPlayers / 2) : numberOfPlayers;

  return (
    <CounterContainer
      numberOfPlayers={numberOfPlayers}
      topToShow={carrier && !isPair ? placeOf(carrier).top : undefined}
    >
      <View
        style={
          isPair
            ? { flex: 1, flexDirection: isSideBySide ? "row" : "column", gap }
            : // Down to the tab bar, for the tutorial's dimming takes presses only inside.
              { flexGrow: 1, minHeight: rows * (height + gap) - gap }
        }
      >
        {players.map((player) => {
          if (order.indexOf(player) >= numberDrawn) return null;
          const card = { player, settings, numberOfPlayers, stylesCard, gameId: id };
          return isPair ? (
            <CardTwoPlayers key={player.uuid} {...card} place={{ flex: 1 }} />
          ) : (
            <Card key={player.uuid} {...card} place={placeOf(player)} placeInOrder={order.indexOf(player)} />
          );
        })}
      </View>
    </CounterContainer>
  );
}

/** Follows the live places where the game's cards are ordered by them. */
function useOrderOfCards(game: GameRecord) {
  const orientation = useOrientation();
  return useStoreCounter(
    useShallow(({ currentPlayers }) =>
      cardOrder(
        game,
        orientation,
        ({ uuid, ranking }) => currentPlayers.find((player) => player.uuid === uuid)?.ranking ?? ranking,
      ),
    ),
  );
}
