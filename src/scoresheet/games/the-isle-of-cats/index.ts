/*
 * Builds three editions of one sheet from lists of row names; they share logo, total, component
 * and base style, and differ in their rows and closing measures.
 */
import type { TextIn } from "@/translations";
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { TheIsleOfCatsSheet } from "./Sheet";
import { theIsleOfCatsStyle } from "./style";

const families = [
  "BlueFamilies",
  "GreenFamilies",
  "OrangeFamilies",
  "PurpleFamilies",
  "RedFamilies",
] as const;
const costs = ["Rats", "Rooms"] as const;

/**
 * The same rows go to the style and to the labels, which keeps the list of heights in step with
 * the texts. An edition with a new row needs only its name in the list, as long as the
 * translations have it.
 */
const edition = (
  rows: TextIn<"Games.theIsleOfCats">[],
  ends: Parameters<typeof theIsleOfCatsStyle>[1],
): GameSheet => ({
  style: theIsleOfCatsStyle(rows, ends),
  logo: word("theIsleOfCats.Name"),
  total: word("theIsleOfCats.Total"),
  items: labels("theIsleOfCats", rows),
  Sheet: TheIsleOfCatsSheet,
});

export const theIsleOfCats = edition([...families, "RareTreasures", "Lessons", "PublicLessons", ...costs], {
  last: 1.2,
  empty: 0,
  bottomOffset: 1.2,
});

export const theIsleOfCatsKittensPlusBeasts = edition(
  [...families, "RareTreasures", "Lessons", "PublicLessons", "Beasts", "Events", ...costs],
  { last: 1, empty: 0.2, bottomOffset: 1.3 },
);

export const theIsleOfCatsDuel = edition([...families, "Lessons", ...costs], {
  last: 1,
  empty: 0.2,
  bottomOffset: 1,
});
