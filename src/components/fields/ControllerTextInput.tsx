/*
 * Lays out a text input with its own placeholder, its error line and the buttons at its sides.
 * useTypedField connects the row to the form by the field's name and returns the value, the error
 * state and the input's props. Whether the value is empty and whether the field has focus then
 * decide which accessories appear. Focus comes from the parent, which needs it for the frame too.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useControllerTextInputAnim, useMode } from "@/hooks";
import { signedKeyboard } from "@/platform/signedKeyboard";
import { TextInput } from "@/platform/TextInput";
import { colors } from "@/theme";
import { ArtificialPlaceholder } from "./accessories/ArtificialPlaceholder";
import { HelpIcon, type HelpName } from "./accessories/HelpIcon";
import { ResetTimes } from "./accessories/ResetTimes";
import { SearchIconOrValue } from "./accessories/SearchIconOrValue";
import { SwapButtons } from "./accessories/SwapButtons";
import { ErrorMessage } from "./ErrorMessage";
import { fieldStyles, textStart } from "./fieldStyles";
import type { TypedFieldName } from "./form";
import { useTextColor } from "./useTextColor";
import { useTypedField } from "./useTypedField";

export type KeyboardKind = "number-pad" | "numeric" | "default";

export type ControllerTextInputProps = {
  nameValue: TypedFieldName;
  /** The value that an empty field keeps. */
  placeholder: string;
  keyboardType?: KeyboardKind;
  maxLength?: number;
  autoCorrect?: boolean;
  /**
   * Not read in this component: it reaches useTypedField with the rest of the props, as the focus
   * callbacks do.
   */
  autoSave?: boolean;
  disabled?: boolean;
  isFocused?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  /** A square button stands beside the text. */
  hasIcon?: boolean;
  /** The name is that of a catalogue game. */
  blueGameName?: boolean;
  /**
   * Puts the search icon or the number of results before the text, which then drops its own
   * padding at the edge.
   */
  isSearchInput?: boolean;
  /** -1 while nothing is searched. */
  numberOfResults?: number;
  /** Exchanges two players' rows, of which this is number `index` and the last shown `lastIndex`. */
  swap?: (index: number, otherIndex: number) => void;
  index?: number;
  lastIndex?: number;
  /**
   * Hides the swap buttons even when swap is given.
   */
  swapDisabled?: boolean;
  otherStyle?: StyleProp<ViewStyle>;
};

/** A typed field's row, with all that can be pressed beside its text. */
export function ControllerTextInput(props: ControllerTextInputProps) {
  const { nameValue, placeholder, disabled = false, isFocused, hasIcon = false, blueGameName } = props;
  const theme = colors[useMode()];
  // inputProps is spread first on the input, so the props written after it win, such as editable
  // and style.
  const { value, isWrong, errorMessage, inputProps } = useTypedField(nameValue, props);
  const { animatedStyle } = useControllerTextInputAnim(isWrong);

  // Only the empty string counts as empty; a typed 0 hides the placeholder and the help icon like
  // any other value.
  const isEmpty = value === "";
  const help = helpOfField[nameValue];
  // Shared by the placeholder, the input and the error so that they line up. It is false when
  // something stands before the text, and React Native skips false in a style array.
  const start = !hasIcon && !props.isSearchInput && styles.startAtEdge;
  const color = useTextColor("text", { disabled, blueGameName });

  // The swap buttons and the reset button never appear together: reset needs a filled field in
  // focus, and swap needs the opposite. Help needs an empty field, so it can stand beside the swap
  // buttons.
  return (
    <View style={[fieldStyles.row, props.otherStyle]}>
      {props.isSearchInput && <SearchIconOrValue numberOfResults={props.numberOfResults ?? -1} />}
      <View style={styles.text}>
        {isEmpty && (
          <ArtificialPlaceholder
            placeholder={placeholder}
            disabled={disabled}
            blueGameName={blueGameName}
            otherStyles={start}
          />
        )}
        <Animated.View style={[fieldStyles.input, animatedStyle]}>
          <TextInput
            {...inputProps}
            editable={!disabled}
            maxLength={props.maxLength}
            keyboardType={keyboardOf(nameValue, props.keyboardType)}
            autoCorrect={props.autoCorrect}
            spellCheck={false}
            placeholder={placeholder}
            placeholderTextColor={hidden}
            accessibilityHint={placeholder}
            cursorColor={theme.text}
            selectionHandleColor={theme.buttonWide}
            style={[fieldStyles.text, fieldStyles.input, start, { color }]}
          />
        </Animated.View>
        {isWrong && <ErrorMessage errorMessage={errorMessage} otherStyle={start} />}
      </View>
      {props.swap && !props.swapDisabled && (isEmpty || !isFocused) && (
        <SwapButtons swap={props.swap} index={props.index ?? 0} lastIndex={props.lastIndex ?? 0} />
      )}
      {!isEmpty && isFocused && <ResetTimes nameValue={nameValue} />}
      {isEmpty && help && <HelpIcon nameValue={help} hasIcon={hasIcon} />}
    </View>
  );
}

/**
 * A field without an entry gets no help icon. The four dice share one explanation, as do the two
 * clocks.
 */
const helpOfField: Partial<Record<TypedFieldName, HelpName>> = {
  dice1Value: "numberOfDicesValue",
  dice2Value: "numberOfDicesValue",
  dice3Value: "numberOfDicesValue",
  dice4Value: "numberOfDicesValue",
  instantTimerValue: "clockValue",
  continuousTimerValue: "clockValue",
  delayBeforeAddingPointsValue: "delayBeforeAddingPointsValue",
  multiplierFactorLongPressValue: "multiplierFactorLongPressValue",
  gameNameValue: "gameNameValue",
};

/** Scores may be negative, whatever keyboard their form asks for. */
function keyboardOf(name: TypedFieldName, kind: KeyboardKind = "default") {
  // Tested before kind, so a form that passes "number-pad" for this field still gets a keyboard
  // with a sign.
  if (name === "scoreInitialValue") return signedKeyboard;
  // "numeric" becomes "decimal-pad"; "number-pad" and "default" pass unchanged, and a missing kind
  // counts as "default".
  return kind === "numeric" ? "decimal-pad" : kind;
}

/** The system's own placeholder stays for screen readers only. */
const hidden = "#ffffff01";

const styles = StyleSheet.create({
  text: { flex: 1, height: "100%", justifyContent: "center" },
  startAtEdge: { paddingLeft: textStart },
});
