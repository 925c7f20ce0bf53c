export type OutlinedTextProps = {
  text: string;
  fontSize: number;
  color: string;
  /** Half of the outline lies outside the letters, half under them. */
  outlineWidth?: number;
  colorOutline?: string;
  colorShadow?: string;
  /** How far the shadow lies to the right of and below the letters. */
  shadowOffset?: number;
  textAlign?: "left" | "right" | "center";
  /** As many as the text needs when left out. */
  maxLines?: number;
  /** Ends a text that was cut; without it the text just stops. */
  ellipsis?: string;
  /** The smallest share of its size to which a single line shrinks before it is cut. */
  minimumFontScale?: number;
  /** Of the lines; outline and shadow lie outside. */
  width: number;
  /** That of the lines when left out. */
  height?: number;
  drawOutline?: boolean;
  drawShadow?: boolean;
};

export const outlinedFont = { fontFamily: "Geist-Black", letterSpacing: -0.4 };
