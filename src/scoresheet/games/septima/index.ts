/*
 * Assembles one game's sheet as plain data: the style, the backdrop, the logo, six pictured rows
 * and the component that lays them out. The six `items` stand in the order of the rows, and
 * `coeffsHeightLines` in the style has six entries of 1 to go with them, so a row added here needs
 * a height there.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { SeptimaSheet } from "./Sheet";
import { style } from "./style";

export const septima: GameSheet = {
  style,
  logo: ornament(require("../../../../assets/games/_shared/logos/img/septima.png"), 0.85),
  background: require("../../../../assets/games/_shared/background/septima.jpg"),
  ground: { light: "#cdbaa4" },
  items: [
    picture(require("../../../../assets/games/septima/item-0.png"), 0.8, "Wisdom"),
    picture(require("../../../../assets/games/septima/item-1.png"), 0.85, "Witches"),
    picture(require("../../../../assets/games/septima/item-2.png"), 0.8, "Potions"),
    picture(require("../../../../assets/games/septima/item-3.png"), 0.65, "Spells"),
    picture(require("../../../../assets/games/septima/item-4.png"), 0.55, "Patients"),
    picture(require("../../../../assets/games/septima/item-5.png"), 0.8, "Rituals"),
  ],
  Sheet: SeptimaSheet,
};
