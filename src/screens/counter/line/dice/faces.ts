import { narrowDigits } from "@/core/narrowDigits";

const pieces = (text: string) => narrowDigits(text).trim().split(/\s+/);

const numbersUpTo = (last: number) => Array.from({ length: last }, (_, index) => String(index + 1));

/** What a die can show: 1 to 6 by default, 1 to a single number, or the words as they stand. */
function facesOf(text: string): string[] {
  const words = pieces(text);
  const [first = ""] = words;
  if (first === "") return numbersUpTo(6);
  if (words.length === 1 && /^[1-9][0-9]?$/.test(first)) return numbersUpTo(Number(first));
  return words;
}

/** Rolls the die described by a text. */
export function randomValue(text: string): string {
  const faces = facesOf(text);
  return faces[Math.floor(Math.random() * faces.length)]!;
}

/** Whether every face of the die can be drawn with pips. */
export const showDiceIcons = (text: string) =>
  text.trim() === "" || pieces(text).every((piece) => /^[1-6]$/.test(piece));
