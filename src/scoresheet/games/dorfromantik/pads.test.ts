/*
 * Checks that the cell numbers written by hand in the pads cover the scores of the catalogue
 * without gap, duplicate or excess.
 */
import { findGameBySlug } from "@/core/catalogue";
import { dorfromantikPad, dorfromantikSakuraPad, type Pad } from "./pads";

/**
 * A kind without flags adds no cell but still uses up its index, so it has to come after those
 * with flags: Sakura's first six take 8 to 13, the seventh none.
 */
const cellsOf = ({ kinds, achievements, cells }: Pad) => [
  ...kinds.map((_, index) => cells.tasks + index),
  ...kinds.flatMap(({ flags }, index) => (flags ? cells.flags + index : [])),
  ...achievements.map((_, index) => cells.achievements + index),
  ...achievements.flatMap(({ box }) => box ?? []),
  cells.tasksTotal,
  cells.flagsTotal,
  cells.achievementsTotal,
  cells.total,
  cells.campaign,
];

test.each([
  ["dorfromantik", dorfromantikPad],
  ["dorfromantik-sakura", dorfromantikSakuraPad],
])("every cell of %s stands at one place of its pad", (slug, pad) => {
  const all = findGameBySlug(slug)!.scores.map((_, index) => index);
  // The comparator is needed because a plain sort compares as text and would put 10 before 2.
  expect(cellsOf(pad).sort((a, b) => a - b)).toEqual(all);
});
