import { picture, type ScoreDrawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { cardAPath, cardBPath, cardEmptyPath, cardsPath, wheelPath } from "./paths";
import { style } from "./style";

const card = (path: string, word: string): ScoreDrawing => ({
  type: "vector",
  path,
  width: 100,
  height: 68,
  coeff: 0.75,
  label: `Rows.${word}`,
});

export const goblinVaults: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/goblin-vaults.jpg"),
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/goblin-vaults.jpg"),
  items: [
    { type: "vector", path: wheelPath, width: 100, height: 100, coeff: 0.7, label: "Rows.Wheels" },
    { type: "vector", path: cardsPath, width: 100, height: 31, coeff: 0.82, label: "Rows.Cards" },
    picture(require("../../../../assets/games/goblin-vaults/monsters.png"), 233, 205, 0.85, "Monsters"),
    card(cardEmptyPath, "Card"),
    card(cardAPath, "CardA"),
    card(cardBPath, "CardB"),
  ],
};
