import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const catLady: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/cat-lady.jpg"),
  items: [
    picture(require("../../../../assets/games/cat-lady/item-0.png"), 211, 137, 1, "FedCats"),
    picture(require("../../../../assets/games/cat-lady/item-1.png"), 211, 137, 1, "StrayCats"),
    picture(require("../../../../assets/games/cat-lady/item-2.png"), 211, 137, 1, "Tokens"),
    picture(require("../../../../assets/games/cat-lady/item-3.png"), 211, 137, 1, "Toys"),
    picture(require("../../../../assets/games/cat-lady/item-4.png"), 211, 137, 1, "Catnip"),
    picture(require("../../../../assets/games/cat-lady/item-5.png"), 211, 137, 1, "Costumes"),
    picture(require("../../../../assets/games/cat-lady/item-6.png"), 211, 137, 1, "HungryCats"),
    picture(require("../../../../assets/games/cat-lady/item-7.png"), 211, 137, 1, "LeftoverFood"),
    picture(require("../../../../assets/games/cat-lady/item-8.png"), 211, 137, 1, "OtherPoints"),
  ],
};
