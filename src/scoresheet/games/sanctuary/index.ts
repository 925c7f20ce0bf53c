import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const sanctuary: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/sanctuary.jpg"),
  items: [
    picture(require("../../../../assets/games/sanctuary/item-0.png"), 152, 125, 0.6, "Animals"),
    picture(require("../../../../assets/games/sanctuary/item-1.png"), 152, 125, 0.6, "Landscapes"),
    picture(require("../../../../assets/games/sanctuary/item-2.png"), 152, 125, 0.6, "Buildings"),
    picture(require("../../../../assets/games/sanctuary/item-3.png"), 152, 125, 0.6, "Projects"),
    picture(require("../../../../assets/games/sanctuary/item-4.png"), 108, 114, 0.6, "Conservation"),
    picture(require("../../../../assets/games/sanctuary/item-5.png"), 267, 78, 0.9, "AnimalPairs"),
    picture(require("../../../../assets/games/sanctuary/item-6.png"), 246, 87, 0.9, "Goals"),
    picture(require("../../../../assets/games/sanctuary/item-7.png"), 246, 86, 0.9, "OtherPoints"),
  ],
};
