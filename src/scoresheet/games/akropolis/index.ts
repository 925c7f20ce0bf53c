/*
 * Puts together the sheet from its style, pictures, cells and frame. The items stand in the rule's
 * order: five colours in rows 0 to 4, then the stones in row 5.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DistrictCell, StonesCell } from "./DistrictCell";
import { logoPath, totalPath } from "./paths";
import { AkropolisSheet } from "./Sheet";
import { style } from "./style";

/**
 * Row 5 needs its own cell because it has no factors: DistrictCell would take its stars from cell
 * 16, where the rule keeps the total.
 */
export const akropolis: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/akropolis.jpg"),
  logo: drawing(logoPath, 36, 24, 0.7),
  total: drawing(totalPath, 30, 21, 0.35),
  items: [
    picture(require("../../../../assets/games/akropolis/item-0.png"), 0.8, "Houses"),
    picture(require("../../../../assets/games/akropolis/item-1.png"), 0.8, "Markets"),
    picture(require("../../../../assets/games/akropolis/item-2.png"), 0.8, "Barracks"),
    picture(require("../../../../assets/games/akropolis/item-3.png"), 0.8, "Temples"),
    picture(require("../../../../assets/games/akropolis/item-4.png"), 0.8, "Gardens"),
    picture(require("../../../../assets/games/akropolis/item-5.png"), 0.6, "Stones"),
  ],
  everyRow: DistrictCell,
  rows: { 5: StonesCell },
  Sheet: AkropolisSheet,
};
