import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DistrictCell, StonesCell } from "./DistrictCell";
import { AkropolisSheet } from "./Sheet";
import { style } from "./style";

export const akropolis: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/akropolis.jpg"),
  items: [
    picture(require("../../../../assets/games/akropolis/item-0.png"), 129, 115, 0.8, "Houses"),
    picture(require("../../../../assets/games/akropolis/item-1.png"), 129, 115, 0.8, "Markets"),
    picture(require("../../../../assets/games/akropolis/item-2.png"), 129, 115, 0.8, "Barracks"),
    picture(require("../../../../assets/games/akropolis/item-3.png"), 129, 115, 0.8, "Temples"),
    picture(require("../../../../assets/games/akropolis/item-4.png"), 129, 115, 0.8, "Gardens"),
    picture(require("../../../../assets/games/akropolis/item-5.png"), 81, 88, 0.6, "Stones"),
  ],
  everyRow: DistrictCell,
  rows: { 5: StonesCell },
  Sheet: AkropolisSheet,
};
