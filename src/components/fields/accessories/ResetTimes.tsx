/*
 * Empties the field whose name it gets, through the form and not through the text input itself.
 * The press keeps the focus where it is, so typing can go on in the emptied field. The cross is
 * made of two plain bars, whose colour changes while the button is held.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { keepFocus } from "@/platform/press";
import { colors, scale } from "@/theme";
import { type TypedFieldName, useFieldForm } from "../form";

/** The cross that empties a field. */
export function ResetTimes({ nameValue }: { nameValue: TypedFieldName }) {
  const { inputButtonActive, inputButtonInactive } = colors[useMode()];
  const { resetField } = useFieldForm();

  const empty = () => {
    resetField(nameValue);
    handleHaptics();
  };

  return (
    <Pressable
      {...keepFocus}
      onPress={empty}
      accessibilityRole="button"
      accessibilityLabel={t("a11y.ControllerTextInput.deleteText")}
      // Gone as soon as the field is left, it would take the focus along.
      tabIndex={-1}
      style={styles.button}
    >
      {({ pressed }) => (
        <View style={styles.cross}>
          {["45deg", "-45deg"].map((rotate) => (
            <View
              key={rotate}
              style={[
                styles.bar,
                {
                  transform: [{ rotate }],
                  backgroundColor: pressed ? inputButtonActive : inputButtonInactive,
                },
              ]}
            />
          ))}
        </View>
      )}
    </Pressable>
  );
}

/**
 * Both bars lie at the same spot and differ only in their rotation, which makes them cross at
 * their centres. The box takes the button's width, so 30% of scale(32) puts them about scale(9.6)
 * from its left edge.
 */
const styles = StyleSheet.create({
  button: { width: scale(32), height: "100%", justifyContent: "center" },
  cross: { height: scale(20) },
  bar: { position: "absolute", left: "30%", width: scale(1.5), height: "100%", borderRadius: scale(1) },
});
