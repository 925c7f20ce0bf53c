/*
 * Finds the scoring rule for a game's slug and passes entries to the store accordingly. A slug in
 * `ownRules` uses its own rule, and any other sums the cells before the total cell that the
 * catalogue gives. An entry is first brought into the form in which it is stored, then handed to
 * one of two store actions, depending on whether the game has a rule of its own. The same choice
 * of rule later tells typed cells from derived ones.
 */
import { type CatalogueGame, findGameBySlug } from "@/core/catalogue";
import type { ScoreCell, ScoreCells } from "@/core/records";
import { type Rule, sumBefore } from "@/core/scoring";
import { useStoreCounter } from "@/core/stores";
import { duel, duelWithBothExpansions, duelWithExpansion } from "../games/7-wonders-duel/rule";
import { aFeastForOdin } from "../games/a-feast-for-odin/rule";
import { agricola, farmersOfTheMoor } from "../games/agricola/rule";
import { akropolis } from "../games/akropolis/rule";
import { beerAndBread } from "../games/beer-and-bread/rule";
import { caverna } from "../games/caverna/rule";
import { clever } from "../games/clever/rule";
import { coffeeTraders } from "../games/coffee-traders/rule";
import { diceMiner } from "../games/dice-miner/rule";
import { dogLover } from "../games/dog-lover/rule";
import { dorfromantik, dorfromantikSakura, dorfromantikTheDuel } from "../games/dorfromantik/rule";
import { fantasyRealms } from "../games/fantasy-realms/rule";
import { fieldsOfGreen, grandFair } from "../games/fields-of-green/rule";
import { fiveTribes } from "../games/five-tribes/rule";
import { forestShuffle } from "../games/forest-shuffle/rule";
import { newYorkSlice } from "../games/new-york-slice/rule";
import { obsession } from "../games/obsession/rule";
import { overboss } from "../games/overboss/rule";
import { pyramids } from "../games/pyramids/rule";
import { sanJuan } from "../games/san-juan/rule";
import { skullKing } from "../games/skull-king/rule";
import { spaceLab } from "../games/space-lab/rule";
import { undergrove } from "../games/undergrove/rule";
import { wispwood } from "../games/wispwood/rule";
import { yatzy } from "../games/yatzy/rule";

/** The games that count in their own way. */
const ownRules = new Map<string, Rule>([
  ["7-wonders-duel", duel],
  ["7-wonders-duel-agora", duelWithExpansion],
  ["7-wonders-duel-pantheon", duelWithExpansion],
  ["7-wonders-duel-agora-plus-pantheon", duelWithBothExpansions],
  ["a-feast-for-odin", aFeastForOdin],
  ["agricola", agricola],
  ["agricola-farmers-of-the-moor", farmersOfTheMoor],
  ["akropolis", akropolis],
  ["beer-and-bread", beerAndBread],
  ["caverna", caverna],
  ["thats-pretty-clever", clever],
  ["twice-as-clever", clever],
  ["clever-cubed", clever],
  ["clever-4ever", clever],
  ["coffee-traders", coffeeTraders],
  ["dice-miner", diceMiner],
  ["dog-lover", dogLover],
  ["dorfromantik", dorfromantik],
  ["dorfromantik-sakura", dorfromantikSakura],
  ["dorfromantik-the-duel", dorfromantikTheDuel],
  ["fantasy-realms", fantasyRealms],
  ["fields-of-green", fieldsOfGreen],
  ["fields-of-green-grand-fair", grandFair],
  ["five-tribes-the-djinns-of-naqala", fiveTribes],
  ["forest-shuffle", forestShuffle],
  ["new-york-slice", newYorkSlice],
  ["obsession", obsession],
  ["overboss-a-boss-monster-adventure", overboss],
  ["pyramids", pyramids],
  ["san-juan", sanJuan],
  ["skull-king", skullKing],
  ["space-lab", spaceLab],
  ["undergrove", undergrove],
  ["wispwood", wispwood],
  ["yatzy", yatzy],
]);

/**
 * A slug that the catalogue doesn't know gets cell 0.
 */
const totalCellIn = (slug: string) => findGameBySlug(slug)?.totalCell ?? 0;

/** Most games add up all that is entered. */
export const ruleOf = (slug: string): Rule => ownRules.get(slug) ?? sumBefore(totalCellIn(slug));

/** Where every entry on a score sheet goes, whatever the game. */
export function enterCell(slug: string, playerUuid: string, value: ScoreCell, index: number) {
  // For an unknown slug both are undefined: every number is then truncated and none is turned into
  // a loss.
  const { fractionCell, costCells } = findGameBySlug(slug) ?? {};
  // Half a point in any other cell couldn't be imported again.
  const points = value === "" || index === fractionCell ? value : Math.trunc(value);
  // A cost is stored as a loss whichever sign was typed: 14 and -14 both become -14. A blank is
  // let through first, because Math.abs would make a number of it and the cell could no longer be
  // cleared.
  const entry = points !== "" && costCells?.includes(index) ? -Math.abs(points) : points;
  // Read through getState and not through the hook, so that this also runs outside a component, as
  // in the tests.
  const { scoreCell, updateGameCustom } = useStoreCounter.getState();
  const ownRule = ownRules.get(slug);
  // Asks `ownRules` and not `ruleOf`, which would return a rule for summing games too; their
  // action takes just the total cell.
  if (ownRule) scoreCell(playerUuid, entry, index, ownRule);
  else updateGameCustom(playerUuid, entry, index, totalCellIn(slug));
}

/** The cells that somebody has filled in: neither blank nor worked out. */
export function enteredCells({ slug, scores: blank }: CatalogueGame, scores: ScoreCells): number[] {
  // Each derived entry is a pair that begins with the cell it fills.
  const workedOut = ruleOf(slug).derived.map(([cell]) => cell);
  // A cell that equals its blank value counts as untouched. With "" as every blank and cell 3
  // derived, the scores 4, "", 7, 11 give 0 and 2.
  return scores.flatMap((cell, index) => (cell === blank[index] || workedOut.includes(index) ? [] : index));
}
