/*
 * Dresses the toolbar of react-native-keyboard-controller in the app's colours, names and content.
 * The names reach the buttons through a context, because the library renders them itself and
 * passes only its own props. All three buttons end in one shared pressable.
 */
import { type ComponentProps, createContext, type PropsWithChildren, use } from "react";
import { Platform, Pressable } from "react-native";
import { KEYBOARD_BORDER_RADIUS, KeyboardToolbar } from "react-native-keyboard-controller";
import type { KeyboardToolbarProps } from "./keyboard.types";

/** How much the bar covers above the keyboard. Where the keyboard's corners are round, it floats higher. */
export const barHeight = KEYBOARD_BORDER_RADIUS > 0 ? 53 : 42;

/** The bar on top of the keyboard. */
export function PlatformKeyboardToolbar({ showArrows = true, ...props }: KeyboardToolbarProps) {
  // The caller's colours already suit the current look, so the same theme serves as light and
  // dark.
  const theme = { ...props.colors, ripple: props.colors.disabled };
  return (
    <ButtonNames value={props.buttonNames}>
      <KeyboardToolbar
        theme={{ light: theme, dark: theme }}
        opacity="f5"
        offset={{ opened: props.bottomOffset ?? 0 }}
      >
        {showArrows && <KeyboardToolbar.Prev button={BackButton} />}
        {showArrows && <KeyboardToolbar.Next button={OnButton} />}
        <KeyboardToolbar.Content>{props.content}</KeyboardToolbar.Content>
        <KeyboardToolbar.Done button={DoneButton} text={props.doneText} onPress={props.onDone} />
      </KeyboardToolbar>
    </ButtonNames>
  );
}

/** The bar's own buttons tell English names, whatever the language. */
const ButtonNames = createContext<KeyboardToolbarProps["buttonNames"]>({ back: "", on: "", done: "" });

/**
 * Taken from the library's own component, so the buttons below keep to the props that it hands
 * over.
 */
type Button = NonNullable<ComponentProps<typeof KeyboardToolbar.Prev>["button"]>;
type BarButtonProps = ComponentProps<Button>;

/**
 * These stand outside the component on purpose: created during a render, they would be new
 * component types each time, and React would mount the buttons afresh.
 */
const BackButton = (props: BarButtonProps) => <BarButton {...props} name={use(ButtonNames).back} />;
const OnButton = (props: BarButtonProps) => <BarButton {...props} name={use(ButtonNames).on} />;
const DoneButton = (props: BarButtonProps) => <BarButton {...props} name={use(ButtonNames).done} />;

/**
 * Reading the light theme is enough, since both are the same object here.
 */
const BarButton = ({ name, theme, ...props }: PropsWithChildren<BarButtonProps> & { name: string }) => (
  <Pressable
    disabled={props.disabled}
    onPress={props.onPress}
    accessibilityRole="button"
    accessibilityLabel={name}
    android_ripple={{ color: theme.light.ripple, borderless: true, radius: props.rippleRadius ?? 18 }}
    style={({ pressed }) => [props.style, pressed && pressedLook]}
  >
    {props.children}
  </Pressable>
);

/**
 * Undefined except on iOS, and a style list skips that; on Android the ripple shows the press
 * instead.
 */
const pressedLook = Platform.select({ ios: { opacity: 0.2 } });
