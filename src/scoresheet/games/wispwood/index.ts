/*
 * Puts together the look, the pictures, the cells and the sheet of this game as one GameSheet. The
 * items stand in row order, and RoundsCell picks its behaviour by row number alone, so the two
 * have to agree.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { RoundsCell } from "./RoundsCell";
import { WispwoodSheet } from "./Sheet";
import { style } from "./style";

/**
 * Item 5 is the row that gets the grid behind its inputs and item 6 the row of sums. Moving an
 * item means changing filledGrid and sums in RoundsCell, the fields in rule.ts and the box colours
 * in style.ts.
 */
export const wispwood: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/wispwood.jpg"),
  ownGrounds: true,
  logo: ornament(require("../../../../assets/games/_shared/logos/img/wispwood.png"), 0.9),
  items: [
    picture(require("../../../../assets/games/wispwood/item-0.png"), 0.9, "OrangeWisps"),
    picture(require("../../../../assets/games/wispwood/item-1.png"), 0.9, "GreenWisps"),
    picture(require("../../../../assets/games/wispwood/item-2.png"), 0.9, "BlueWisps"),
    picture(require("../../../../assets/games/wispwood/item-3.png"), 0.9, "PinkWisps"),
    picture(require("../../../../assets/games/wispwood/item-4.png"), 0.9, "Trees"),
    picture(require("../../../../assets/games/wispwood/item-5.png"), 0.85, "FilledGrid"),
    picture(require("../../../../assets/games/wispwood/item-6.png"), 0.95, "RoundScoring"),
  ],
  everyRow: RoundsCell,
  Sheet: WispwoodSheet,
};
