/*
 * Checks dayAndMonth in five languages: a bare two-digit day, then a short month with its first
 * letter capitalised.
 */
import { dayAndMonth } from "./dayAndMonth";

test.each([
  ["en", "05", "Jan"],
  ["ja", "05", "1月"],
  ["cs", "05", "Led"],
  ["fr", "05", "Janv."],
  ["ar-EG", "05", "يناير"],
])("in %s the fifth of January reads %s %s", (language, day, month) => {
  expect(dayAndMonth(new Date(2026, 0, 5), language)).toEqual([day, month]);
});
