import { labels, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { StonesCell } from "./StonesCell";
import { style } from "./style";

export const pyramids: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/pyramids.jpg"),
  ground: { light: "#9a5a2c" },
  items: [
    picture(require("../../../../assets/games/pyramids/item-0.png"), 178, 130, 0.95, "Pyramid"),
    picture(require("../../../../assets/games/pyramids/item-1.png"), 68, 145, 0.85, "Obelisk"),
    picture(require("../../../../assets/games/pyramids/item-2.png"), 177, 76, 0.95, "Tomb"),
    ...labels("pyramids", ["Glyphs"]),
  ],
  rows: { 0: StonesCell, 2: StonesCell },
};
