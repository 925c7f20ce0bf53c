import { View } from "react-native";
import { TextSkia } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { useStoreCounter } from "@/core/stores";
import { useMode } from "@/hooks";
import { colors, playerColor, u } from "@/theme";
import type { CardProps } from "../cardProps";

/** A press turns the card to the other side of the table. */
export function Name({ player, numberOfPlayers, stylesCard }: CardProps) {
  const mode = useMode();
  const { heightLineCard, widthCard, paddingCard, borderWidthCard, shadowOffsetCard } = stylesCard;
  const isPair = numberOfPlayers === 2;
  const widthInside = widthCard - 2 * paddingCard - 2 * borderWidthCard - shadowOffsetCard;
  const width = isPair ? widthInside : (widthInside - paddingCard) / 2;
  // In the tall lines of a tablet on its side, names that fit on a phone must fit too.
  const height = Math.min((isPair ? 0.95 : 0.85) * heightLineCard, width / 5.2);

  const turnCard = () => {
    handleHaptics();
    useStoreCounter.getState().updateCardOrientation(player.uuid);
  };

  return (
    <View
      style={[
        u.centerContent,
        { height: heightLineCard, transform: [{ translateY: (isPair ? -0.02 : -0.05) * heightLineCard }] },
      ]}
    >
      <TextSkia
        text={player.name}
        textAlign="center"
        ellipsis="."
        height={height}
        widthContainer={width}
        color={colors[mode].textWhite}
        colorOutline={playerColor(mode, player.color, "Outline")}
        colorShadow={playerColor(mode, player.color, "Shadow")}
        pressedEffect
        accessibilityRole="button"
        accessibilityLabel={player.name}
        onPress={turnCard}
      />
    </View>
  );
}
