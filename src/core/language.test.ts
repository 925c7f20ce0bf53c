/*
 * Checks capitalizeFirstLetter with empty or missing text, an accented letter and a digit.
 */
import { capitalizeFirstLetter } from "./language";

test.each([
  ["", ""],
  [undefined, ""],
  ["ďakujem", "Ďakujem"],
  ["3 games", "3 games"],
])("%p begins with a capital as %p", (text, expected) => {
  expect(capitalizeFirstLetter(text)).toBe(expected);
});
