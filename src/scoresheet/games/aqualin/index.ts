import { picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { AqualinSheet } from "./Sheet";
import { style } from "./style";

/** One player counts the schools of a colour in each row, the other those of a creature. */
export const aqualin: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/aqualin.jpg"),
  Sheet: AqualinSheet,
  logo: word("aqualin.Name"),
  total: word("aqualin.Total"),
  items: [
    picture(require("../../../../assets/games/aqualin/item-0.png"), 0.85, "RedOrCrabs"),
    picture(require("../../../../assets/games/aqualin/item-1.png"), 0.85, "YellowOrStarfish"),
    picture(require("../../../../assets/games/aqualin/item-2.png"), 0.85, "GreenOrTurtles"),
    picture(require("../../../../assets/games/aqualin/item-3.png"), 0.85, "BlueOrFish"),
    picture(require("../../../../assets/games/aqualin/item-4.png"), 0.85, "PurpleOrJellyfish"),
    picture(require("../../../../assets/games/aqualin/item-5.png"), 0.85, "PinkOrSeahorses"),
  ],
};
