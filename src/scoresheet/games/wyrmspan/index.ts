import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { WyrmspanSheet } from "./Sheet";
import { style } from "./style";

export const wyrmspan: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/wyrmspan.jpg"),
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
