/** Scripts that stand taller than Latin letters, or sit higher on their line. */
const sizes: Record<string, { factor: number; shift?: number }> = {
  el: { factor: 0.95 },
  hi: { factor: 0.85 },
  ja: { factor: 0.82 },
  ko: { factor: 0.85, shift: 0.15 },
  th: { factor: 0.85 },
  "zh-CN": { factor: 0.85 },
  "zh-TW": { factor: 0.85 },
};

/** The measures of a line of outlined text that fills a box of the given height. */
export function letterSizes(height: number, language: string) {
  const { factor, shift = 0.03 } = sizes[language] ?? { factor: 1 };
  const fontSize = 0.8 * height * factor;
  return {
    fontSize,
    shiftDown: shift * fontSize,
    outlineWidth: 0.12 * fontSize,
    shadowOffset: 0.06 * fontSize,
  };
}
