/*
 * Describes a sheet whose logo, total sign and nine items are all image files, laid over a
 * background picture. The order of the items fixes the row indexes.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

/**
 * The style refers to these rows by position, in minusKeyboardIndexLines and in the nine offsets
 * of itemOtherStyles. Adding or moving an item here means adjusting both lists there.
 */
export const catLady: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/cat-lady.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/cat-lady.png")),
  total: ornament(require("../../../../assets/games/_shared/sigma/cat-lady.png")),
  items: [
    picture(require("../../../../assets/games/cat-lady/item-0.png"), 1, "FedCats"),
    picture(require("../../../../assets/games/cat-lady/item-1.png"), 1, "StrayCats"),
    picture(require("../../../../assets/games/cat-lady/item-2.png"), 1, "Tokens"),
    picture(require("../../../../assets/games/cat-lady/item-3.png"), 1, "Toys"),
    picture(require("../../../../assets/games/cat-lady/item-4.png"), 1, "Catnip"),
    picture(require("../../../../assets/games/cat-lady/item-5.png"), 1, "Costumes"),
    picture(require("../../../../assets/games/cat-lady/item-6.png"), 1, "HungryCats"),
    picture(require("../../../../assets/games/cat-lady/item-7.png"), 1, "LeftoverFood"),
    picture(require("../../../../assets/games/cat-lady/item-8.png"), 1, "OtherPoints"),
  ],
};
