/*
 * Describes a sheet of ten rows with a logo, a drawn total and a background. Row 8 has an ornament
 * in its first cell and a blank in place of its points, because the field of row 7 stretches over
 * it. The key in the rows map is an index from 0 into the items, so moving an item means changing
 * that key and the shared row in the style too.
 */
import { Blank } from "../../cells/Subtotal";
import { drawing, ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { style } from "./style";

export const redwood: GameSheet = {
  style,
  logo: drawing(logoPath, 100, 70, 0.6),
  total: drawing(totalPath, 87, 100, 0.6),
  background: require("../../../../assets/games/_shared/background/redwood.jpg"),
  ground: { light: "#d9d8b2" },
  items: [
    picture(require("../../../../assets/games/redwood/item-0.png"), 0.9, "Animals"),
    picture(require("../../../../assets/games/redwood/item-1.png"), 0.9, "Flowers"),
    picture(require("../../../../assets/games/redwood/item-2.png"), 0.95, "Trees"),
    picture(require("../../../../assets/games/redwood/item-3.png"), 0.95, "Landscapes"),
    picture(require("../../../../assets/games/redwood/item-4.png"), 0.85, "Sun"),
    picture(require("../../../../assets/games/redwood/item-5.png"), 0.95, "Goals"),
    picture(require("../../../../assets/games/redwood/item-6.png"), 0.95, "Penalties"),
    picture(require("../../../../assets/games/redwood/item-7.png"), 0.95, "Photos"),
    ornament(require("../../../../assets/games/redwood/item-8.png"), 0.95),
    picture(require("../../../../assets/games/redwood/item-9.png"), 0.95, "Penalties"),
  ],
  rows: { 8: Blank },
};
