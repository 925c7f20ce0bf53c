export type MeasuredLine = { text: string; width: number };

/**
 * The lines to draw of a text that was laid out without a limit. A text that goes on after the last
 * allowed line fills that line up to where the ellipsis still fits, counted in average letters.
 */
export function cutLines(lines: MeasuredLine[], width: number, maxLines = Infinity, ellipsis = ""): string[] {
  const texts = lines.map((line) => line.text.trimEnd());
  if (texts.length <= maxLines) return texts;

  const letters = lines.reduce((sum, line) => sum + line.text.length, 0);
  const letterWidth = lines.reduce((sum, line) => sum + line.width, 0) / Math.max(letters, 1);
  // Dots are about half as wide as letters.
  const room = Math.floor(width / letterWidth - ellipsis.length / 2);
  const rest = [
    ...lines
      .slice(maxLines - 1)
      .map((line) => line.text)
      .join(""),
  ];
  return [...texts.slice(0, maxLines - 1), rest.slice(0, room).join("").trimEnd() + ellipsis];
}
