import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { VirtuSheet } from "./Sheet";
import { style } from "./style";

export const virtu: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/virtu.jpg"),
  items: [
    picture(require("../../../../assets/games/virtu/item-0.png"), 100, 100, 0.75, "Cities"),
    picture(require("../../../../assets/games/virtu/item-1.png"), 100, 100, 0.75, "Ships"),
    picture(require("../../../../assets/games/virtu/item-2.png"), 72, 100, 0.75, "Characters"),
    picture(require("../../../../assets/games/virtu/item-3.png"), 100, 100, 0.75, "Money"),
    picture(require("../../../../assets/games/virtu/item-4.png"), 100, 100, 0.75, "Armies"),
    picture(require("../../../../assets/games/virtu/item-5.png"), 100, 100, 0.75, "Culture"),
    picture(require("../../../../assets/games/virtu/item-6.png"), 72, 100, 0.75, "SecretGoals"),
  ],
  Sheet: VirtuSheet,
};
