/*
 * Describes a sheet of eight picture rows with a drawn total and a background. It gives a ground
 * colour for the logo but no logo of its own. The first picture is set smaller than the other
 * seven, 0.65 against 0.8. The order of the items decides which row each one stands in.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { style } from "./style";

export const seaDragons: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/sea-dragons.jpg"),
  logoGround: { light: "#8fcfcc" },
  total: drawing(totalPath, 58, 100, 0.6),
  items: [
    picture(require("../../../../assets/games/sea-dragons/item-0.png"), 0.65, "Eggs"),
    picture(require("../../../../assets/games/sea-dragons/item-1.png"), 0.8, "Dragons"),
    picture(require("../../../../assets/games/sea-dragons/item-2.png"), 0.8, "Seahorses"),
    picture(require("../../../../assets/games/sea-dragons/item-3.png"), 0.8, "Shells"),
    picture(require("../../../../assets/games/sea-dragons/item-4.png"), 0.8, "Pearls"),
    picture(require("../../../../assets/games/sea-dragons/item-5.png"), 0.8, "Corals"),
    picture(require("../../../../assets/games/sea-dragons/item-6.png"), 0.8, "Starfish"),
    picture(require("../../../../assets/games/sea-dragons/item-7.png"), 0.8, "Treasures"),
  ],
};
