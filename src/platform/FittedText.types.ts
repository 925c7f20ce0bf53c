import type { TextProps } from "react-native";

export type FittedTextProps = TextProps & {
  /** One when left out. */
  numberOfLines?: number;
  /** The box that the text has, where the caller knows it: then nothing waits for the layout. */
  width?: number;
  height?: number;
  /** The smallest share of its size to which a text shrinks before it is cut. */
  minimumFontScale?: number;
  /** Texts that are drawn beside it in the same box: with a known width, one line takes the size that all of them fit. */
  alike?: readonly string[];
  /** The smallest share of its size to which it shrinks for their sake; as far as they need when left out. */
  minimumAlikeScale?: number;
  /**
   * How many times narrower the letters of one line become, where its width is known, before they shrink; with
   * `alike`, those of all. Not for texts with a smallest size.
   */
  mostSqueezed?: number;
};
