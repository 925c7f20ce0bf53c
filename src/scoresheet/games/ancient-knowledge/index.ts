/*
 * Joins the style, background, logo, total sign and five row pictures into the entry for one game.
 * The total sign is drawn from a path, unlike the logo and the rows, which are images.
 */
import { drawing, ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { style } from "./style";

/**
 * The style holds five row heights and five picture styles, so a sixth item would need an entry in
 * both.
 */
export const ancientKnowledge: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/ancient-knowledge.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/ancient-knowledge.png"), 0.8),
  total: drawing(totalPath, 68, 100, 0.6),
  items: [
    picture(require("../../../../assets/games/ancient-knowledge/item-0.png"), 0.85, "Cities"),
    picture(require("../../../../assets/games/ancient-knowledge/item-1.png"), 0.85, "Megaliths"),
    picture(require("../../../../assets/games/ancient-knowledge/item-2.png"), 0.85, "Pyramids"),
    picture(require("../../../../assets/games/ancient-knowledge/item-3.png"), 0.85, "Technologies"),
    picture(require("../../../../assets/games/ancient-knowledge/item-4.png"), 0.85, "LostKnowledge"),
  ],
};
