/*
 * Puts a setting's translated title and its eye on one row, with the title's width worked out by
 * hand from the screen's.
 */
import { StyleSheet, View } from "react-native";
import type { FieldInfo } from "@/core/constants";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { c, sc, scale, sg, u } from "@/theme";
import type { TextIn } from "@/translations";
import { Label } from "../Label";
import { ControllerEye } from "./ControllerEye";

/** The head of a default setting: its title, and the eye that shows or hides it on the new game form. */
export function LabelAndControllerEye({ field }: { field: FieldInfo }) {
  const { widthScreen } = useDimensions();
  const label = t(`defaultSettings.${field.slug as TextIn<"defaultSettings">}`);
  // What the screen leaves once the padding on both sides, the gap, the eye and the right margin
  // are taken off. These must match the row's styles below, or title and eye no longer fill the
  // row exactly.
  const width =
    widthScreen -
    2 * sg.paddingScreenContainer -
    columnGap -
    sc.controllerEye.width -
    sc.labelAndControllerEye.marginRight;
  return (
    <View style={styles.row}>
      <Label label={label} width={width} />
      <ControllerEye nameField={field.nameField} label={label} style={styles.eye} />
    </View>
  );
}

/**
 * Shared by the width sum and the row's style.
 */
const columnGap = scale(3);

const styles = StyleSheet.create({
  row: {
    ...c.flexRow,
    ...c.itemsCenter,
    height: 1.35 * sc.label.height,
    marginBottom: scale(3),
    marginRight: sc.labelAndControllerEye.marginRight,
    columnGap,
  },
  eye: { ...u.centerContent, width: sc.controllerEye.width, height: "100%" },
});
