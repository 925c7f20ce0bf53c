/*
 * Runs the rules through the real store: a test seats players on sheets, types values with
 * `enterCell`, then reads back cells or rankings. `play` has to come first, as it sets the current
 * game that `enter` and `cellsOf` work on. The store is shared by all tests here, so each one
 * starts its own game. Cells are named by index throughout, and a `Sheet` holds just the ones that
 * matter to a case.
 */
import { dbGames, findGameBySlug } from "@/core/catalogue";
import type { ScoreCell, ScoreCells } from "@/core/records";
import { totalCellOf } from "@/core/scoring";
import { useStoreCounter } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import { enterCell, ruleOf } from ".";

/** Entries, or what is expected, by cell. */
type Sheet = Record<number, ScoreCell>;

/**
 * A copy, because a test below assigns stored values into it and the catalogue's blank sheet must
 * stay as it is.
 */
const blankOf = (slug: string) => [...findGameBySlug(slug)!.scores];

const play = (slug: string, ...seats: ScoreCells[]) => {
  // The uuid is the seat number as a string, which lets `enter` address a player by seat.
  const players = seats.map((scores, seat) => makePlayer({ uuid: `${seat}`, position: seat + 1, scores }));
  useStoreCounter.getState().setCurrentGame(makeGame({ counter: findGameBySlug(slug)!.name.en, players }));
};

const enter = (slug: string, entries: Sheet, seat = 0) => {
  // Integer keys come in ascending order however the literal is written, so lower cells are
  // entered first. They come as strings, hence Number.
  for (const [index, value] of Object.entries(entries)) enterCell(slug, `${seat}`, value, Number(index));
};

const cellsOf = (seat = 0) => useStoreCounter.getState().currentPlayers[seat]!.scores;

/** Consecutive cells from this one on. */
const from = (first: number, ...cells: ScoreCell[]): Sheet =>
  Object.fromEntries(cells.map((cell, place) => [first + place, cell]));

