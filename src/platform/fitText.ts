import type { TextStyle } from "react-native";

export type TextBox = {
  width: number;
  /** As high as the lines are when left out. */
  height?: number;
  numberOfLines: number;
};

/** How large the letters of a font are, in shares of its size. */
export type Letters = {
  widthOf: (text: string) => number;
  lineHeight: number;
};

export type FittedLines = {
  fontSize: number;
  lines: string[];
  /** False where even the smallest allowed letters are too large. */
  isFitting: boolean;
};

/** What stays on one line, with the spaces after it. */
type Word = { text: string; width: number; widthAtEnd: number };

/** Chinese and Japanese break between any two letters, but keep closing and lengthening marks at the end. */
const unbroken =
  /[「『（]?[\u3040-\u30ff\u3400-\u9fff\uff00-\uffef][、。，．：；！？」』）ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ]*\s*|[^\s\u3040-\u30ff\u3400-\u9fff\uff00-\uffef]+\s*/g;

/** Made with the first Thai text, so that no other start pays for it. */
let thai: Intl.Segmenter | undefined;

/** Signs, digits and marks of repetition stay with the word before them. */
const startsThaiWord = (part: string, before: string) => /^[ก-ฯเ-ไ]/.test(part) && /[ก-๎]$/.test(before);

/** Thai is written without spaces between its words; phones without a Segmenter keep its phrases whole. */
function thaiWordsOf(phrase: string) {
  if (!/[ก-๎]/.test(phrase) || !("Segmenter" in Intl)) return [phrase];
  thai ??= new Intl.Segmenter("th", { granularity: "word" });
  const words: string[] = [];
  for (const { segment } of thai.segment(phrase)) {
    const before = words.at(-1);
    if (before === undefined || startsThaiWord(segment, before)) words.push(segment);
    else words[words.length - 1] += segment;
  }
  return words;
}

function wordsOf(text: string) {
  const words = (text.match(unbroken) ?? [text]).flatMap(thaiWordsOf);
  // In "Shop 2 / Harbor 3" no line begins with the last number.
  const last = words.length > 2 && /^\d+$/.test(words.at(-1)!) ? words.pop() : "";
  if (last) words[words.length - 1] += last;
  return words;
}

/** On how many lines a text can stand without a word being cut, but for one after its hyphen. */
export const mostLinesOf = (text: string) => text.split("\n").flatMap(wordsOf).flatMap(partsOf).length;

/** On how many it stands in a narrow column: signs such as "= +2" stay together, and so does Chinese. */
export const usualLinesOf = (text: string) =>
  text.split("\n").flatMap((line) => (/\p{L}/u.test(line) ? line.split(" ").flatMap(partsOf) : line)).length;

function measureWords(words: string[], widthOf: Letters["widthOf"]): Word[] {
  return words.map((text) => {
    const letters = text.trimEnd();
    const widthAtEnd = widthOf(letters);
    return { text, widthAtEnd, width: letters === text ? widthAtEnd : widthAtEnd + widthOf(" ") };
  });
}

/** Lines that take as many words as they hold, and the least width at which one of them takes another. */
function wrap(paragraphs: Word[][], width: number) {
  const lines: string[] = [];
  let nextWidth = Infinity;
  for (const words of paragraphs) {
    let filled = Infinity;
    for (const word of words) {
      const widthWithWord = filled + word.widthAtEnd;
      if (widthWithWord <= width) {
        lines[lines.length - 1] += word.text;
        filled += word.width;
      } else {
        nextWidth = Math.min(nextWidth, widthWithWord);
        lines.push(word.text);
        filled = word.width;
      }
    }
  }
  return { lines: lines.map((line) => line.trimEnd()), nextWidth };
}

/** The least width at which the words stand on that many lines, if they can. */
function narrowest(paragraphs: Word[][], numberOfLines: number) {
  let width = Math.max(...paragraphs.flat().map((word) => word.widthAtEnd));
  for (;;) {
    const { lines, nextWidth } = wrap(paragraphs, width);
    if (lines.length <= numberOfLines || nextWidth === Infinity) return width;
    width = nextWidth;
  }
}

/** The share of its size that a text takes among others like it, by the shares at which each would fit. */
export const shareAmong = (own: number, others: number[], least = 0) =>
  Math.min(own, Math.max(least, Math.min(...others)));

/** What draws a text's letters that many times narrower. */
export const squeezed = ({ transform = [] }: TextStyle, squeeze: number): TextStyle | false =>
  squeeze > 1 && typeof transform !== "string" && { transform: [...transform, { scaleX: 1 / squeeze }] };

/** Two letters at least on either side. */
const hyphenated = /\p{L}{2}-(?=\p{L}{2})/u;

const partsOf = (word: string) => word.match(/.*?\p{L}{2}-(?=\p{L}{2})|.+/gsu) ?? [word];

/** How much larger letters must become for a word to be broken after its hyphen. */
const worthABreak = 1.1;

/** The largest size, up to the designed one, at which all of a text stands in its box. */
export function fitText(
  text: string,
  box: TextBox,
  letters: Letters,
  designedSize: number,
  smallestSize = 1,
): FittedLines {
  const whole = fitWords(text, box, letters, designedSize, wordsOf);
  const isShrunk = whole.fontSize < designedSize && box.numberOfLines > 1;
  const broken =
    isShrunk && hyphenated.test(text)
      ? fitWords(text, box, letters, designedSize, (line) => wordsOf(line).flatMap(partsOf))
      : whole;
  const { fontSize, lines } = broken.fontSize > worthABreak * whole.fontSize ? broken : whole;
  return { fontSize: Math.max(fontSize, smallestSize), isFitting: fontSize >= smallestSize, lines };
}

function fitWords(
  text: string,
  box: TextBox,
  letters: Letters,
  designedSize: number,
  split: (line: string) => string[],
) {
  const ownLines = text.split("\n");
  const mostLines = Math.max(box.numberOfLines, ownLines.length);
  const paragraphs = ownLines.map((line) => {
    const words = mostLines > ownLines.length ? split(line) : [line];
    return measureWords(words, letters.widthOf);
  });
  let largest = 0;
  let width = 0;
  for (let count = paragraphs.length; count <= mostLines && largest < designedSize; count++) {
    const leastWidth = narrowest(paragraphs, count);
    const height = count * letters.lineHeight;
    const size = Math.min(designedSize, box.width / leastWidth, (box.height ?? Infinity) / height);
    if (size > largest) {
      largest = size;
      width = Math.max(leastWidth, box.width / size);
    }
  }
  const { lines } = wrap(paragraphs, width);
  // Next to a space a letter can take more room than at the end of a word.
  return { fontSize: Math.min(largest, box.width / Math.max(...lines.map(letters.widthOf))), lines };
}
