/*
 * Checks that findGames picks the right games for a typed text and that highlightMatches marks
 * that text in what is shown. findGames takes the text as typed, while the mark needs it put
 * through lowerCase first, which pieces does.
 */
import type { ReactElement } from "react";
import { makeGame, makePlayer } from "@/core/testing/games";
import { highlightMatches } from "./card/highlightMatches";
import { findGames, lowerCase } from "./gameTexts";
import { formattedPlayers } from "./summary";

/**
 * Built from local date parts, so the weekday holds in whatever time zone the tests run: January
 * 3, 2025 is a Friday, January 6 a Monday.
 */
const skat = makeGame({
  id: "skat",
  counter: "Skat",
  updatedAt: new Date(2025, 0, 3, 21, 30).toUTCString(),
  duration: 65_000,
  players: [makePlayer({ name: "İbrahim", scores: [0, 40] }), makePlayer({ name: "Ben", scores: [0, 120] })],
});
const unnamed = makeGame({
  id: "unnamed",
  updatedAt: new Date(2025, 0, 6, 9, 5).toUTCString(),
  duration: 3_600_000,
  status: false,
});

// The typed text must occur in one stretch: "skat ben" finds nothing, while "ben (120), i" runs
// from the leader into the next player.
test.each([
  ["", ["skat", "unnamed"]],
  ["SKAT", ["skat"]],
  ["ben (120), i", ["skat"]],
  ["ibrahim", ["skat"]],
  ["İBRAHİM", ["skat"]],
  ["1min5s", ["skat"]],
  ["1h0min", ["unnamed"]],
  ["friday", ["skat"]],
  ["01/0", ["skat", "unnamed"]],
  [" ", ["skat", "unnamed"]],
  ["skat ben", []],
])("a search for '%s' finds %j", (typed, found) => {
  expect(findGames([skat, unnamed], typed).map(({ id }) => id)).toEqual(found);
});

/** The text in its pieces: before the mark, marked, after it. */
const pieces = (text: string, typed: string) => {
  const drawn = highlightMatches(text, lowerCase(typed), "light") as string | ReactElement<Children>;
  if (typeof drawn === "string") return [drawn];
  return drawn.props.children.map((piece) => (typeof piece === "string" ? piece : piece.props.children));
};
type Children = { children: (string | ReactElement<Children>)[] };

// Plain toLowerCase makes two code units of İ, which would shift the mark in "İbrahim" by one.
test.each([
  ["Ben (12), Ben (7)", "BEN", ["", "Ben", " (12), Ben (7)"]],
  ["İbrahim (4)", "brahim", ["İ", "brahim", " (4)"]],
  ["Işık (4)", "ışık", ["", "Işık", " (4)"]],
  ["Skat", "ben", ["Skat"]],
  ["Skat", "", ["Skat"]],
])("in '%s' the search for '%s' marks the first place only", (text, typed, expected) => {
  expect(pieces(text, typed)).toEqual(expected);
});

const arabic = makeGame({
  id: "arabic",
  players: [makePlayer({ name: "محمد", scores: [7] }), makePlayer({ name: "Ann", scores: [3] })],
});

test("a search goes across names of both writing directions, and so does its mark", () => {
  expect(findGames([arabic], "محمد (7), ann")).toEqual([arabic]);
  // The mark keeps the invisible U+2069 that closes the name's isolate, though nobody types it.
  expect(pieces(formattedPlayers(arabic), "محمد (7), ann")[1]).toBe("محمد\u2069 (7), Ann");
});
