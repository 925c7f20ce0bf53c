/*
 * Shows an eye button bound to one boolean of the default settings form and flips it on press. The
 * value comes from the form, a press goes through `useToggle`, which changes the field and has the
 * form saved, and the new value then fades the closed eye in or out.
 */
import { useController } from "react-hook-form";
import { Pressable, type PressableProps, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { useToggle } from "@/components/fields";
import { Icon } from "@/components/text";
import { t } from "@/core/language";
import type { FieldName } from "@/core/records";
import { useMode } from "@/hooks";
import { keepFocus } from "@/platform/press";
import { c, colors, scale, sg, u } from "@/theme";
import type { DefaultSettingsFormValues } from "../builders";

type ControllerEyeProps = PressableProps & {
  nameField: FieldName;
  /** What is shown or hidden. */
  label: string;
};

/** Whether the new game form offers a field; saved at once. */
export function ControllerEye({ nameField, label, ...pressable }: ControllerEyeProps) {
  const theme = colors[useMode()];
  // No `control` is passed, so the component has to be rendered inside a `FormProvider`.
  const { field } = useController<DefaultSettingsFormValues, FieldName>({ name: nameField });
  const isOpen = field.value;
  const toggle = useToggle({ autoSave: true, change: () => field.onChange(!isOpen) });
  // Only the closed eye is animated. It lies over the open one, which stays drawn, so fading it to
  // 0 reveals the open eye and fading it to 1 covers it.
  const closedStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isOpen ? 0 : 1, { duration: sg.durations.controllerEye }),
  }));

  // The caller's props are spread last and so replace the ones set here, including `onPress`; a
  // caller who passes its own loses the toggle. The spoken label joins the state and the field's
  // label on two lines.
  return (
    <Pressable
      {...keepFocus}
      onPress={toggle}
      accessibilityRole="button"
      accessibilityLabel={`${t(`a11y.defaultSettings.${isOpen ? "show" : "hide"}`)}\n${label}`}
      {...pressable}
    >
      <View>
        <View style={[styles.frame, { borderColor: theme.eyeOnIcon, backgroundColor: theme.eyeBackground }]}>
          <Icon name="eye" size={scale(23)} color={theme.eyeOnIcon} />
        </View>
        <Animated.View style={[u.absoluteFill, closedStyle]}>
          <View
            style={[styles.frame, { borderColor: theme.eyeOffIcon, backgroundColor: theme.eyeBackground }]}
          >
            <Icon name="eye-off" size={scale(23)} color={theme.eyeOffIcon} />
          </View>
        </Animated.View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { ...c.roundedFull, borderWidth: sg.borderWidth.sm, paddingHorizontal: scale(3) },
});
