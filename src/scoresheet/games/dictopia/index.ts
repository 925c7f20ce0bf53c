import type { ScoreText } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DictopiaSheet } from "./Sheet";
import { style } from "./style";

/** How many eyes each round asks for. */
const eyes = ["0", "1", "1", "1", "2"];

export const dictopia: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/dictopia.jpg"),
  items: eyes.map((content): ScoreText => ({ type: "text", content })),
  Sheet: DictopiaSheet,
};
