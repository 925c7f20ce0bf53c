import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DreadfulMeadowsSheet } from "./Sheet";
import { dreadfulMeadowsStyle } from "./style";

export const dreadfulMeadows: GameSheet = {
  style: dreadfulMeadowsStyle,
  background: require("../../../../assets/games/_shared/background/dreadful-meadows.jpg"),
  ground: { light: "#4a3d78" },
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
