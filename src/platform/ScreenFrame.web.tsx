import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useScreenSize } from "./screen";

/** Holds the whole application; on a wide window it stands in the middle of its surroundings' colour. */
export function ScreenFrame({ children, surroundings }: { children: ReactNode; surroundings: string }) {
  const { width } = useScreenSize();
  return (
    <View style={[styles.surroundings, { backgroundColor: surroundings }]}>
      <View style={[styles.frame, { width }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  surroundings: { flex: 1, alignItems: "center" },
  frame: { flex: 1, overflow: "hidden" },
});
