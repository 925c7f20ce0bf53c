/*
 * Draws a text at the largest size that its box allows, along one of two paths. With a known width
 * and plain text, the size and the line breaks are worked out while rendering; otherwise an effect
 * reads the width from the layout and writes the size straight to the element. Both paths share
 * one fitting function, which measures the letters in shares of the font size and turns the result
 * back into pixels.
 */
import { useLayoutEffect, useRef } from "react";
import { StyleSheet, type Text as SystemText, type TextStyle } from "react-native";
import type { FittedTextProps } from "./FittedText.types";
import { fitText, shareAmong, squeezed, type TextBox } from "./fitText";
import { useLetters } from "./letters.web";
import { Text } from "./Text";
import { followRoom } from "./textRoom.web";

/** A text that is drawn smaller where it would not fit its box, and is cut only after that. */
export function FittedText(props: FittedTextProps) {
  const { children, width } = props;
  const text = typeof children === "number" ? `${children}` : children;
  // A number counts as text, but nested elements or several children side by side do not: they go
  // by the layout even with a known width.
  return width !== undefined && typeof text === "string" ? (
    <TextInBox {...props} text={text} width={width} />
  ) : (
    <TextInLayout {...props} />
  );
}

/**
 * Letters that a face lacks come from another one, whose lines are far higher than the measured ones.
 * These heights, in shares of the size, are enough for their marks.
 */
const lineHeights: [RegExp, number][] = [
  [/[\u0e00-\u0e7f]/, 1.45],
  [/[\u0900-\u097f]/, 1.4],
  [/[\u1ea0-\u1ef9]/, 1.25],
  [/[\u0370-\u052f\u1100-\u11ff\u3040-\u30ff\u3130-\u318f\u3400-\u9fff\uac00-\ud7af]/, 1.2],
];

/**
 * The list runs from the highest script to the lowest, so a text that mixes Thai and Japanese gets
 * 1.45, not 1.2. Undefined when no listed script occurs.
 */
const lineHeightOf = (text: string) => lineHeights.find(([script]) => script.test(text))?.[1];

/** Finds the size and the lines of a text in its style. */
function useFit(style: TextStyle, minimumFontScale = 0) {
  const letters = useLetters(style);
  const { fontSize: designedSize = 14, lineHeight, letterSpacing } = style;

  return (text: string, box: TextBox) => {
    // Widths here are shares of the font size, so the spacing must be one too: 0.5 at size 20 adds
    // 0.025 for each character.
    const spacing = (letterSpacing ?? 0) / designedSize;
    // A single line keeps its height, which often centres it.
    const shareOfLine =
      box.numberOfLines > 1 ? (lineHeight ? lineHeight / designedSize : lineHeightOf(text)) : undefined;
    const measured = {
      widthOf: (word: string) => letters.widthOf(word) + word.length * spacing,
      lineHeight: shareOfLine ?? letters.lineHeight,
    };
    const { fontSize, lines, isFitting } = fitText(
      text,
      box,
      measured,
      designedSize,
      designedSize * minimumFontScale || 1,
    );
    const share = fontSize / designedSize;
    // With several lines the height shrinks along with the letters: 30 at size 20 is a share of
    // 1.5, which makes 24 at size 16. A single line passes on the height of its style unchanged.
    const fitted = {
      fontSize,
      lineHeight: shareOfLine ? shareOfLine * fontSize : lineHeight,
      letterSpacing: letterSpacing && letterSpacing * share,
    };
    return { fitted, lines, isFitting };
  };
}

type TextInBoxProps = FittedTextProps & { text: string; width: number };

function TextInBox({ text, width, height, numberOfLines = 1, ...rest }: TextInBoxProps) {
  const { minimumFontScale, alike = [], minimumAlikeScale, mostSqueezed = 1, ...props } = rest;
  const style = StyleSheet.flatten(props.style) ?? {};
  const fitIn = useFit(style, minimumFontScale);

  const fitAmong = (width: number) => {
    const box = { width, height, numberOfLines };
    const fit = fitIn(text, box);
    if (alike.length > 0) {
      const { fontSize: designedSize = 14 } = style;
      // Each of the other texts is fitted to the same box, and only its share of the designed size
      // counts.
      const others = alike.map((other) => fitIn(other, box).fitted.fontSize / designedSize);
      const own = fit.fitted.fontSize / designedSize;
      fit.fitted.fontSize = designedSize * shareAmong(own, others, minimumAlikeScale);
    }
    return fit;
  };
  const { fitted, lines, isFitting } = fitAmong(mostSqueezed * width);
  // The first fit pretends that the box is wider by the full squeeze; this one takes the real
  // width. If they give 20 and 16, the letters need a squeeze of 1.25, and the box below is laid
  // out 1.25 times as wide. Where both give the same size, the quotient is 1.
  const squeeze = mostSqueezed > 1 ? fitted.fontSize / fitAmong(width).fitted.fontSize : 1;

  return isFitting ? (
    <Text
      {...props}
      style={[
        props.style,
        styles.exact,
        styles.broken,
        fitted,
        { width: squeeze * width },
        squeezed(style, squeeze),
      ]}
    >
      {lines.join("\n")}
    </Text>
  ) : (
    <Text
      {...props}
      numberOfLines={numberOfLines}
      style={[props.style, styles.exact, fitted, { width, maxHeight: height }]}
    >
      {text}
    </Text>
  );
}

/** Without a known width the size follows from what the layout leaves to the text. */
function TextInLayout({ height, numberOfLines = 1, minimumFontScale, ...rest }: FittedTextProps) {
  const { alike: _, minimumAlikeScale: __, mostSqueezed: ___, ...props } = rest;
  const ref = useRef<SystemText>(null);
  const isShrunk = useRef(false);
  const style = StyleSheet.flatten(props.style) ?? {};
  const fitIn = useFit(style, minimumFontScale);

  // Without a dependency list this runs after each render, as text, style or box may have changed.
  // What followRoom returns serves as the cleanup.
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    const draw = ({ fontSize = 14, lineHeight, letterSpacing }: TextStyle) => {
      element.style.fontSize = `${fontSize}px`;
      if (lineHeight) element.style.lineHeight = `${lineHeight}px`;
      if (letterSpacing) element.style.letterSpacing = `${letterSpacing}px`;
    };
    return followRoom({
      element,
      drawDesigned: () => {
        if (isShrunk.current) draw(style);
      },
      // A text that fits at its designed size writes nothing here, so an earlier smaller size goes
      // away only through drawDesigned, which has to come first.
      drawFitted: (width) => {
        const { fitted } = fitIn(element.textContent, { width, height, numberOfLines });
        isShrunk.current = fitted.fontSize < (style.fontSize ?? 14);
        if (isShrunk.current) draw(fitted);
      },
    });
  });

  return <Text ref={ref} {...props} numberOfLines={numberOfLines} style={[props.style, styles.exact]} />;
}

const styles = StyleSheet.create({
  // Letters as wide as measured.
  exact: { textRendering: "geometricPrecision" } as object,
  // The lines are broken already.
  broken: { whiteSpace: "pre" } as object,
});
