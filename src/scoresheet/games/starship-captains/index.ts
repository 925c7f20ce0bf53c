/*
 * Lists the images of the sheet and joins them with its style and its Sheet. The position in items
 * is the row's number, which the badges in Sheet and the shifts in style count on, so an item
 * added in between needs changes in both.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { StarshipCaptainsSheet } from "./Sheet";
import { style } from "./style";

/**
 * The last three rows take the pictures ending in b; those ending in a are the badges that Sheet
 * draws in the same rows.
 */
export const starshipCaptains: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/starship-captains.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/starship-captains.png"), 0.85),
  total: ornament(require("../../../../assets/games/_shared/sigma/starship-captains.png"), 0.85),
  items: [
    picture(require("../../../../assets/games/starship-captains/item-0.png"), 0.8, "Missions"),
    picture(require("../../../../assets/games/starship-captains/item-1.png"), 0.8, "Diplomacy"),
    picture(require("../../../../assets/games/starship-captains/item-2.png"), 0.8, "Technologies"),
    picture(require("../../../../assets/games/starship-captains/item-3b.png"), 0.85, "Artifacts"),
    picture(require("../../../../assets/games/starship-captains/item-4b.png"), 0.85, "Medals"),
    picture(require("../../../../assets/games/starship-captains/item-5b.png"), 0.85, "Damage"),
  ],
  Sheet: StarshipCaptainsSheet,
};
