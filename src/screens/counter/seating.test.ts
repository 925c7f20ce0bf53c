/*
 * Checks the order of the cards and their coordinates. The helpers build players whose uuid and
 * position count up from 1 and join the ordered uuids into one string, so that an expected value
 * reads like the cards on the screen, row by row from the left.
 */
import { defaultCounterSettings } from "@/core/constants";
import type { CounterSettings } from "@/core/records";
import { makePlayer } from "@/core/testing/games";
import { cardOrder, cardPosition } from "./seating";

const playersWithRanks = (ranks: number[]) =>
  ranks.map((ranking, index) => makePlayer({ uuid: `${index + 1}`, position: index + 1, ranking }));

const seats = (ranks: number[], orientation: "portrait" | "landscape", settings: object) =>
  cardOrder(
    {
      players: playersWithRanks(ranks),
      settings: { ...defaultCounterSettings, ...settings } as CounterSettings,
    },
    orientation,
    ({ ranking }) => ranking,
  )
    .map(({ uuid }) => uuid)
    .join(" ");

const equalRanks = (length: number) => Array.from({ length }, () => 1);

// Five players clockwise: the right side takes floor(5 / 2) = 2 of them, 2 and 3, and the left
// side is 1 followed by the rest reversed, 5 and 4. The rows are then 1 2, 5 3 and 4 alone.
test.each([
  [1, "1", "1"],
  [2, "1 2", "1 2"],
  [3, "1 2 3", "1 3 2"],
  [4, "1 2 4 3", "1 4 2 3"],
  [5, "1 2 5 3 4", "1 5 2 4 3"],
  [6, "1 2 6 3 5 4", "1 6 2 5 3 4"],
  [7, "1 2 7 3 6 4 5", "1 7 2 6 3 5 4"],
  [12, "1 2 12 3 11 4 10 5 9 6 8 7", "1 12 2 11 3 10 4 9 5 8 6 7"],
])("%i players sit around a device lying on its side", (numberOfPlayers, clockwise, counterclockwise) => {
  const ranks = equalRanks(numberOfPlayers);
  expect(seats(ranks, "landscape", { directionValue: true })).toBe(clockwise);
  expect(seats(ranks, "landscape", { directionValue: false })).toBe(counterclockwise);
});

// Seats 1 and 3 share a rank. The sort is stable, so they keep their seat order in both
// directions, and an unknown value leaves the players as they are.
test.each([
  ["standard", "1 2 3"],
  ["ranking", "2 1 3"],
  ["reverseRanking", "1 3 2"],
  ["anything else", "1 2 3"],
])("the display order %p of the places 2, 1, 2 shows the seats %s", (displayOrderValue, order) => {
  expect(seats([2, 1, 2], "portrait", { displayOrderValue })).toBe(order);
});

test("the last of an odd number lies in the middle of its row", () => {
  const size = { widthCard: 100, heightCard: 40 } as Parameters<typeof cardPosition>[3];
  const at = (place: number) => cardPosition(place, 3, "landscape", size, 10);
  // Place 2 of three is alone in row 1 and gets column 0.5: left is 0.5 * (100 + 10) = 55, top is
  // 40 + 10 = 50.
  expect([at(0), at(1), at(2)]).toEqual([
    { left: 0, top: 0 },
    { left: 110, top: 0 },
    { left: 55, top: 50 },
  ]);
});
