import type { ComponentProps, ReactElement, ReactNode, Ref } from "react";
import type { ScrollView } from "react-native";
import type Animated from "react-native-reanimated";

type AnimatedProps = Omit<ComponentProps<typeof Animated.ScrollView>, "children" | "ref">;

export type KeyboardAwareScrollViewProps = AnimatedProps & {
  children?: ReactNode;
  ref?: Ref<ScrollView>;
  /** Kept free between the focused field and the keyboard. */
  bottomOffset?: number;
};

export type KeyboardToolbarProps = {
  /** Those of the display mode in force. */
  colors: { background: string; disabled: string; primary: string };
  doneText: ReactNode;
  /** What a screen reader says of the arrows and of the button that closes the keyboard. */
  buttonNames: { back: string; on: string; done: string };
  /** Fills the middle of the bar. */
  content?: ReactElement | null;
  /** The arrows that move the focus to the previous and the next field. */
  showArrows?: boolean;
  /** How far the screen that holds the bar ends above the bottom of the device. */
  bottomOffset?: number;
  /** The bar closes the keyboard itself. */
  onDone?: () => void;
};
