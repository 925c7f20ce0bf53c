/*
 * Checks the shared tables of logos and totals against the catalogue and the English texts. The
 * keys of those texts are flattened once into a set of full names, against which each text sign is
 * looked up.
 */
import { dbGames } from "@/core/catalogue";
import { games } from "@/translations/en/games";
import type { ScoreItem } from "../items";
import { logos, totals } from "./signs";

const texts = new Set(
  Object.entries(games).flatMap(([game, words]) => Object.keys(words).map((word) => `Games.${game}.${word}`)),
);

/**
 * A missing sign yields undefined and so counts as a failure. A drawing passes if its path opens
 * with M, the move that SVG paths have to begin with.
 */
const shows = (sign?: ScoreItem) => {
  if (sign?.type === "vector") return sign.path?.startsWith("M");
  if (sign?.type === "raster") return Boolean(sign.src);
  return sign && ("content" in sign || texts.has(sign.key));
};

test.each([
  ["totals", totals],
  ["logos", logos],
])("every one of the %s belongs to a game and has a text, a picture or a drawing", (_, signs) => {
  const slugs = new Set(dbGames.map(({ slug }) => slug));
  // Comparing a list of offenders with an empty one makes a failure name the slugs at fault.
  expect(Object.keys(signs).filter((slug) => !slugs.has(slug) || !shows(signs[slug]))).toEqual([]);
});
