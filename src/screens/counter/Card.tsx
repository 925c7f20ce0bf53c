/*
 * Two arrangements of the same parts of a player's card. Each splits the placing off the props and
 * leaves it to CardFrame, while name, score, statistics and buttons all receive the same remaining
 * card props. The frame draws everything around them, so what differs here is the order and
 * direction of the parts.
 */
import { View, type ViewStyle } from "react-native";
import { useHandedness } from "@/hooks";
import { c } from "@/theme";
import { CardButtons } from "./buttons/CardButtons";
import { CardFrame } from "./CardFrame";
import type { CardProps } from "./cardProps";
import { Name } from "./line/Name";
import { ScoreClock } from "./line/ScoreClock";
import { Stats } from "./stats/Stats";

type PlacedCardProps = CardProps & { place: ViewStyle };
/**
 * Required here but optional in the frame. The card for two players passes none, and its frame
 * therefore has no MovedCardShield.
 */
type OrderedCardProps = PlacedCardProps & { placeInOrder: number };

/** The card of one player, or of one among three and more: the buttons stand beside name and score. */
export function Card({ place, placeInOrder, ...card }: OrderedCardProps) {
  const { paddingCard } = card.stylesCard;
  const isLeftHanded = useHandedness() === "leftHanded";

  // Left-handed players get the row mirrored, with the buttons on the left. The children keep
  // their order in the tree, and the statistics below are unaffected.
  return (
    <CardFrame
      {...card}
      place={place}
      placeInOrder={placeInOrder}
      layoutOfBody={{ paddingHorizontal: paddingCard, justifyContent: "space-evenly" }}
    >
      <View style={{ flexDirection: isLeftHanded ? "row-reverse" : "row", columnGap: paddingCard }}>
        <View style={c.flex1}>
          <Name {...card} />
          <ScoreClock {...card} />
        </View>
        <CardButtons {...card} />
      </View>
      <Stats {...card} />
    </CardFrame>
  );
}

/** The card of one of two players, everything below one another. */
export function CardTwoPlayers({ place, ...card }: PlacedCardProps) {
  const { paddingCard } = card.stylesCard;
  return (
    <CardFrame {...card} place={place} layoutOfBody={{ padding: paddingCard, rowGap: paddingCard }}>
      <Name {...card} />
      <ScoreClock {...card} />
      <Stats {...card} />
      <CardButtons {...card} />
    </CardFrame>
  );
}
