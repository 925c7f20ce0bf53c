/*
 * Describes a sheet of nine picture rows, with logo and total drawn from paths. It sets no
 * background picture; the colours behind the cells come from the style.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { style } from "./style";

/**
 * All pictures use the same factor, 0.75, which keeps the rows even. The labels are tied to their
 * pictures entry by entry, so the two have to be moved together.
 */
export const looot: GameSheet = {
  style,
  logo: drawing(logoPath, 30, 20, 0.75),
  total: drawing(totalPath, 26, 19, 0.5),
  items: [
    picture(require("../../../../assets/games/looot/item-0.png"), 0.75, "Ships"),
    picture(require("../../../../assets/games/looot/item-1.png"), 0.75, "Watchtowers"),
    picture(require("../../../../assets/games/looot/item-2.png"), 0.75, "Houses"),
    picture(require("../../../../assets/games/looot/item-3.png"), 0.75, "Castles"),
    picture(require("../../../../assets/games/looot/item-4.png"), 0.75, "Gold"),
    picture(require("../../../../assets/games/looot/item-5.png"), 0.75, "Sheep"),
    picture(require("../../../../assets/games/looot/item-6.png"), 0.75, "BuildingSites"),
    picture(require("../../../../assets/games/looot/item-7.png"), 0.75, "Shields"),
    picture(require("../../../../assets/games/looot/item-8.png"), 0.75, "Penalties"),
  ],
};
