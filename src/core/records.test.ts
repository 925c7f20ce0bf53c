/*
 * Compares flat records as sorted JSON text, so 1 and "1" differ, as does an additional key.
 */
import { areFlatObjectsEqual } from "./records";

test("settings are equal by their values, not by the order of their keys", () => {
  expect(areFlatObjectsEqual({ a: 1, b: "" }, { b: "", a: 1 })).toBe(true);
  expect(areFlatObjectsEqual({ a: 1 }, { a: "1" })).toBe(false);
  expect(areFlatObjectsEqual({ a: 1 }, { a: 1, b: 1 })).toBe(false);
});
