/*
 * Draws a square in the player's colour, with a shadow behind it and the stars on its face. It
 * keeps no choice of its own: the flags come from the parent, and a press is only reported back
 * through onPress. Pressing in and out sets a shared value that drives the animated style of the
 * face, while the game's status picks its colour.
 */
import { Pressable, View } from "react-native";
import Animated from "react-native-reanimated";
import { Shadow } from "@/components/text";
import { t } from "@/core/language";
import { useStoreCounter } from "@/core/stores";
import { useAnimButton, useMode } from "@/hooks";
import { c, playerColor, u } from "@/theme";
import { Stars, type StarsProps } from "./Stars";

/** Its stars tell what the strip shows; a press shows the next. */
export function ButtonStats(props: StarsProps & { onPress: () => void }) {
  const { player, stylesCard, numberOfPlayers, onPress, isScores, isAverage } = props;
  const { heightLineCard, shadowOffsetButton, borderRadiusButton, borderWidthButton } = stylesCard;
  // Undefined when there is no current game, which gives the same disabled colour as a paused one.
  // Only the look changes: the button still takes presses.
  const isGameRunning = useStoreCounter((state) => state.currentGame?.status);
  const { isPressed, animatedStyle } = useAnimButton(numberOfPlayers);
  const mode = useMode();
  const shadowColor = playerColor(mode, player.color, "Shadow");
  // Only isScores and isAverage decide the label, so whatever is not scores is read out as points.
  const averageLabel = t(isScores ? "Stats.AveragesScores" : "Stats.AveragesPoints");
  const label = isAverage ? averageLabel : t(isScores ? "Stats.Scores" : "Stats.Points");

  // The padding at the right and bottom equals the shadow's offset, which leaves the shadow room
  // inside the outer box; the face is smaller than the line by that much.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}\n${player.name}`}
      onPressIn={() => isPressed.set(true)}
      onPressOut={() => isPressed.set(false)}
      onPress={onPress}
      style={{
        height: heightLineCard,
        width: 1.02 * heightLineCard,
        paddingRight: shadowOffsetButton,
        paddingBottom: shadowOffsetButton,
      }}
    >
      <View style={c.flex1}>
        <Shadow color={shadowColor} borderRadius={borderRadiusButton} shadowOffset={shadowOffsetButton} />
        <Animated.View
          style={[
            c.flex1,
            u.centerContent,
            {
              borderWidth: borderWidthButton,
              borderRadius: borderRadiusButton,
              borderColor: shadowColor,
              backgroundColor: playerColor(mode, player.color, isGameRunning ? "StatButton" : "Disabled"),
            },
            animatedStyle,
          ]}
        >
          <Stars {...props} />
        </Animated.View>
      </View>
    </Pressable>
  );
}
