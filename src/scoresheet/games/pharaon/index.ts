/*
 * Describes the game to the score sheet: its look, its background, seven pictured rows and a sheet
 * component of its own. The total sign reuses a path from another game's folder, so a change to
 * that drawing shows here too.
 */
import { drawing, picture } from "../../items";
import { totalPath } from "../caldera-park/paths";
import type { GameSheet } from "../gameSheet";
import { PharaonSheet } from "./Sheet";
import { style } from "./style";

/**
 * The order of the items matters, because the style shifts each sign by its position in this list.
 */
export const pharaon: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/pharaon.jpg"),
  logoGround: { light: "#4f6d3a" },
  total: drawing(totalPath, 20, 24, 0.6),
  items: [
    picture(require("../../../../assets/games/pharaon/item-0.png"), 0.85, "PointsInTheGame"),
    picture(require("../../../../assets/games/pharaon/item-1.png"), 0.85, "Nobles"),
    picture(require("../../../../assets/games/pharaon/item-2.png"), 0.85, "Artisans"),
    picture(require("../../../../assets/games/pharaon/item-3.png"), 0.85, "Boats"),
    picture(require("../../../../assets/games/pharaon/item-4.png"), 0.85, "Offerings"),
    picture(require("../../../../assets/games/pharaon/item-5.png"), 0.85, "BurialChambers"),
    picture(require("../../../../assets/games/pharaon/item-6.png"), 0.85, "Jars"),
  ],
  Sheet: PharaonSheet,
};
