/*
 * Builds games from bare score cells and checks which published sheet, if any, sheetOf finds for
 * them; undefined means the players count on cards.
 */
import { findGameBySlug } from "@/core/catalogue";
import type { ScoreCells } from "@/core/records";
import { makeGame, makePlayer } from "@/core/testing/games";
import { sheetOf } from "./sheetOf";

const blank = [...findGameBySlug("abyss")!.scores];

/**
 * As long as the Abyss sheet, with no empty cell and a last entry that isn't the total its rule
 * gives, so the active player's mark alone decides between the last two cases.
 */
const turns: ScoreCells = [0, 5, 9, 12, 20];

test.each<[string, string, ScoreCells[], string | undefined, boolean?]>([
  ["a new game", "Abyss", [blank, blank], "abyss"],
  ["a sheet under way", "Abyss", [[3, "", 4, "", 7], blank], "abyss"],
  ["a full sheet", "Abyss", [[0, 5, 4, 3, 12]], "abyss"],
  [
    "a full sheet whose losses an earlier rule added",
    "A Feast for Odin",
    [[10, 0, 0, 0, 0, 0, 0, 0, 0, 10, 3, 0, 0, 0, 3, 13]],
    "a-feast-for-odin",
  ],
  ["a game of one's own", "Skat", [[0, 5]], undefined],
  ["a game to come", "Dog Park", [[...findGameBySlug("dog-park")!.scores]], undefined],
  [
    "a game older than its sheet",
    "Abyss",
    [
      [0, 5],
      [0, 7],
    ],
    undefined,
  ],
  ["turns behind a blank sheet", "Abyss", [[...blank, 5], blank], undefined],
  ["as many turns as the sheet has cells", "Abyss", [turns], undefined, true],
  ["a full sheet from before its rule was mended", "Abyss", [turns], "abyss"],
])("%s", (_, counter, cells, slug, isLastActivePlayer = false) => {
  // Without the mark sheetOf goes by name and length alone.
  const players = cells.map((scores) => makePlayer({ scores, isLastActivePlayer }));
  expect(sheetOf(makeGame({ counter, players }))?.slug).toBe(slug);
});
