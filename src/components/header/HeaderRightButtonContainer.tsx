/*
 * Wraps a header icon in a square press area with optional fading, and closes the keyboard after a
 * press unless the button belongs to a search field. Other press properties, such as `disabled`
 * and the accessibility ones, pass through to the `Pressable`.
 */
import type { ReactNode } from "react";
import { Pressable, type PressableProps, StyleSheet } from "react-native";
import { dismissKeyboard } from "@/platform/keyboard";
import { sc, scale, u } from "@/theme";

/**
 * The three properties left out are those that the component handles itself; `style` can't be
 * given from outside.
 */
type HeaderRightButtonContainerProps = Omit<PressableProps, "children" | "style" | "onPress"> & {
  /** The icon. */
  children: ReactNode;
  onPress?: () => void;
  decreaseOpacityOnPress?: boolean;
  /** The button serves a search field, whose keyboard stays open. */
  isSearchInput?: boolean;
  backgroundDebug?: boolean;
};

/** The press area of an icon at the right of a screen's header. */
export function HeaderRightButtonContainer(props: HeaderRightButtonContainerProps) {
  const { children, onPress, decreaseOpacityOnPress, isSearchInput, backgroundDebug, ...pressArea } = props;

  // The caller's action comes first, so it runs before the keyboard is dismissed.
  const handlePress = () => {
    onPress?.();
    if (!isSearchInput) dismissKeyboard();
  };

  return (
    <Pressable
      {...pressArea}
      onPress={handlePress}
      style={({ pressed }) => [
        styles.button,
        { opacity: decreaseOpacityOnPress && pressed ? 0.7 : 1 },
        backgroundDebug && u.bgRed,
      ]}
    >
      {children}
    </Pressable>
  );
}

const { heightContent } = sc.header;
const styles = StyleSheet.create({
  button: {
    width: heightContent,
    height: heightContent,
    ...u.centerContent,
    transform: [{ translateY: scale(2) }],
  },
});
