import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const bonsai: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/bonsai.jpg"),
  items: [
    picture(require("../../../../assets/games/bonsai/item-0.png"), 90, 100, 0.7, "Leaves"),
    picture(require("../../../../assets/games/bonsai/item-1.png"), 100, 85, 0.95, "Flowers"),
    picture(require("../../../../assets/games/bonsai/item-2.png"), 90, 100, 0.73, "Fruits"),
    picture(require("../../../../assets/games/bonsai/item-3.png"), 72, 100, 0.58, "Cards"),
    picture(require("../../../../assets/games/bonsai/item-4.png"), 100, 69, 0.8, "Goals"),
  ],
};
