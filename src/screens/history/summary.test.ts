/*
 * Pins down the texts that sum up a game: its duration, its players in order of rank, and the
 * subtitle made of both. The ranking cases matter most, since the order depends on the game's
 * settings and on which cells of its score sheet hold the total or a supremacy.
 */
import { findGameByName } from "@/core/catalogue";
import { defaultCounterSettings } from "@/core/constants";
import type { GameRecord, ScoreCells } from "@/core/records";
import { makeGame, makePlayer } from "@/core/testing/games";
import { formatDuration, formattedPlayers, formattedSubtitle } from "./summary";

// The two largest units are shown and the rest is cut off, not rounded: 999,999,999 ms are 11 days
// and 13.8 hours, so "11d13h".
test.each([
  [999, "0s"],
  [60_000, "1min0s"],
  [3_599_999, "59min59s"],
  [3_900_000, "1h5min"],
  [86_400_000, "1d0h"],
  [999_999_999, "11d13h"],
])("%s milliseconds read %s", (duration, text) => {
  expect(formatDuration(duration)).toBe(text);
});

const played = (ada: ScoreCells, ben: ScoreCells, game: Partial<GameRecord> = {}) =>
  makeGame({ players: [makePlayer({ scores: ada }), makePlayer({ name: "Ben", scores: ben })], ...game });

const duel = [...findGameByName("7 Wonders Duel")!.scores];
/**
 * Cell 8 holds the total. A 0 in the supremacy's cell is enough to claim it, so Ada wins with 50
 * against 61.
 */
const withTotal = (total: number, supremacy?: number) =>
  duel.map((cell, index) => (index === 8 ? total : index === supremacy ? 0 : cell));

test.each<[string, GameRecord, string]>([
  ["the best first", played([0, 95], [0, 12345]), "Ben (12,345), Ada (95)"],
  ["equals by seat, an empty cell as 0", played([0, ""], [0, 0]), "Ada (0), Ben (0)"],
  [
    "the lowest first where it wins",
    played([5], [3], { settings: { ...defaultCounterSettings, rankingCriterionValue: false } }),
    "Ben (3), Ada (5)",
  ],
  [
    "a total that isn't the last cell",
    played(withTotal(50), withTotal(61), { counter: "7 Wonders Duel" }),
    "Ben (61), Ada (50)",
  ],
  [
    "who claims a supremacy first, whatever the points",
    played(withTotal(50, 9), withTotal(61), { counter: "7 Wonders Duel" }),
    "Ada (50), Ben (61)",
  ],
  [
    "a published game counted on cards",
    played([...duel, 7], [...duel, 2], { counter: "7 Wonders Duel" }),
    "Ada (7), Ben (2)",
  ],
])("players: %s", (_, game, text) => {
  expect(formattedPlayers(game)).toBe(text);
});

// Ben sits second but leads with 2 points, so the subtitle follows the ranking too.
test("an unnamed game begins with its players", () => {
  expect(formattedSubtitle(played([1], [2]))).toBe("Ben (2), Ada (1) - 0s");
});
