/*
 * Renders two framed rows of three inputs, one for the up values and one for the down values, each
 * with an icon that leads into it. A row owns what its inputs share: the focus shown by the frame,
 * the error state and the order for the user's hand. The typed values don't pass through the row,
 * as each input binds itself to the form by its name through useTypedField.
 */
import { Fragment, type Ref, useRef } from "react";
import { StyleSheet, type TextInput as SystemTextInput, View } from "react-native";
import Animated from "react-native-reanimated";
import type { CounterSettings } from "@/core/records";
import { useControllerTextInputAnim, useHandedness, useMode } from "@/hooks";
import { signedKeyboard } from "@/platform/signedKeyboard";
import { TextInput } from "@/platform/TextInput";
import { c, colors, sg } from "@/theme";
import { ErrorMessage } from "../ErrorMessage";
import { FieldContainer } from "../FieldContainer";
import { fieldStyles } from "../fieldStyles";
import { useIsWrong } from "../form";
import { useFocus } from "../useFocus";
import { useTextColor } from "../useTextColor";
import { useTypedField } from "../useTypedField";
import { type Direction, IconIncrement } from "./IconIncrement";

type InputsIncrementsProps = {
  /** Where the points of an empty field come from. */
  counterSettings: CounterSettings;
  autoSave?: boolean;
  disabled?: boolean;
  animDisabled?: boolean;
};

/** The points of the counting buttons: a row for those that add, a row for those that take away. */
export const InputsIncrements = (props: InputsIncrementsProps) => (
  <>
    <InputIncrement direction="up" {...props} />
    <InputIncrement direction="down" {...props} />
  </>
);

/**
 * The names are form paths and keys of counterSettings at once. They are spread into a new array
 * where one is needed: useIsWrong takes a mutable array, and reverse works in place and would turn
 * the shared tuple round at every render.
 */
const fieldsOf = {
  up: ["incrementUp0Value", "incrementUp1Value", "incrementUp2Value"],
  down: ["incrementDown0Value", "incrementDown1Value", "incrementDown2Value"],
} as const;

function InputIncrement(props: InputsIncrementsProps & { direction: Direction }) {
  const { direction, counterSettings, autoSave, disabled, animDisabled } = props;
  // One focus state serves three inputs: the handlers go to each of them, isFocused only to the
  // frame.
  const { isFocused, ...focusProps } = useFocus();
  // Holds the input at place 0, where a press on the icon puts the cursor: in the up row
  // incrementUp0Value for the right hand, incrementUp2Value for the left.
  const leftmost = useRef<SystemTextInput>(null);
  const isRightHanded = useHandedness() === "rightHanded";
  const isWrong = useIsWrong([...fieldsOf[direction]]);

  // The first value stands beside the icon, which stands on the side of the hand.
  const names = isRightHanded ? fieldsOf[direction] : [...fieldsOf[direction]].reverse();
  const icon = (
    <IconIncrement direction={direction} disabled={disabled} onPress={() => leftmost.current?.focus()} />
  );

  // Keyed by name, the inputs are moved and not built anew when the hand changes and the order
  // turns round.
  return (
    <FieldContainer isWrong={isWrong} isFocused={isFocused} disabled={disabled} animDisabled={animDisabled}>
      {isRightHanded && icon}
      {names.map((nameValue, place) => (
        <Fragment key={nameValue}>
          {place > 0 && <VerticalBorderIncrement isWrong={isWrong} disabled={disabled} />}
          <InputTextIncrement
            ref={place === 0 ? leftmost : undefined}
            nameValue={nameValue}
            placeholder={String(counterSettings[nameValue])}
            autoSave={autoSave}
            disabled={disabled}
            {...focusProps}
          />
        </Fragment>
      ))}
      {!isRightHanded && icon}
    </FieldContainer>
  );
}

type InputTextIncrementProps = {
  ref?: Ref<SystemTextInput>;
  nameValue: (typeof fieldsOf)[Direction][number];
  placeholder: string;
  autoSave?: boolean;
  disabled?: boolean;
  onFocus: () => void;
  onBlur: () => void;
};

/**
 * autoSave, onFocus and onBlur aren't read here; they go on to useTypedField with the whole props.
 */
function InputTextIncrement(props: InputTextIncrementProps) {
  const { ref, nameValue, placeholder, disabled } = props;
  const theme = colors[useMode()];
  const color = useTextColor("text", { disabled });
  const placeholderColor = useTextColor("inputPlaceholder", { disabled });
  // This error belongs to a single value, so its message stands in that value's cell. In the JSX
  // below, a prop written after inputProps wins over one of the same name inside it.
  const { isWrong, errorMessage, inputProps } = useTypedField(nameValue, props);
  const { animatedStyle } = useControllerTextInputAnim(isWrong);

  return (
    <View style={styles.cell}>
      <Animated.View style={[fieldStyles.input, animatedStyle]}>
        <TextInput
          ref={ref}
          {...inputProps}
          editable={!disabled}
          maxLength={6}
          keyboardType={signedKeyboard}
          autoCorrect={false}
          spellCheck={false}
          placeholder={placeholder}
          placeholderTextColor={placeholderColor}
          accessibilityHint={placeholder}
          cursorColor={theme.text}
          selectionHandleColor={theme.buttonWide}
          style={[fieldStyles.text, fieldStyles.input, c.textCenter, { color }]}
        />
      </Animated.View>
      {isWrong && <ErrorMessage errorMessage={errorMessage} otherStyle={styles.message} />}
    </View>
  );
}

/**
 * isWrong is the row's, so one refused value marks both bars along with the frame.
 */
function VerticalBorderIncrement({ isWrong, disabled }: { isWrong: boolean; disabled?: boolean }) {
  const { animatedStyle } = useControllerTextInputAnim(isWrong);
  const backgroundColor = useTextColor("inputPlaceholder", { disabled });
  return <Animated.View style={[styles.bar, { backgroundColor }, animatedStyle]} />;
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: "100%" },
  message: { alignItems: "center" },
  bar: { alignSelf: "center", width: sg.borderWidth.md, height: "66%" },
});
