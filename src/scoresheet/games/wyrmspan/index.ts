/*
 * Registers the game's look, texts and sheet as one GameSheet. The order of the labels sets the
 * row numbers that Sheet.tsx uses for badges, flag and additions.
 */
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { WyrmspanSheet } from "./Sheet";
import { style } from "./style";

export const wyrmspan: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/wyrmspan.jpg"),
  logo: word("wyrmspan.SCORING"),
  total: word("wyrmspan.Total"),
  items: labels("wyrmspan", [
    "MarkersOnTheDragonGuild",
    "printedOnDragons",
    "fromEndGameAbilities",
    "perEgg",
    "perCachedResource",
    "perTuckedCard",
    "fromPublicObjectives",
    "fromRemainingCoinsAndItems",
  ]),
  Sheet: WyrmspanSheet,
};
