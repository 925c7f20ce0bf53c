/*
 * Describes seven picture rows with their total sign and background. Their order matters
 * elsewhere: `steps` in the sheet groups rows 0 to 6 by number, and `itemOtherStyles` in the style
 * holds one entry per row.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { CooperIslandSheet } from "./Sheet";
import { style } from "./style";

/**
 * Rows 2 and 3, statues and buildings, share one step on the strip, so they must stay together.
 */
export const cooperIsland: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/cooper-island.jpg"),
  Sheet: CooperIslandSheet,
  columnTint: { nameShare: 1, isEndless: true },
  total: ornament(require("../../../../assets/games/_shared/sigma/cooper-island.png"), 0.3),
  items: [
    picture(require("../../../../assets/games/cooper-island/item-0.png"), 0.85, "Ships"),
    picture(require("../../../../assets/games/cooper-island/item-1.png"), 0.85, "Islands"),
    picture(require("../../../../assets/games/cooper-island/item-2.png"), 0.85, "Statues"),
    picture(require("../../../../assets/games/cooper-island/item-3.png"), 0.85, "Buildings"),
    picture(require("../../../../assets/games/cooper-island/item-4.png"), 0.85, "Supplies"),
    picture(require("../../../../assets/games/cooper-island/item-5.png"), 0.85, "Coins"),
    picture(require("../../../../assets/games/cooper-island/item-6.png"), 0.85, "Penalties"),
  ],
};
