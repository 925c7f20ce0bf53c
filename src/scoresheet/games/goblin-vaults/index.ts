/*
 * Describes the sheet with its two backgrounds, its words and six items. Their order sets the
 * rows, and the style's `itemColorSvg` follows it: the monsters, a picture, have no colour there.
 */
import type { TextIn } from "@/translations";
import { drawing, picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { cardAPath, cardBPath, cardEmptyPath, cardsPath, wheelPath } from "./paths";
import { style } from "./style";

/**
 * The three cards share one size, so that they look alike but for path and word.
 */
const card = (path: string, word: TextIn<"Rows">) => drawing(path, 100, 68, 0.75, word);

export const goblinVaults: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/goblin-vaults.jpg"),
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/goblin-vaults.jpg"),
  logo: word("goblinVaults.Name"),
  total: word("goblinVaults.Total"),
  items: [
    drawing(wheelPath, 100, 100, 0.7, "Wheels"),
    drawing(cardsPath, 100, 31, 0.82, "Cards"),
    picture(require("../../../../assets/games/goblin-vaults/monsters.png"), 0.85, "Monsters"),
    card(cardEmptyPath, "Card"),
    card(cardAPath, "CardA"),
    card(cardBPath, "CardB"),
  ],
};
