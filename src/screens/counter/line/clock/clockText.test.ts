/*
 * Checks the clock's text for zero, padded fields, hours and negative times.
 */
import { clockText } from "./clockText";

test.each([
  [0, "0:00"],
  [5, "0:05"],
  [600, "10:00"],
  [3600, "1:00:00"],
  [36303, "10:05:03"],
  [-5, "-0:05"],
  [-3665, "-1:01:05"],
])("%d seconds read %s", (time, text) => expect(clockText(time)).toBe(text));
