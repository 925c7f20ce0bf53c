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

/** The games that count in their own way, by the action that writes into their sheets. */
const ownRules = {
  updateGame7WondersDuel: [duel, "7-wonders-duel"],
  updateGame7WondersDuelAgoraOrPantheon: [
    duelWithExpansion,
    "7-wonders-duel-agora",
    "7-wonders-duel-pantheon",
  ],
  updateGame7WondersDuelAgoraPlusPantheon: [duelWithBothExpansions, "7-wonders-duel-agora-plus-pantheon"],
  updateGameAFeastForOdin: [aFeastForOdin, "a-feast-for-odin"],
  updateGameAgricola: [agricola, "agricola"],
  updateGameAgricolaFarmersOfTheMoors: [farmersOfTheMoor, "agricola-farmers-of-the-moor"],
  updateGameAkropolis: [akropolis, "akropolis"],
  updateGameBeerAndBread: [beerAndBread, "beer-and-bread"],
  updateGameCaverna: [caverna, "caverna"],
  updateGameClever: [clever, "thats-pretty-clever", "twice-as-clever", "clever-cubed", "clever-4ever"],
  updateGameCoffeeTraders: [coffeeTraders, "coffee-traders"],
  updateGameDiceMiner: [diceMiner, "dice-miner"],
  updateGameDogLover: [dogLover, "dog-lover"],
  updateGameDorfromantik: [dorfromantik, "dorfromantik"],
  updateGameDorfromantikSakura: [dorfromantikSakura, "dorfromantik-sakura"],
  updateGameDorfromantikTheDuel: [dorfromantikTheDuel, "dorfromantik-the-duel"],
  updateGameFantasyRealms: [fantasyRealms, "fantasy-realms"],
  updateGameFieldsOfGreen: [fieldsOfGreen, "fields-of-green"],
  updateGameFieldsOfGreenGrandFair: [grandFair, "fields-of-green-grand-fair"],
  updateGameFiveTribes: [fiveTribes, "five-tribes-the-djinns-of-naqala"],
  updateGameForestShuffle: [forestShuffle, "forest-shuffle"],
  updateGameNewYorkSlice: [newYorkSlice, "new-york-slice"],
  updateGameObsession: [obsession, "obsession"],
  updateGameOverboss: [overboss, "overboss-a-boss-monster-adventure"],
  updateGamePyramids: [pyramids, "pyramids"],
  updateGameSanJuan: [sanJuan, "san-juan"],
  updateGameSkullKing: [skullKing, "skull-king"],
  updateGameSpaceLab: [spaceLab, "space-lab"],
  updateGameUndergrove: [undergrove, "undergrove"],
  updateGameWispwood: [wispwood, "wispwood"],
  updateGameYatzy: [yatzy, "yatzy"],
} satisfies Record<string, [Rule, ...slugs: string[]]>;

type WriteCell = (playerUuid: string, value: ScoreCell, index: number) => void;

export const scoringActions = Object.fromEntries(
  Object.entries(ownRules).map(([action, [rule]]) => [
    action,
    (...entry: Parameters<WriteCell>) => useStoreCounter.getState().scoreCell(...entry, rule),
  ]),
) as Record<keyof typeof ownRules, WriteCell>;

const ownRulesBySlug = new Map<string, Rule>(
  Object.values(ownRules).flatMap(([rule, ...slugs]) => slugs.map((slug) => [slug, rule] as const)),
);

const totalCellIn = (slug: string) => findGameBySlug(slug)?.totalCell ?? 0;

/** Most games add up all that is entered. */
export const ruleOf = (slug: string): Rule => ownRulesBySlug.get(slug) ?? sumBefore(totalCellIn(slug));

/** Where every entry on a score sheet goes, whatever the game. */
export function enterCell(slug: string, playerUuid: string, value: ScoreCell, index: number) {
  const { fractionCell, costCells } = findGameBySlug(slug) ?? {};
  // Half a point in any other cell couldn't be imported again.
  const points = value === "" || index === fractionCell ? value : Math.trunc(value);
  const entry = points !== "" && costCells?.includes(index) ? -Math.abs(points) : points;
  const { scoreCell, updateGameCustom } = useStoreCounter.getState();
  const ownRule = ownRulesBySlug.get(slug);
  if (ownRule) scoreCell(playerUuid, entry, index, ownRule);
  else updateGameCustom(playerUuid, entry, index, totalCellIn(slug));
}

/** The cells that somebody has filled in: neither blank nor worked out. */
export function enteredCells({ slug, scores: blank }: CatalogueGame, scores: ScoreCells): number[] {
  const workedOut = ruleOf(slug).derived.map(([cell]) => cell);
  return scores.flatMap((cell, index) => (cell === blank[index] || workedOut.includes(index) ? [] : index));
}
