/*
 * Checks the sheets against the catalogue and the English words, so that a game can't be added by
 * halves.
 */
import { dbGames, findGameBySlug } from "@/core/catalogue";
import { en } from "@/translations/en";
import { gameSheets } from ".";

const hasText = (key: string) => {
  let found: unknown = en;
  // A missing step gives undefined from there on, and a group of words isn't a string, so both
  // count as no text.
  for (const name of key.split(".")) found = (found as Record<string, unknown> | undefined)?.[name];
  return typeof found === "string";
};

test.each(Object.keys(gameSheets))("every row of %s has a height and words", (slug) => {
  const { items = [], logo, total, style } = gameSheets[slug]!;
  // The first two heights belong to no row. A row at 0, or without an entry, makes the count too
  // small.
  const heights = style.coeffsHeightLines?.slice(2, 2 + items.length) ?? items.map(() => 1);
  expect(heights.filter((height) => height > 0)).toHaveLength(items.length);

  const keys = [logo, total, ...items.flat()].map((item) =>
    item?.type === "text" ? "key" in item && item.key : item?.label,
  );
  // Compares lists and not a count, so a failure names the missing keys.
  expect(keys.filter((key) => key && !hasText(key))).toEqual([]);
});

test("every game that can be played has a sheet, and every sheet belongs to a game", () => {
  const playable = dbGames.filter(({ available }) => available).map(({ slug }) => slug);
  expect(playable.filter((slug) => !gameSheets[slug])).toEqual([]);
  // Games to come may have theirs already.
  expect(Object.keys(gameSheets).filter((slug) => !findGameBySlug(slug))).toEqual([]);
});
