import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const looot: GameSheet = {
  style,
  items: [
    picture(require("../../../../assets/games/looot/item-0.png"), 196, 123, 0.75, "Ships"),
    picture(require("../../../../assets/games/looot/item-1.png"), 69, 144, 0.75, "Watchtowers"),
    picture(require("../../../../assets/games/looot/item-2.png"), 140, 133, 0.75, "Houses"),
    picture(require("../../../../assets/games/looot/item-3.png"), 148, 138, 0.75, "Castles"),
    picture(require("../../../../assets/games/looot/item-4.png"), 165, 133, 0.75, "Gold"),
    picture(require("../../../../assets/games/looot/item-5.png"), 133, 142, 0.75, "Sheep"),
    picture(require("../../../../assets/games/looot/item-6.png"), 204, 210, 0.75, "BuildingSites"),
    picture(require("../../../../assets/games/looot/item-7.png"), 144, 144, 0.75, "Shields"),
    picture(require("../../../../assets/games/looot/item-8.png"), 77, 92, 0.75, "Penalties"),
  ],
};
