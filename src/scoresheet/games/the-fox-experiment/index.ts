/*
 * Describes the sheet for this game: style, background, logo, word for the total, six pictured
 * rows and the component that draws them.
 */
import { drawing, picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath } from "./paths";
import { TheFoxExperimentSheet } from "./Sheet";
import { style } from "./style";

/**
 * Paired with the pictures by position, so item-0 gets Foxes and item-5 gets OtherPoints. The
 * assertion on words[row] holds only while there is a word for every picture; add or move both
 * together.
 */
const words = ["Foxes", "Patrons", "Studies", "Upgrades", "Tokens", "OtherPoints"] as const;

export const theFoxExperiment: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/the-fox-experiment.jpg"),
  logo: drawing(logoPath, 78, 100, 0.67),
  total: word("generic.Total"),
  items: [
    require("../../../../assets/games/the-fox-experiment/item-0.png"),
    require("../../../../assets/games/the-fox-experiment/item-1.png"),
    require("../../../../assets/games/the-fox-experiment/item-2.png"),
    require("../../../../assets/games/the-fox-experiment/item-3.png"),
    require("../../../../assets/games/the-fox-experiment/item-4.png"),
    require("../../../../assets/games/the-fox-experiment/item-5.png"),
  ].map((src, row) => picture(src, 0.85, words[row]!)),
  Sheet: TheFoxExperimentSheet,
};
