/*
 * Describes a game through pictures alone: logo, total and six rows, drawn by the common sheet
 * since no own one is given. Each picture carries a word naming its row.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

/**
 * The place in items is the row's index, so a picture and its word have to move together.
 */
export const blackForest: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/black-forest.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/black-forest.png"), 0.85),
  total: ornament(require("../../../../assets/games/_shared/sigma/black-forest.png"), 0.9),
  items: [
    picture(require("../../../../assets/games/black-forest/item-0.png"), 0.85, "Buildings"),
    picture(require("../../../../assets/games/black-forest/item-1.png"), 0.85, "Landscapes"),
    picture(require("../../../../assets/games/black-forest/item-2.png"), 0.85, "Livestock"),
    picture(require("../../../../assets/games/black-forest/item-3.png"), 0.85, "Glass"),
    picture(require("../../../../assets/games/black-forest/item-4.png"), 0.85, "Jobs"),
    picture(require("../../../../assets/games/black-forest/item-5.png"), 0.85, "BonusPoints"),
  ],
};
