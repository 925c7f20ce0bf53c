import { StyleSheet } from "react-native";
import { c, sc, scale } from "@/theme";

const { height, borderWidth, fontFamily, fontSize } = sc.buttonWide;

/** What a field's frame leaves to its content. */
const contentHeight = height - 2 * borderWidth;

/** Where typed text begins when nothing stands before it; captions and placeholders stand a little further in. */
export const textStart = sc.buttonWide.paddingHorizontal;
export const captionInset = scale(3);

const { padding, aspectRatio } = sc.squareForm;

export const fieldStyles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center" },
  text: { fontFamily: fontFamily.placeholder, fontSize: fontSize.title },
  /** The frame shows the focus, so the browser's outline goes. */
  input: { ...c.sizeFull, padding: 0, outlineWidth: 0, outlineStyle: "solid" },

  /** The room of a square at a field's end, the square, and a glyph among others on it. */
  square: { height: contentHeight, width: aspectRatio * contentHeight, padding },
  face: { flex: 1, alignItems: "center", justifyContent: "center", ...sc.iconSquareBorder },
  glyph: { position: "absolute" },
});
