import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const wildSpace: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/wild-space.jpg"),
  items: [
    picture(require("../../../../assets/games/wild-space/item-0.png"), 74, 74, 0.75, "Planets"),
    picture(require("../../../../assets/games/wild-space/item-1.png"), 74, 74, 0.75, "Crew"),
    picture(require("../../../../assets/games/wild-space/item-2.png"), 74, 74, 0.75, "Robots"),
    picture(require("../../../../assets/games/wild-space/item-3.png"), 74, 74, 0.75, "Emissaries"),
    picture(require("../../../../assets/games/wild-space/item-4.png"), 74, 74, 0.75, "Missions"),
  ],
};
