export type MeasuredLine = { text: string; width: number };

/** Letters with their marks, joined ones (also by an Indic virama) and flags, none of which may be halved. */
const wholeLetter = /\p{RI}{2}|.(?:\p{M}*[\u094d\u200d]\P{M})*\p{M}*/gsu;

export const lettersOf = (text: string): string[] => text.match(wholeLetter) ?? [];

/** As much of a text as stands on one line, with the ellipsis where something is missing. */
export function cutLine(text: string, width: number, ellipsis: string, widthOf: (text: string) => number) {
  // Widths that were computed back and forth differ in their last digits.
  if (widthOf(text) <= width + 0.01) return text;
  const letters = lettersOf(text);
  const room = width - widthOf(ellipsis);
  while (letters.length > 0 && widthOf(letters.join("")) > room) letters.pop();
  return letters.join("").trimEnd() + ellipsis;
}

/**
 * The lines to draw of a text that was laid out without a limit. A text that goes on after the last
 * allowed line fills that line up to where the ellipsis still fits, counted in average letters.
 */
export function cutLines(lines: MeasuredLine[], width: number, maxLines = Infinity, ellipsis = ""): string[] {
  const texts = lines.map((line) => line.text.trimEnd());
  if (texts.length <= maxLines) return texts;

  const letters = lines.reduce((sum, line) => sum + line.text.length, 0);
  const letterWidth = widthOfAll(lines) / Math.max(letters, 1);
  const widthOf = (text: string) => text.length * letterWidth * (text === ellipsis ? widthOfDot : 1);
  const rest = lines
    .slice(maxLines - 1)
    .map((line) => line.text)
    .join("");
  return [...texts.slice(0, maxLines - 1), cutLine(rest.trimEnd(), width, ellipsis, widthOf)];
}

/** In shares of a letter. */
const widthOfDot = 0.5;

export const widthOfAll = (lines: MeasuredLine[]) => lines.reduce((sum, line) => sum + line.width, 0);

/** By how much letters shrink, at most to a given share, so that a line of them fits. */
export const shrunkShare = (lineWidth: number, width: number, smallestShare = 1) =>
  lineWidth > width ? Math.max(smallestShare, width / lineWidth) : 1;
