/*
 * Runs pulls and leaving against the real counter store, with the clock faked so that played time
 * can be worked out to the millisecond. Each test puts a game with 60 seconds already played into
 * the store, acts on it, and then reads back the current game or, after leaving, the saved one.
 */
import { defaultCounterSettings } from "@/core/constants";
import type { GameRecord } from "@/core/records";
import { getAllGames } from "@/core/storage";
import { useStoreCounter } from "@/core/stores";
import { makeGame } from "@/core/testing/games";
import { keyValueStore } from "@/platform/keyValueStore";
import { leaveCounter, onRefresh } from "./playTime";

const now = Date.parse("Wed, 01 Jan 2025 08:00:00 GMT");
const counter = () => useStoreCounter.getState();

const play = (game: Partial<GameRecord>, durationCalculationValue = true) =>
  counter().setCurrentGame(
    makeGame({
      duration: 60_000,
      settings: { ...defaultCounterSettings, durationCalculationValue },
      ...game,
    }),
  );

beforeEach(() => {
  keyValueStore.clearAll();
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

// Ten seconds have run since the status was stamped, so the pause books 60,000 + 10,000 = 70,000.
// The five seconds that pass while paused are not counted: the second pull keeps 70,000 and only
// stamps the new start.
test("a pull pauses the game with the time played, and the next one lets it go on", () => {
  play({ status: true, isStatusTimestamp: now - 10_000 });
  onRefresh();
  expect(counter().currentGame).toMatchObject({ status: false, duration: 70_000 });
  jest.advanceTimersByTime(5000);
  onRefresh();
  expect(counter().currentGame).toMatchObject({
    status: true,
    duration: 70_000,
    isStatusTimestamp: now + 5000,
  });
});

// The stamp lies an hour ahead of the clock, so the time since then is negative; the duration must
// stay at 60,000 instead of shrinking.
test("a clock set back takes no time away", () => {
  play({ status: true, isStatusTimestamp: now + 3_600_000 });
  onRefresh();
  expect(counter().currentGame).toMatchObject({ status: false, duration: 60_000 });
});

test.each([
  ["automatic", true, { status: false, duration: 70_000 }],
  ["manual", false, { status: true, duration: 60_000 }],
])("leaving a game with %s duration adds pending points first", (_, isAutomatic, left) => {
  play({ status: true, isStatusTimestamp: now - 10_000 }, isAutomatic);
  // These points are still pending when the counter is left. They must appear as the second score
  // cell in both cases, while only the automatic duration also pauses the game.
  counter().updatePointsPlayer("ada", 5);
  leaveCounter();
  expect(getAllGames()[0]).toMatchObject({
    ...left,
    players: [{ scores: [0, 5], isLastActivePlayer: true }],
  });
});
