import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { fourPath, onePath, threePath, twoPath } from "./paths";
import { MixartSheet } from "./Sheet";
import { style } from "./style";

const numeral = (path: string, width: number) => drawing(path, width, 100, 0.7, "Row");

export const mixart: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/mixart.jpg"),
  items: [numeral(onePath, 30), numeral(twoPath, 36), numeral(threePath, 38), numeral(fourPath, 50)],
  Sheet: MixartSheet,
};
