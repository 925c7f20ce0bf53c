import { cutLines } from "./cutLines";

const lines = ["Race for ", "the Galaxy ", "again"].map((text) => ({ text, width: text.length * 10 }));

test.each([
  ["all of them fit", undefined, "...", ["Race for", "the Galaxy", "again"]],
  ["one line ends in the ellipsis", 1, "...", ["Race for t..."]],
  ["one line without ellipsis is filled up", 1, "", ["Race for the"]],
  ["the second line takes what follows", 2, "...", ["Race for", "the Galaxy..."]],
])("%s", (_, maxLines, ellipsis, expected) => {
  expect(cutLines(lines, 120, maxLines, ellipsis)).toEqual(expected);
});
