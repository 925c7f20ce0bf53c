/*
 * Describes the wild-space sheet as five picture rows and a drawn total with a style. It names no
 * Sheet component of its own, so nothing here adds decorations.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { style } from "./style";

/**
 * The five items match the heights at indexes 2 to 6 of the style's coeffsHeightLines.
 */
export const wildSpace: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/wild-space.jpg"),
  total: drawing(totalPath, 20, 29, 0.6),
  items: [
    picture(require("../../../../assets/games/wild-space/item-0.png"), 0.75, "Planets"),
    picture(require("../../../../assets/games/wild-space/item-1.png"), 0.75, "Crew"),
    picture(require("../../../../assets/games/wild-space/item-2.png"), 0.75, "Robots"),
    picture(require("../../../../assets/games/wild-space/item-3.png"), 0.75, "Emissaries"),
    picture(require("../../../../assets/games/wild-space/item-4.png"), 0.75, "Missions"),
  ],
};
