/*
 * Lays a strip of plants over the bottom of the vivarium sheet, ahead of everything in Template.
 * Light mode repeats a picture, dark mode a single-colour path; both take their height from the
 * band below the sheet.
 */
import { StyleSheet, View } from "react-native";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { drawing, ornament } from "../../items";
import { Frieze } from "../../pieces/Frieze";
import { ornamentPath } from "./paths";

export const VivariumSheet = () => <Template childrenTemplateAhead={<Undergrowth />} />;

const jungle = ornament(require("../../../../assets/games/vivarium/ornamentLight.png"));
const shadow = drawing(ornamentPath, 474, 55);

/** Grows over the band below the sheet; only single leaves reach higher. */
function Undergrowth() {
  // In light mode the band is 0.4 of the picture's height: a band of 72 gives 72 / 0.4 = 180, so
  // 108 rise above it. The dark path is exactly as high as the band.
  const { look, layout, mode } = useSheet();
  const height = layout.heightExtraBottom;
  return (
    <View style={styles.ground}>
      {mode === "light" ? (
        <Frieze ornament={jungle} height={height / 0.4} />
      ) : (
        <Frieze ornament={shadow} height={height} color={look.color1} />
      )}
    </View>
  );
}

/**
 * Without pointerEvents "none" the plants would catch touches meant for what they overlap.
 */
const styles = StyleSheet.create({
  ground: { position: "absolute", bottom: 0, zIndex: 50, pointerEvents: "none" },
});
