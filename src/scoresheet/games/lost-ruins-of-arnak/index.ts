/*
 * Describes one game for the shared score sheet: its style, pictures and rows, with
 * LostRuinsOfArnakSheet as the component that lays them out. The rows are given in order, and an
 * entry that is an array groups two pictures with the same label.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { LostRuinsOfArnakSheet } from "./Sheet";
import { style } from "./style";

/**
 * Keep items in step with coeffsHeightLines in style.ts, which has six ones in its middle for the
 * six entries here; a pair of pictures counts once.
 */
export const lostRuinsOfArnak: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/lost-ruins-of-arnak.jpg"),
  ground: { light: "#8fbfac" },
  total: ornament(require("../../../../assets/games/_shared/sigma/lost-ruins-of-arnak.png"), 0.8),
  items: [
    [
      picture(require("../../../../assets/games/lost-ruins-of-arnak/item-0a.png"), 0.75, "Research"),
      picture(require("../../../../assets/games/lost-ruins-of-arnak/item-0b.png"), 0.75, "Research"),
    ],
    picture(require("../../../../assets/games/lost-ruins-of-arnak/item-1.png"), 0.75, "Temples"),
    [
      picture(require("../../../../assets/games/lost-ruins-of-arnak/item-2a.png"), 0.8, "Idols"),
      picture(require("../../../../assets/games/lost-ruins-of-arnak/item-2b.png"), 0.8, "Idols"),
    ],
    picture(require("../../../../assets/games/lost-ruins-of-arnak/item-3.png"), 0.8, "Guardians"),
    [
      picture(require("../../../../assets/games/lost-ruins-of-arnak/item-4a.png"), 0.75, "Cards"),
      picture(require("../../../../assets/games/lost-ruins-of-arnak/item-4b.png"), 0.75, "Cards"),
    ],
    picture(require("../../../../assets/games/lost-ruins-of-arnak/item-5.png"), 0.65, "Fear"),
  ],
  Sheet: LostRuinsOfArnakSheet,
};
