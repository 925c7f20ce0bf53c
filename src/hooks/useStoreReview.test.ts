/*
 * Runs the request for a review against a mocked store and real marks in the storage. The number
 * of games is set directly, and the marks written by one call decide what the next one does.
 */
import type { GameRecord } from "@/core/records";
import { clearAll, getStoreReview } from "@/core/storage";
import { useStoreGames } from "@/core/stores";
import { isStoreReviewAvailable, requestStoreReview } from "@/platform/storeReview";
import { askForReview } from "./useStoreReview";

jest.mock("@/platform/storeReview");
const available = jest.mocked(isStoreReviewAvailable);
const request = jest.mocked(requestStoreReview);

/**
 * Only the length is read, so the array can stay without games.
 */
const withGames = (count: number) => useStoreGames.setState({ games: Array<GameRecord>(count) });

beforeEach(() => {
  clearAll();
  jest.clearAllMocks();
  // Clearing the mocks keeps their answers, so the default is set again.
  available.mockResolvedValue(true);
});

test("a review is asked for once at each mark", async () => {
  withGames(4);
  await askForReview();
  // A mark must be met exactly: 6 games don't make up for a missed 5.
  withGames(6);
  await askForReview();
  expect(request).not.toHaveBeenCalled();

  withGames(5);
  await askForReview();
  await askForReview();
  expect(request).toHaveBeenCalledTimes(1);
  expect(
    getStoreReview()
      ?.filter((mark) => mark.wasShown)
      .map((mark) => mark.number),
  ).toEqual([5]);
});

test("without a store nothing is stored", async () => {
  available.mockResolvedValue(false);
  await askForReview();
  expect(getStoreReview()).toBeNull();
});
