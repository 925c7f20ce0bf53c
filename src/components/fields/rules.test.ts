/*
 * Pins down the field rules that work without rendering: stepping through choices, swapping
 * players, adding and removing dice, and typing parts of a duration. The functions are called
 * directly with plain values.
 */
import { clockItems, displayOrderItems } from "@/theme";
import { rowAbove, rowBelow } from "./accessories/swapTargets";
import { nextItem } from "./choices/nextItem";
import { diceSquare } from "./dice/diceRules";
import { canBeTyped, durationWith, nothingTyped, partsOf } from "./moments/durationParts";

test("clocks and display orders step round, and an unknown value leads to the first", () => {
  // Steps once from each item, so the result is the list moved on by one place, with the first
  // value at the end.
  const roundOf = <Item extends { value: unknown }>(items: Item[]) =>
    items.map((item) => nextItem(items, item.value).value);

  expect(roundOf(clockItems)).toEqual([
    "continuousStopwatch",
    "instantTimer",
    "continuousTimer",
    "instantStopwatch",
  ]);
  expect(roundOf(displayOrderItems)).toEqual(["ranking", "reverseRanking", "standard"]);
  // The cast lets a value outside the list past the type check.
  expect(nextItem(displayOrderItems, "?" as "standard").value).toBe("standard");
});

test("at the ends the first and the last player trade places", () => {
  // The second argument is the last index, not the number of players: 3 stands for four rows.
  expect([0, 1, 3].map((index) => rowAbove(index, 3))).toEqual([3, 0, 2]);
  expect([0, 2, 3].map((index) => rowBelow(index, 3))).toEqual([1, 3, 0]);
});

// With four dice, die 1 keeps its "add" badge although the count stays at 4.
test.each([
  // die, dice, dice after a press, badge
  [1, 1, 2, "add"],
  [1, 3, 4, "add"],
  [1, 4, 4, "add"],
  [2, 3, 3, undefined],
  [3, 3, 2, "remove"],
  [2, 2, 1, "remove"],
] as const)("die %i of %i leads to %i dice", (die, dice, countAfterPress, badge) => {
  expect(diceSquare(die, dice)).toMatchObject({ countAfterPress, badge });
});

test("a typed part of a duration replaces only that part", () => {
  const stored = 3_723_500; // 1 h 2 min 3.5 s
  expect(partsOf(stored)).toEqual({ days: 0, hours: 1, minutes: 2 });
  expect(durationWith(nothingTyped, stored)).toBe(stored);
  // Five minutes replace two, which adds 180,000 ms; the hour and the 3.5 s stay.
  expect(durationWith({ ...nothingTyped, minutes: "5" }, stored)).toBe(3_903_500);
  expect(durationWith({ ...nothingTyped, minutes: "５" }, stored)).toBe(3_903_500);
  // 100 days are more than can be typed, yet they stay because only the hours were typed; 2 min
  // 3.5 s are left of the rest.
  expect(durationWith({ ...nothingTyped, hours: "0" }, 100 * 86_400_000 + stored)).toBe(
    100 * 86_400_000 + 123_500,
  );
});

test("a part takes digits up to its largest value", () => {
  // Empty text counts as 0 and passes, while "1e1" is refused for its letter although `Number`
  // would read it as 10.
  expect(["", "2", "２３", "24", "-1", "1e1", "x"].map((text) => canBeTyped(text, 23))).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});
