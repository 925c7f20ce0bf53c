/*
 * Describes the Dreadful Meadows scoresheet, joining its look, labels and sheet component. The
 * seven items have to keep their order, because the sheet picks each row's picture by index.
 */
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DreadfulMeadowsSheet } from "./Sheet";
import { style } from "./style";

export const dreadfulMeadows: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/dreadful-meadows.jpg"),
  ground: { light: "#4a3d78" },
  logo: word("dreadfulMeadows.VictoryPoints"),
  total: word("dreadfulMeadows.Total"),
  items: labels("dreadfulMeadows", [
    "CompletedConcoctions",
    "Harvesters",
    "GummyGlobsClusters",
    "PhantomallowsClusters",
    "TreacleTeethClusters",
    "PumpkinPopsClusters",
    "RemainingCandy",
  ]),
  Sheet: DreadfulMeadowsSheet,
};
