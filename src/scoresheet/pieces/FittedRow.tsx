import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";

type FittedRowProps = { width: number; children: ReactNode };

/** Words and drawings on one line, flush right; where they are too long, all of it is drawn smaller. */
export function FittedRow({ width, children }: FittedRowProps) {
  const [natural, setNatural] = useState(width);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setNatural(nativeEvent.layout.width);
  return (
    <View onLayout={measure} style={[styles.row, { transform: [{ scale: Math.min(1, width / natural) }] }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", alignSelf: "flex-end", transformOrigin: "right" },
});
