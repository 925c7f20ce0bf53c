/*
 * Pins down how typed text becomes a cell's number and how a cell is shown again.
 */
import { toCell, toText } from "./cellText";

test.each([
  ["", ""],
  ["12", 12],
  ["007", 7],
  ["-5", -5],
  // Some keyboards type the minus of books.
  ["−5", -5],
  // East Asian keyboards.
  ["１２", 12],
  ["－５", -5],
  ["ー５", -5],
  ["-", 0],
  ["-0", 0],
  ["12a", 12],
  ["1.5", 1],
  ["9e9", 9],
])("typed %j stands for %j", (text, cell) => {
  // toBe tells -0 from 0, so "-" and "-0" must give a plain 0.
  expect(toCell(text)).toBe(cell);
});

test.each([
  ["1,5", 1.5],
  ["1.", 1],
  [",5", 0.5],
  ["1,2,3", 1.2],
  ["１．５", 1.5],
])("where fractions count, typed %j stands for %j", (text, cell) => {
  // Reading stops at the second separator: "1,2,3" gives 1.2.
  expect(toCell(text, true)).toBe(cell);
});

test("a cell can be typed again as it is shown", () => {
  expect(toText(1234)).toBe("1234");
  expect(toText(-1.5, ",")).toBe("-1,5");
});
