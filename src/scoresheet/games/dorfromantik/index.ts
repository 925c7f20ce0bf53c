import type { GameSheet } from "../gameSheet";
import { DorfromantikSakuraSheet, DorfromantikSheet } from "./Sheet";
import { dorfromantikSakuraStyle, dorfromantikStyle } from "./style";

export const dorfromantik: GameSheet = {
  style: dorfromantikStyle,
  background: require("../../../../assets/games/_shared/background/dorfromantik.jpg"),
  Sheet: DorfromantikSheet,
};

export const dorfromantikSakura: GameSheet = {
  style: dorfromantikSakuraStyle,
  Sheet: DorfromantikSakuraSheet,
};
