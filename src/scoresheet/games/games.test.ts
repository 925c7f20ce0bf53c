import { games } from "@/translations/en/games";
import { rows } from "@/translations/en/rows";
import { gameSheets } from ".";

const sections: Record<string, Record<string, string>> = { ...games, Rows: rows };
const hasText = (key: string) => {
  const [word = "", section = ""] = key.split(".").toReversed();
  return word in (sections[section] ?? {});
};

test.each(Object.keys(gameSheets))("every row of %s has a height and words", (slug) => {
  const { items = [], style } = gameSheets[slug]!;
  const heights = style.coeffsHeightLines?.slice(2, 2 + items.length) ?? items.map(() => 1);
  expect(heights.filter((height) => height > 0)).toHaveLength(items.length);

  const keys = items.flat().map((item) => (item.type === "text" ? "key" in item && item.key : item.label));
  expect(keys.filter((key) => key && !hasText(key))).toEqual([]);
});
