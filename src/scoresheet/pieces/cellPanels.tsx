import { StyleSheet, View } from "react-native";
import { scale, u } from "@/theme";
import { useSheet } from "../frame/sheet";
import type { TemplateSlots } from "../frame/slots";

type PanelProps = {
  /** Of the last line, in a colour of its own. */
  isTotal?: boolean;
  isDisc?: boolean;
  /** Shifted, so that it lies in the middle between the lines of the columns. */
  isBetweenLines?: boolean;
};

function Panel({ isTotal, isDisc, isBetweenLines }: PanelProps) {
  const { look, layout } = useSheet();
  const translateX = isBetweenLines ? (look.thickness ?? 0) / 2 : 0;
  const side = layout.heightLastLine - 2 * margin;
  const size = isDisc ? { width: side, height: side, borderRadius: side / 2 } : styles.rectangle;
  return (
    <View style={[u.absoluteFill, u.centerContent, styles.cell, { transform: [{ translateX }] }]}>
      <View style={[size, { backgroundColor: isTotal ? look.color3 : look.color1 }]} />
    </View>
  );
}

/** Rounded panels under the names and the labels, in `color1`; discs under the totals, in `color3`. */
export const cellPanels: TemplateSlots = {
  childrenFirstCell: <Panel />,
  childrenPlayerNameBehind: <Panel isBetweenLines />,
  childrenItemBehind: <Panel />,
  childrenSigmaBehind: <Panel isTotal />,
  childrenFinalScoreBehind: <Panel isTotal isDisc isBetweenLines />,
};

const margin = scale(4);

const styles = StyleSheet.create({
  cell: { pointerEvents: "none" },
  rectangle: { position: "absolute", inset: margin, borderRadius: scale(8) },
});