// Each case gives a slug, what is typed, and some cells expected afterwards. Abyss has no rule of
// its own, so cell 4 sums those before it: 4 + 7 = 11. Le Havre's 14 and -14 are both stored as
// -14, leaving 40 - 14 = 26. The two Yatzy cases lie on either side of a limit: 63 in cell 6
// brings 35, 62 brings 0. In the last case 0.1 stays in the fraction cell while 2.7 is cut to 2,
// so the total is 0.1 + 2 - 3 = -0.9.
test.each<[string, Sheet, Sheet]>([
  ["abyss", from(0, 4, "", 7), { 4: 11 }],
  ["7-wonders-duel", { 0: 4, 7: 7, 9: 0 }, { 8: 11, 9: 0, 11: 0 }],
  ["7-wonders-duel-agora", { 0: 4, 8: 7, 12: 0 }, { 9: 11, 13: 0 }],
  ["7-wonders-duel-pantheon", { 0: 4, 8: 7, 10: 0 }, { 8: 7, 9: 11, 12: 0 }],
  ["7-wonders-duel-agora-plus-pantheon", { 0: 4, 9: 7, 13: 0 }, { 10: 11, 14: 0 }],
  ["a-feast-for-odin", { 0: 10, 3: 20, 12: -4 }, { 9: 30, 14: -4, 15: 26 }],
  ["a-feast-for-odin", { 0: 10, 11: 3, 12: -4 }, { 9: 10, 14: -7, 15: 3 }],
  [
    "agricola",
    from(0, 1, 4, 8, "", 3, 4, 3),
    { ...from(15, -1, 4, 4, -1, 1, 2, 2), 30: 11 }, // Each row by its own bands.
  ],
  ["agricola", { 0: 2, 2: 3 }, { 15: 1, 17: 1 }],
  ["agricola", { 11: 5 }, { ...from(15, -1, -1, -1, -1, -1, -1, -1), 26: 15, 30: 8 }],
  ["agricola", { 7: 0 }, { 22: 0, 30: -7 }],
  ["agricola-farmers-of-the-moor", { 7: 0, 12: 2, 16: 1 }, { 24: -1, 29: 6, 33: -3, 34: -5 }],
  ["agricola-farmers-of-the-moor", { 7: 3 }, { 24: 3, 34: -4 }],
  ["akropolis", { 8: 3, 9: 4, 10: 2, 5: 1 }, { 1: 12, 2: "", 16: 13 }],
  ["akropolis", { 8: "", 9: 4 }, { 1: "", 16: 0 }],
  ["beer-and-bread", from(0, 5, 3, "", 4, 6), { 2: 8, 5: 10, 6: 8 }],
  ["beer-and-bread", from(0, 5, 3), { 2: 8, 5: "", 6: 0 }],
  ["caverna", { 1: 2, 2: 5, 12: 1 }, { 14: -4, 15: 3, 25: -3, 26: -4 }],
  ["clever-cubed", { ...from(0, 10, 20, 15, 30, 12), 6: 3 }, { 5: 30, 7: 117 }],
  ["twice-as-clever", { ...from(0, 10, 20, 15, "", 12), 6: 3 }, { 5: 0, 7: 57 }],
  ["coffee-traders", { 0: 5, 5: 2, 9: 4, 15: 3 }, { 7: 7, 17: 7, 19: 14 }],
  ["dice-miner", { ...from(0, 1, 2, 3), 4: 4 }, { 3: 6, 7: 4, 8: 10, 12: "", 13: 10 }],
  ["dog-lover", { 3: 2, 10: 5, 1: 4 }, { 0: 7, 11: 11 }],
  ["dorfromantik", { 4: 1, 6: 2, 12: 0, 41: 4, 44: 99 }, { 5: 1, 11: 2, 42: 4, 43: 7 }],
  ["dorfromantik-sakura", { 6: 1, 13: 2, 29: 4, 43: 8, 46: 99 }, { 7: 1, 14: 2, 44: 12, 45: 15 }],
  ["dorfromantik-the-duel", { 0: 30, 3: 4, 7: 6, 9: 5 }, { 8: 40, 10: 45, 46: 45 }],
  ["dorfromantik-the-duel", { 9: 5 }, { 8: "", 10: 5, 46: 5 }],
  ["fantasy-realms", { 0: 12, 1: 5, 22: -3, 24: 2 }, { 2: 17, 5: 0, 23: -3, 25: 16 }],
  ["fields-of-green", { 0: 4, 11: 3 }, { 5: 3, 12: 7 }],
  ["fields-of-green", { 0: 4 }, { 5: 0, 12: 4 }],
  ["fields-of-green-grand-fair", { 0: 1, 8: 2, 17: 3, 18: 4 }, { 5: 2, 6: 3, 7: 4, 22: 10 }],
  ["forest-shuffle", { 3: 1, 9: 2, 10: 3, 19: 4 }, { 0: 2, 1: 3, 2: 4, 22: 10 }],
  ["le-havre", { 0: 40, 4: 14 }, { 4: -14, 5: 26 }],
  ["le-havre", { 0: 40, 4: -14 }, { 4: -14, 5: 26 }],
  ["new-york-slice", { 0: 3, 8: 11, 10: 5 }, { 9: 14, 12: 19 }],
  ["new-york-slice", { 0: 3, 1: 4 }, { 9: 7, 12: 7 }],
  ["obsession", { 9: 7 }, { 2: 0, 5: 0, 8: 0, 10: 7 }],
  ["obsession", from(0, 1, 2, 0, 3, 4, 0, 5, 6), { 2: 3, 5: 7, 8: 11, 10: 21 }],
  ["overboss-a-boss-monster-adventure", { 7: 3, 12: 2, 15: 9 }, { 6: "", 11: 3, 15: 9, 18: 5 }],
  ["pyramids", { 1: 2, ...from(4, 3, 4, 3, 5, 3) }, { 0: 33, 9: 5, 10: 10, 16: 35 }],
  ["pyramids", from(4, 3, 4, 2, 5, 3), { 0: 22, 9: 5, 10: "" }],
  ["pyramids", { ...from(4, 6, 6, "", 6, 6), 11: 1, 13: 2 }, { 0: 30, 10: "", 2: 3, 16: 33 }],
  ["san-juan", { ...from(0, 8, 3, 2), 5: 0 }, { 3: 13, 4: 3, 6: 16 }],
  ["san-juan", { ...from(0, 8, 3, 2), 5: "" }, { 4: "", 6: 13 }],
  ["san-juan", { 5: 0 }, { 3: "", 4: 0, 6: 0 }],
  ["skull-king", from(10, 0, 0), { 12: 10, 14: 10, 0: 10, 70: 10 }],
  ["skull-king", from(10, 0, 1), { 12: -10, 70: -10 }],
  ["skull-king", { ...from(10, 0, 0), 60: 0 }, { 12: 0, 70: 0 }],
  ["skull-king", { ...from(10, 3, 3, "", 20), ...from(15, 1, 4) }, { 14: 80, 17: -30, 0: 80, 1: 50, 70: 50 }],
  ["skull-king", { 10: 2, 13: 10 }, { 12: "", 14: 10, 0: 10 }],
  ["skull-king", { ...from(10, 1, 1), ...from(20, 1, 1) }, { 0: 20, 22: 20, 2: "", 70: 20 }],
  ["skull-king", { ...from(30, 0, 2), 64: 7 }, { 32: -70 }],
  ["space-lab", { 0: 5, 10: 1, 16: 2 }, { 3: 5, 11: 1, 15: "", 17: 8 }],
  ["undergrove", { 1: 1, 11: 2, 14: 3, 15: 4 }, { 4: 1, 12: 2, 17: 10 }],
  ["wispwood", { 0: 1, 16: 2, 17: 3 }, { 18: 1, 19: 2, 20: 3, 21: 6 }],
  ["yatzy", from(0, 3, 6, 9, 12, 15, 18), { 6: 63, 7: 35, 15: 0, 16: 98 }],
  ["yatzy", { ...from(0, 2, 6, 9, 12, 15, 18), 10: 25 }, { 6: 62, 7: 0, 15: 25, 16: 87 }],
  ["alubari-a-nice-cup-of-tea", { 4: 0.1, 5: 2.7, 6: -3 }, { 4: 0.1, 5: 2, 7: -0.9 }],
])("%s: %j gives %j", (slug, entries, expected) => {
  play(slug, blankOf(slug));
  enter(slug, entries);
  // The spread turns the array into an object keyed by index, and cells that a case doesn't list
  // are not compared.
  expect({ ...cellsOf() }).toMatchObject(expected);
});

