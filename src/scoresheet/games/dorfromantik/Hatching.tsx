import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { u } from "@/theme";
import { useSheet } from "../../frame/sheet";

/** Slanted lines through a square of 100, and beyond. */
const lines = Array.from({ length: 25 }, (_, index) => `M${index * 12 - 100} 100l100-100`).join("");

/** A cell in which there is nothing to fill in. */
export function Hatching() {
  const { look, mode } = useSheet();
  return (
    <Svg
      aria-hidden
      width="100%"
      height="100%"
      viewBox="0 0 100 100"
      preserveAspectRatio="xMidYMid slice"
      style={[styles.cell, mode === "dark" && styles.dark]}
    >
      <Path d={lines} stroke={look.color7} strokeWidth={2.5} strokeOpacity={mode === "dark" ? 0.4 : 0.8} />
    </Svg>
  );
}

const styles = StyleSheet.create({ cell: u.absoluteFill, dark: { backgroundColor: "#000" } });
