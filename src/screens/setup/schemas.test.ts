/*
 * Runs typed text through one schema, built from the default settings with two values replaced,
 * and compares what comes out. The table feeds it a single field at a time and expects either the
 * parsed value or the message of the first issue. The last test covers the player rows, which go
 * through as objects.
 */
import { defaultCounterSettings } from "@/core/constants";
import { createDynamicSchema } from "./schemas";

/**
 * These two values reappear in the rows with blank input: an empty player count gives 5 and blank
 * dice faces give "A B".
 */
const schema = createDynamicSchema({ ...defaultCounterSettings, dice1Value: "A B", numberOfPlayersValue: 5 });

test.each([
  ["numberOfPlayersValue", "", 5],
  ["numberOfPlayersValue", "3,", 3],
  ["numberOfPlayersValue", "-3", 3],
  ["numberOfPlayersValue", "４", 4],
  ["numberOfPlayersValue", "12.5", "Must be an integer."],
  ["numberOfPlayersValue", "13", "Cannot exceed 12."],
  ["instantTimerValue", "-", 0],
  ["instantTimerValue", "400000.5", "Cannot exceed 359999."],
  ["delayBeforeAddingPointsValue", "2,5", 2.5],
  ["delayBeforeAddingPointsValue", "0.5", "Cannot be less than 1s."],
  ["multiplierFactorLongPressValue", "1 000", 1000],
  ["multiplierFactorLongPressValue", "1,000", "Cannot be less than 2."],
  ["incrementDown0Value", "", -1],
  ["incrementUp1Value", "-7", -7],
  ["incrementUp1Value", "－７", -7],
  ["incrementUp1Value", "-", "Must be a number."],
  ["scoreInitialValue", "-100000", "Cannot be less than -99999."],
  ["dice1Value", "  ", "A B"],
  ["displayOrderValue", "zigzag", "standard"],
  ["clockValue", "sundial", "instantStopwatch"],
  ["gameNameValue", "  ", ""],
  ["gameNameValue", "x".repeat(51), "Cannot exceed 50 characters."],
])("%s typed as '%s' gives %p", (name, typed, expected) => {
  const { data, error } = schema.safeParse({ [name]: typed });
  // Reading only the first issue also pins the order of the checks: 12.5 players is both a
  // fraction and above 12, and the integer message has to come first.
  expect(error ? error.issues[0]?.message : data?.[name as keyof typeof data]).toBe(expected);
});

test("score cells pass as they are, names are not trimmed, and what only the view needs is left out", () => {
  const row = { name: " ", placeholder: "Ada", color: "teal", scores: ["", 4, 0] };
  expect(schema.parse({ players: [{ ...row, colorSelector: true }] }).players).toEqual([row]);
});