test("a sheet cleared cell by cell has no total, and nowhere a -0", () => {
  for (const { slug, scores, totalCell } of dbGames) {
    const { derived, sharedCells = [] } = ruleOf(slug);
    // Shared cells are left out of the typing along with the derived ones.
    const workedOut = [...derived.map(([cell]) => cell), ...sharedCells];
    // The rule and the catalogue must agree on the total cell. The slug stands on both sides so
    // that a failure names the game.
    expect([slug, totalCellOf(ruleOf(slug))]).toEqual([slug, totalCell]);
    const typed = scores.flatMap((_, index) => (workedOut.includes(index) ? [] : index));
    play(slug, blankOf(slug));
    // The blank has to come last, as the total is checked on the cleared sheet. The 0 is there
    // because negating it would give -0.
    for (const entry of [-2, 0, ""] as const) {
      for (const index of typed) enterCell(slug, "0", entry, index);
      // Object.is tells -0 from 0, which === does not.
      expect([slug, cellsOf().filter((cell) => Object.is(cell, -0))]).toEqual([slug, []]);
    }
    // A total may be blank or 0 on a cleared sheet; both pass.
    expect([slug, cellsOf()[totalCell] || 0]).toEqual([slug, 0]);
  }
});

test.each<[string, Sheet, Sheet]>([
  ["a-feast-for-odin", { 0: 10, 11: 3, 9: 10, 14: -3, 15: 7 }, { 9: 11, 14: -3, 15: 8 }],
  ["le-havre", { 0: 10, 4: 7, 5: 17 }, { 4: 7, 5: 18 }],
])("%s: losses that were stored without a minus count as they did", (slug, stored, expected) => {
  // Written past `enterCell`, which would turn Le Havre's 7 into -7.
  play(slug, Object.assign(blankOf(slug), stored));
  // An entry elsewhere has the totals worked out again: 11 - 3 = 8 for the first case, and 11 + 7
  // = 18 for Le Havre, whose stored 7 still counts as a gain.
  enter(slug, { 0: 11 });
  expect({ ...cellsOf() }).toMatchObject(expected);
});

