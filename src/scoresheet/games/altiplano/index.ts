import { picture, type ScoreDrawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

/** They stand in the picture of the row above. */
const boats: ScoreDrawing = { type: "vector", path: "", width: 1, height: 1, label: "Rows.Boats" };

export const altiplano: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/altiplano.jpg"),
  items: [
    picture(require("../../../../assets/games/altiplano/item-0.png"), 200, 82, 0.8, "AlpacasAndCloth"),
    picture(require("../../../../assets/games/altiplano/item-1.png"), 178, 82, 0.8, "FishAndFood"),
    picture(require("../../../../assets/games/altiplano/item-2.png"), 178, 82, 0.8, "WoodAndCocoa"),
    picture(require("../../../../assets/games/altiplano/item-3.png"), 126, 82, 0.8, "Glass"),
    picture(require("../../../../assets/games/altiplano/item-4.png"), 164, 82, 0.8, "StoneAndMetal"),
    picture(require("../../../../assets/games/altiplano/item-5.png"), 126, 164, 2, "Houses"),
    boats,
    picture(require("../../../../assets/games/altiplano/item-7.png"), 155, 82, 0.8, "Orders"),
    picture(require("../../../../assets/games/altiplano/item-8.png"), 137, 82, 0.8, "Warehouse"),
    picture(require("../../../../assets/games/altiplano/item-9.png"), 122, 82, 0.8, "Missions"),
  ],
};
