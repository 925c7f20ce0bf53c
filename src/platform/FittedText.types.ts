import type { TextProps } from "react-native";

export type FittedTextProps = TextProps & {
  /** One when left out. */
  numberOfLines?: number;
  /** The box that the text has, where the caller knows it: then nothing waits for the layout. */
  width?: number;
  height?: number;
  /** The smallest share of its size to which a text shrinks before it is cut. */
  minimumFontScale?: number;
};
