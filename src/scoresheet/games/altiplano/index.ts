/*
 * Builds the entry that gives the scoresheet its style, background, logo, total sign, row pictures
 * and sheet component. The place of a picture in the list is its row index, and the style
 * addresses rows by that index.
 */
import { ornament, picture, type ScoreDrawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { AltiplanoSheet } from "./Sheet";
import { style } from "./style";

/** They stand in the picture of the row above. */
const boats: ScoreDrawing = { type: "vector", path: "", width: 1, height: 1, label: "Rows.Boats" };

/**
 * Ten items stand here for the ten row heights in the style. `boats` keeps index 6 occupied, so
 * Orders, Warehouse and Missions stay at 7 to 9, while Houses at 5 is the one picture that the
 * style moves down.
 */
export const altiplano: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/altiplano.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/altiplano.png"), 0.95),
  total: ornament(require("../../../../assets/games/_shared/sigma/altiplano.png"), 0.75),
  items: [
    picture(require("../../../../assets/games/altiplano/item-0.png"), 0.8, "AlpacasAndCloth"),
    picture(require("../../../../assets/games/altiplano/item-1.png"), 0.8, "FishAndFood"),
    picture(require("../../../../assets/games/altiplano/item-2.png"), 0.8, "WoodAndCocoa"),
    picture(require("../../../../assets/games/altiplano/item-3.png"), 0.8, "Glass"),
    picture(require("../../../../assets/games/altiplano/item-4.png"), 0.8, "StoneAndMetal"),
    picture(require("../../../../assets/games/altiplano/item-5.png"), 2, "Houses"),
    boats,
    picture(require("../../../../assets/games/altiplano/item-7.png"), 0.8, "Orders"),
    picture(require("../../../../assets/games/altiplano/item-8.png"), 0.8, "Warehouse"),
    picture(require("../../../../assets/games/altiplano/item-9.png"), 0.8, "Missions"),
  ],
  Sheet: AltiplanoSheet,
};
