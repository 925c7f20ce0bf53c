/*
 * Describes five text rows, one for each entry of `eyes`; the style's line heights count on that
 * number.
 */
import type { ScoreText } from "../../items";
import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { DictopiaSheet } from "./Sheet";
import { style } from "./style";

/** How many eyes each round asks for. */
const eyes = ["0", "1", "1", "1", "2"];

/**
 * Equal entries are still separate rows: the three \"1\" become rows 1 to 3.
 */
export const dictopia: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/dictopia.jpg"),
  logo: drawing(logoPath, 100, 77, 0.8),
  total: drawing(totalPath, 100, 84, 0.5),
  items: eyes.map((content): ScoreText => ({ type: "text", content })),
  Sheet: DictopiaSheet,
};
