import { type Ref, useState } from "react";
import { StyleSheet, type TextInput as SystemTextInput } from "react-native";
import { findGameBySlug } from "@/core/catalogue";
import { handleHaptics } from "@/core/device";
import { decimalSign } from "@/core/language";
import { NumberInput } from "@/platform/NumberInput";
import { signedKeyboard } from "@/platform/signedKeyboard";
import { c, colors, scale, u } from "@/theme";
import { useCell, useSheet } from "../frame/sheet";
import { type Place, useReadable } from "../frame/useReadable";
import { enterCell, ruleOf } from "../rules";
import { toCell, toText } from "./cellText";
import { useCellLabel } from "./useCellLabel";

type InputPointsProps = {
  playerUuid: string;
  /** The cell that it writes; it may lie beyond those of the rows. */
  indexLine: number;
  /** The row that holds the field, where that isn't the cell's own. */
  row?: number;
  fontSizeScoreLineMin: number;
  /** Of its place, where that isn't the whole column. */
  width?: number;
  forcedColor?: string;
  fontFamily?: string;
  /** Where it stands on the sheet's own grounds: its colour gives way if it can't be read there. */
  place?: Place;
  /** The cell takes a minus, whatever its row says. */
  minusValue?: boolean;
  placeholder?: string;
  placeholderTextColor?: string;
  /** Among several fields of a row: which one it is. */
  label?: string;
  ref?: Ref<SystemTextInput>;
};

/** Narrow fields draw long numbers smaller; the digits of all sheets are at most this wide. */
export const sizeInField = (fontSize: number, width: number, digits = 2) =>
  Math.min(fontSize, (width - 2 * scale(2)) / (0.6 * digits));

/** The field for one cell of one player. It fills its place, so that a tap anywhere in the cell reaches it. */
export function InputPoints({ playerUuid, indexLine, row = indexLine, ...props }: InputPointsProps) {
  const { slug, look, layout, mode } = useSheet();
  const readable = useReadable();
  const cell = useCell(playerUuid, indexLine);
  const isShared = ruleOf(slug).sharedCells?.includes(indexLine);
  const label = useCellLabel(row, isShared ? undefined : playerUuid, props.label);
  // Kept while the field has the focus, so that "1," or "-" can grow into a number.
  const [typed, setTyped] = useState<string>();

  const { fractionCell, costCells } = findGameBySlug(slug) ?? {};
  const takesFractions = fractionCell === indexLine;
  const takesMinus = props.minusValue || look.minusKeyboardIndexLines?.includes(row);

  const text = typed ?? toText(cell, decimalSign());
  // A loss is shown with a minus, typed or not.
  const hasMinus = takesMinus || (costCells?.includes(indexLine) && /^[-−－ー]/.test(text));
  const extraCharacters = takesFractions ? 2 : hasMinus ? 1 : 0;
  const characters = look.threeDigitsInputPointsIndexLines?.includes(indexLine) ? 3 : 2 + extraCharacters;
  const fontSize = sizeInField(
    props.fontSizeScoreLineMin,
    props.width ?? layout.widthColumn,
    Math.max(text.length, 2),
  );

  const colorOf = (index: number) =>
    look[`textInputPointsLine${index + 1}`] ?? look.textInputPoints ?? colors[mode].textInputPoints;
  const color = props.forcedColor ?? colorOf(indexLine);

  const enter = (text: string) => {
    setTyped(text);
    enterCell(slug, playerUuid, toCell(text, takesFractions), indexLine);
  };

  return (
    <NumberInput
      ref={props.ref}
      accessibilityLabel={label}
      value={text}
      onChangeText={enter}
      onFocus={() => {
        setTyped(toText(cell, decimalSign()));
        handleHaptics();
      }}
      onBlur={() => setTyped(undefined)}
      keyboardType={takesMinus || takesFractions ? signedKeyboard : "number-pad"}
      maxLength={Math.max(characters, text.length)}
      placeholder={props.placeholder}
      placeholderTextColor={props.placeholderTextColor}
      cursorColor={look.textInputPoints}
      selectionColor={look.textInputPoints}
      selectionHandleColor={look.tab}
      style={[
        styles.field,
        {
          color: props.place ? readable(color, props.place, props.fontSizeScoreLineMin, colorOf) : color,
          fontFamily: props.fontFamily ?? look.fontInputsPoints ?? look.font,
          fontSize,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: { ...u.absoluteFill, ...c.textCenter, padding: 0, textAlignVertical: "center" },
});
