import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const ancientKnowledge: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/ancient-knowledge.jpg"),
  items: [
    picture(require("../../../../assets/games/ancient-knowledge/item-0.png"), 129, 144, 0.85, "Cities"),
    picture(require("../../../../assets/games/ancient-knowledge/item-1.png"), 129, 144, 0.85, "Megaliths"),
    picture(require("../../../../assets/games/ancient-knowledge/item-2.png"), 129, 144, 0.85, "Pyramids"),
    picture(require("../../../../assets/games/ancient-knowledge/item-3.png"), 129, 144, 0.85, "Technologies"),
    picture(
      require("../../../../assets/games/ancient-knowledge/item-4.png"),
      129,
      144,
      0.85,
      "LostKnowledge",
    ),
  ],
};
