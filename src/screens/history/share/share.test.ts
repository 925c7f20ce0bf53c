/*
 * Takes games through the whole exchange without a camera: stringQrCode makes the text that
 * handleScan reads. A good code must change storage, history, current game and modal together, a
 * bad one none of those checked. The last test covers the drawing of the code.
 */
import { defaultCounterSettings } from "@/core/constants";
import type { GameRecord } from "@/core/records";
import { addStoredGame, getAllGames } from "@/core/storage";
import { useStoreCounter, useStoreHistoryGames, useStoreModal } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import { keyValueStore } from "@/platform/keyValueStore";
import { randomUuid } from "@/platform/uuid";
import { stringQrCode } from "../compact";
import { handleScan } from "./handleScan";
import { qrDrawing } from "./qrDrawing";

jest.useFakeTimers();

/**
 * Fresh ids keep a scanned game from replacing the stored one, and the setting agrees with the
 * single player.
 */
const playedOn = (day: number, scores = [0, 5]): GameRecord =>
  makeGame({
    id: randomUuid(),
    updatedAt: new Date(Date.UTC(2025, 0, day)).toUTCString(),
    players: [makePlayer({ uuid: randomUuid(), scores })],
    settings: { ...defaultCounterSettings, numberOfPlayersValue: 1 },
  });

const stored = playedOn(10);

beforeEach(() => {
  keyValueStore.clearAll();
  addStoredGame(stored);
  useStoreCounter.getState().setCurrentGame(stored);
  useStoreModal.getState().openModalCamera();
});

test.each([
  ["a newer", playedOn(11)],
  ["an older", playedOn(9)],
])("%s game is taken in, and the newest of all becomes current", (_, game) => {
  expect(handleScan(stringQrCode(game))).toBe(true);
  const games = getAllGames();
  expect(games.map(({ id }) => id).sort()).toEqual([game.id, stored.id].sort());
  expect(useStoreHistoryGames.getState().historyGames).toEqual(games);
  // The first game is the newest: the scanned one for day 11, the stored one for day 9.
  expect(useStoreCounter.getState().currentGame).toEqual(games[0]);
  expect(useStoreModal.getState().visible).toBe(false);
});

// The last text is a whole game but for its id. The camera stays open after a refusal, ready for
// another code.
test.each([
  ["an address", "https://example.org"],
  ["no game", btoa("[]")],
  ["a settings key for an id", stringQrCode({ ...playedOn(11), id: "globalSettings" })],
])("a code that holds %s changes nothing", (_, text) => {
  expect(handleScan(text)).toBe(false);
  expect(getAllGames()).toEqual([stored]);
  expect(useStoreModal.getState().type).toBe("camera");
});

test("a code has its quiet zone, and a game of many turns has none", () => {
  const drawing = qrDrawing(stringQrCode(playedOn(1)));
  // Four empty modules put the first dark one at 4, 4, where the finder pattern's top edge runs
  // for 7.
  expect(drawing?.path).toMatch(/^M4 4h7v1h-7z/);
  expect(qrDrawing(stringQrCode(playedOn(1, Array(1000).fill(100))))).toBeUndefined();
});
