import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSheet } from "../frame/sheet";

/** A layer under the players' cells, from the first row to the last: for the slot behind the rows. */
export function BehindPoints({ children }: { children: ReactNode }) {
  const { layout } = useSheet();
  return <View style={[styles.layer, { left: layout.widthFirstColumn }]}>{children}</View>;
}

const styles = StyleSheet.create({
  layer: { position: "absolute", top: 0, right: 0, bottom: 0, overflow: "hidden", pointerEvents: "none" },
});