test("places follow the total wherever it stands", () => {
  // This game's total is in cell 8, with more cells after it.
  play("7-wonders-duel", blankOf("7-wonders-duel"), blankOf("7-wonders-duel"));
  enter("7-wonders-duel", { 0: 5 }, 1);
  expect(useStoreCounter.getState().currentPlayers.map(({ ranking }) => ranking)).toEqual([2, 1]);
});

test("a supremacy wins whatever the total, as long as it is claimed", () => {
  // The ending of the slug, and the cell in which that version takes the claim.
  const cells = { "": 9, "-agora": 12, "-pantheon": 11, "-agora-plus-pantheon": 13 };
  for (const [expansion, supremacy] of Object.entries(cells)) {
    const slug = `7-wonders-duel${expansion}`;
    const places = () => useStoreCounter.getState().currentPlayers.map(({ ranking }) => ranking);
    play(slug, blankOf(slug), blankOf(slug));
    enter(slug, { 0: 5 }, 1);
    // A 0 is a claim, as only a blank means none. Seat 0 thereby comes first although seat 1 has
    // the points.
    enter(slug, { [supremacy]: 0 });
    expect([slug, places()]).toEqual([slug, [1, 2]]);
    // Clearing the cell withdraws the claim, and the totals decide again.
    enter(slug, { [supremacy]: "" });
    expect([slug, places()]).toEqual([slug, [2, 1]]);
  }
});

test("viziers count against each other at every entry", () => {
  const slug = "five-tribes-the-djinns-of-naqala";
  play(slug, blankOf(slug), blankOf(slug), blankOf(slug));
  enter(slug, { 8: 3, 9: 3, 14: 1, ...from(15, 5, 9, 4) });
  enter(slug, { 8: 1, ...from(15, 10, 2) }, 1);
  // With 3, 1 and no viziers in cell 8, the numbers fit a point for each vizier and ten for every
  // player with fewer: 3 + 20, 1 + 10 and 0.
  expect([0, 1, 2].map((seat) => cellsOf(seat)[1])).toEqual([23, 11, 0]);
  expect(cellsOf()).toMatchObject({ 2: 6, 5: 5, 7: 85, 18: 119 });
  expect(cellsOf(1)).toMatchObject({ 7: 3, 18: 14 });

  // Now level with seat 0, so neither gets ten points for the other: 3 + 10 each.
  enter(slug, { 8: 3 }, 1);
  expect([0, 1, 2].map((seat) => cellsOf(seat)[1])).toEqual([13, 13, 0]);
  // Nothing was typed for seat 0 in between, yet its total drops from 119 by the ten points lost.
  expect(cellsOf()[18]).toBe(109);
});

test("cards dealt in a round of Skull King are everyone's", () => {
  play("skull-king", blankOf("skull-king"), blankOf("skull-king"));
  enter("skull-king", from(10, 0, 0), 1);
  // Typed for seat 0 alone, but seat 1's sheet must take it over and be worked out anew: its 0 and
  // 0 in cells 10 and 11 are then worth 7 × 10 = 70.
  enter("skull-king", { 60: 7 });
  expect(cellsOf(0)).toMatchObject({ 60: 7, 70: 0 });
  expect(cellsOf(1)).toMatchObject({ 60: 7, 70: 70 });
});
