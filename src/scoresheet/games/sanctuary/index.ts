/*
 * Describes a sheet of eight picture rows with a logo, a drawn total and a background, and names
 * no Sheet component of its own. The first five pictures are given a size of 0.6 and the last
 * three 0.9. The style tints the eighth line apart from the others, so the last item should keep
 * its place.
 */
import { drawing, ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { style } from "./style";

export const sanctuary: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/sanctuary.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/sanctuary.png"), 0.85),
  total: drawing(totalPath, 93, 100, 0.6),
  items: [
    picture(require("../../../../assets/games/sanctuary/item-0.png"), 0.6, "Animals"),
    picture(require("../../../../assets/games/sanctuary/item-1.png"), 0.6, "Landscapes"),
    picture(require("../../../../assets/games/sanctuary/item-2.png"), 0.6, "Buildings"),
    picture(require("../../../../assets/games/sanctuary/item-3.png"), 0.6, "Projects"),
    picture(require("../../../../assets/games/sanctuary/item-4.png"), 0.6, "Conservation"),
    picture(require("../../../../assets/games/sanctuary/item-5.png"), 0.9, "AnimalPairs"),
    picture(require("../../../../assets/games/sanctuary/item-6.png"), 0.9, "Goals"),
    picture(require("../../../../assets/games/sanctuary/item-7.png"), 0.9, "OtherPoints"),
  ],
};
