/*
 * Draws the face that the counting buttons share and decides what a press on it may do. The caller
 * gives the text, colours and handlers, while isRunning and otherStyles come down from the card,
 * so the button itself does not follow the counter store. At a press it reads the store once, then
 * either runs the caller's onPress or opens the dialog whose confirmation resumes the game. The
 * face lies over a shadow and moves onto it while it is pressed.
 */
import { StyleSheet, type ViewStyle } from "react-native";
import { Icon, Shadow } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreCounter, useStoreModal } from "@/core/stores";
import { useMode } from "@/hooks";
import { MultiTouchPressable } from "@/platform/MultiTouchPressable";
import { Text } from "@/platform/Text";
import { TransitionView } from "@/platform/TransitionView";
import { c, colors, playerColor, sc, shadowTranslate, u } from "@/theme";
import type { CardProps } from "../cardProps";
import { resumeGame } from "../playTime";
import { fontSizeOf } from "./fontSizeOf";

export type ButtonProps = CardProps & {
  /** Read once for all buttons of a card: each view that follows the store costs time at every change. */
  isRunning: boolean;
  /** The place's corners and borders. */
  otherStyles: ViewStyle;
};

type ButtonContainerProps = ButtonProps & {
  /** "X" stands for the undo icon. */
  text: string;
  textColor: string;
  backgroundColor: string;
  /**
   * Runs only when the game is not paused, and before the vibration.
   */
  onPress: () => void;
  onLongPress?: () => void;
  onPressOut?: () => void;
};

/** One counting button. On a paused game a press asks to resume it instead. */
export function ButtonContainer(props: ButtonContainerProps) {
  const { text, textColor, backgroundColor, otherStyles, isRunning, player, stylesCard } = props;
  const { onPress, onLongPress, onPressOut } = props;
  // The undo icon below takes the smaller of two limits, so that it fits low buttons and narrow
  // ones: with heightLineCard 40 and widthButton 60 it gets min(22, 36) = 22.
  const { heightLineCard, widthButton, borderRadiusButton, shadowOffsetButton } = stylesCard;
  const mode = useMode();
  // While the game is paused, this one colour serves both the shadow and the border of the face.
  const pausedColor = playerColor(mode, player.color, "Shadow");
  const shadowColor = isRunning ? colors[mode].shadow : pausedColor;

  const press = () => {
    // Read at the press and not while drawing, so the choice rests on the state of this moment.
    const { currentGame } = useStoreCounter.getState();
    // Without a current game there is nothing to resume, so the press goes through to the caller
    // as it does in a running game.
    if (!currentGame || currentGame.status) {
      onPress();
      handleHaptics("counter");
    } else {
      handleHaptics();
      useStoreModal
        .getState()
        .openModalAlert({ title: t("Modal.title.ResumeGame"), onConfirmPress: resumeGame });
    }
  };

  // Later styles win over earlier ones: the border colour is set after otherStyles, and the shift
  // comes last, present only while the button is pressed.
  return (
    <MultiTouchPressable
      accessibilityLabel={`${text} ${t("a11y.counter.points")}\n${player.name}`}
      onPress={press}
      onLongPress={onLongPress}
      onPressOut={onPressOut}
      style={c.flex1}
    >
      {({ pressed }) => (
        <>
          <Shadow
            color={shadowColor}
            borderRadius={borderRadiusButton}
            shadowOffset={shadowOffsetButton}
            otherStyles={[otherStyles, { borderColor: shadowColor }]}
          />
          <TransitionView
            style={[
              c.sizeFull,
              u.centerContent,
              otherStyles,
              { backgroundColor, borderColor: isRunning ? "black" : pausedColor },
              styles.sinking,
              pressed && shadowTranslate(shadowOffsetButton),
            ]}
          >
            {text === "X" ? (
              <Icon name="undo" size={Math.min(0.55 * heightLineCard, 0.6 * widthButton)} color={textColor} />
            ) : (
              <Text
                aria-hidden
                numberOfLines={1}
                style={[
                  c.fontSemibold,
                  styles.unclipped,
                  { color: textColor, fontSize: fontSizeOf(text, stylesCard) },
                ]}
              >
                {text}
              </Text>
            )}
          </TransitionView>
        </>
      )}
    </MultiTouchPressable>
  );
}

// A browser sorts every transformed or clipped view into layers anew after each press, and cards have many:
// a button at rest is neither.
const styles = StyleSheet.create({
  unclipped: { overflow: "visible" },
  sinking: {
    transitionProperty: "transform",
    transitionDuration: `${sc.buttonContainer.animation}ms`,
  } as ViewStyle,
});
