/*
 * Builds four sheets from one list of base rows, the rows an expansion adds and a pair of band
 * heights.
 */
import type { TextIn } from "@/translations";
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { abyssStyle } from "./style";

const base = ["Locations", "Lords", "AffiliatedAllies", "MonsterTokens"] as const;

/** The more rows, the lower the bands above and below them. */
const abyssSheet = (added: TextIn<"Games.abyss">[], bands: [top: number, bottom: number]): GameSheet => ({
  style: abyssStyle(bands),
  items: labels("abyss", [...base, ...added]),
});

/**
 * Each added row takes 30 from both bands: none leaves 90 and 110, one 60 and 80, two 30 and 50,
 * three 0 and 20.
 */
export const abyss = abyssSheet([], [90, 110]);
export const abyssKraken = abyssSheet(["KrakenAndNebulis"], [60, 80]);
export const abyssLeviathan = abyssSheet(["Wounds", "ScourgeOfTheAbyss"], [30, 50]);
export const abyssKrakenPlusLeviathan = abyssSheet(
  ["KrakenAndNebulis", "Wounds", "ScourgeOfTheAbyss"],
  [0, 20],
);
