/*
 * Lays a vector drawing, centred and fitted to the column's width and the given row's own height,
 * over the whole of a player's cell.
 */
import { StyleSheet, View } from "react-native";
import { u } from "@/theme";
import { ImageCustom } from "../frame/ImageCustom";
import { useSheet } from "../frame/sheet";
import type { ScoreDrawing } from "../items";

type CellIconProps = { icon?: ScoreDrawing; row: number };

/** A drawing under what a player's cell shows, in `color1`. */
export function CellIcon({ icon, row }: CellIconProps) {
  const { look, layout } = useSheet();
  return (
    <View style={[u.absoluteFill, u.centerContent, styles.layer]}>
      <ImageCustom
        data={icon}
        widthContainer={layout.widthColumn}
        heightContainer={layout.heightRow(row)}
        colorSvg={look.color1}
      />
    </View>
  );
}

/**
 * The layer fills the cell, so touches have to pass through it.
 */
const styles = StyleSheet.create({ layer: { pointerEvents: "none" } });
