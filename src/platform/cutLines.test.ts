/*
 * Checks how laid-out lines are limited in number and how a single line is cut between whole
 * letters.
 */
import { cutLine, cutLines } from "./cutLines";

const lines = ["Race for ", "the Galaxy ", "again"].map((text) => ({ text, width: text.length * 10 }));

// The average letter is 250 / 25 = 10 wide and the three dots take 15, so 105 of 120 remain: ten
// letters, "Race for t".
test.each([
  ["all of them fit", undefined, "...", ["Race for", "the Galaxy", "again"]],
  ["one line ends in the ellipsis", 1, "...", ["Race for t..."]],
  ["one line without ellipsis is filled up", 1, "", ["Race for the"]],
  ["the second line takes what follows", 2, "...", ["Race for", "the Galaxy..."]],
])("%s", (_, maxLines, ellipsis, expected) => {
  expect(cutLines(lines, 120, maxLines, ellipsis)).toEqual(expected);
});

test.each([
  ["it fits", "Alexander", 9, ".", "Alexander"],
  ["the ellipsis takes room too", "Alexander", 8, ".", "Alexand."],
  ["a Hindi letter can join two consonants and a vowel", "शक्ति", 4, "", "श"],
  ["a Thai letter keeps its tone", "มาน้อง", 3, "", "มา"],
  ["a family is one letter", "Ann 👩‍👧", 6, "", "Ann"],
  ["a flag too", "Ann 🇩🇪", 6, "", "Ann"],
])("whole letters: %s", (_, text, width, ellipsis, expected) => {
  // Widths here are UTF-16 units: the flag takes four, so its text is 8 wide.
  expect(cutLine(text, width, ellipsis, (letters) => letters.length)).toBe(expected);
});
