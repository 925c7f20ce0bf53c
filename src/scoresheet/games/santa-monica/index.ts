/*
 * Describes a sheet of seven picture rows in which words stand in the corner and in front of the
 * totals, where other sheets have a drawing. The style stretches both words, so their look depends
 * on the text settings there and not on a size given here.
 */
import { picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const santaMonica: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/santa-monica.jpg"),
  logo: word("santaMonica.PLAYER"),
  total: word("santaMonica.TOTAL"),
  items: [
    picture(require("../../../../assets/games/santa-monica/item-0.png"), 0.8, "Beach"),
    picture(require("../../../../assets/games/santa-monica/item-1.png"), 0.8, "Pier"),
    picture(require("../../../../assets/games/santa-monica/item-2.png"), 0.8, "Locals"),
    picture(require("../../../../assets/games/santa-monica/item-3.png"), 0.8, "Tourists"),
    picture(require("../../../../assets/games/santa-monica/item-4.png"), 0.8, "Celebrities"),
    picture(require("../../../../assets/games/santa-monica/item-5.png"), 0.8, "Money"),
    picture(require("../../../../assets/games/santa-monica/item-6.png"), 0.8, "Penalties"),
  ],
};
