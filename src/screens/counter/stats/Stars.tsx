/*
 * Composes the sign on the statistics button from flags that say what is shown. Every measure is a
 * share of the card's line height, so the sign scales with the card. The single star is the
 * building block: the group of three places it three times, and each use passes its own position
 * as an extra style. The bar for averages is laid over the same area without taking part in the
 * layout.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Icon } from "@/components/text";
import { useStoreCounter } from "@/core/stores";
import { useMode } from "@/hooks";
import { colors, playerColor, u } from "@/theme";
import type { CardProps } from "../cardProps";

export type StarsProps = CardProps & { isPoints: boolean; isScores: boolean; isAverage: boolean };

/** One star for points, three for scores, under a bar for their averages. */
export function Stars(props: StarsProps) {
  const { isPoints, isScores, isAverage, stylesCard } = props;
  // Makes room for the bar above a single star. The group of three gets no such style, as it picks
  // its own shift from isAverage.
  const lowered = { transform: [{ translateY: 0.07 * stylesCard.heightLineCard }] };
  return (
    <>
      {isAverage && <AverageLine {...props} />}
      {isPoints && <OneStar {...props} otherStyle={isAverage && lowered} />}
      {isScores && <ThreeStars {...props} />}
    </>
  );
}

type OneStarProps = CardProps & { otherStyle?: StyleProp<ViewStyle> };

function OneStar({ player, stylesCard, otherStyle }: OneStarProps) {
  const mode = useMode();
  const isGameRunning = useStoreCounter((state) => state.currentGame?.status);
  const size = 0.5 * stylesCard.heightLineCard;
  // Both icons fill the same square, and the outline comes second so that it lies on top of the
  // filling. Only the filling changes when the game is not running.
  return (
    <View style={[{ width: size, height: size }, otherStyle]}>
      <Icon
        name="star-fill"
        size={size}
        color={colors[mode][isGameRunning ? "statButtonStar" : "statButtonStarDisabled"]}
        style={u.absoluteFill}
      />
      <Icon
        name="star"
        size={size}
        color={playerColor(mode, player.color, "StarOutline")}
        style={u.absoluteFill}
      />
    </View>
  );
}

function ThreeStars(props: CardProps & { isAverage: boolean }) {
  const { heightLineCard } = props.stylesCard;
  // The side stars are absolute, so only the middle one takes up space. At a line height of 40
  // each star is 20 wide, and the side ones sit 6 down and reach 8 beyond the edge.
  const side = { position: "absolute", top: 0.15 * heightLineCard } as const;
  const beyondEdge = -0.2 * heightLineCard;
  // The middle star is drawn last and so covers the side ones where they overlap. At a line height
  // of 100 the group moves down by 2 under the bar, or up by 8 without it.
  return (
    <View
      style={{
        transform: [{ translateY: (props.isAverage ? 0.02 : -0.08) * heightLineCard }, { scale: 0.9 }],
      }}
    >
      <OneStar {...props} otherStyle={[side, { left: beyondEdge }]} />
      <OneStar {...props} otherStyle={[side, { right: beyondEdge }]} />
      <OneStar {...props} otherStyle={{ transform: [{ translateY: 0.02 * heightLineCard }] }} />
    </View>
  );
}

function AverageLine({ player, stylesCard }: CardProps) {
  const mode = useMode();
  const { heightLineCard } = stylesCard;
  // At a line height of 100 the bar is 14 high, and 4.5 of padding on each side leaves a bright
  // core of 5. The radius exceeds half the height, which rounds the ends fully.
  return (
    <View
      style={{
        position: "absolute",
        top: 0.1 * heightLineCard,
        width: "85%",
        height: 0.14 * heightLineCard,
        padding: 0.045 * heightLineCard,
        borderRadius: heightLineCard,
        backgroundColor: playerColor(mode, player.color, "StarOutline"),
        transform: [{ translateY: -0.02 * heightLineCard }],
      }}
    >
      <View style={{ flex: 1, borderRadius: heightLineCard, backgroundColor: colors[mode].statButtonStar }} />
    </View>
  );
}
