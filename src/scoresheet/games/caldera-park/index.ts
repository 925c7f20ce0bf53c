/*
 * Puts together one game's sheet from its style, background, drawings and thirteen pictures.
 * Everything hangs on the order of the items: a row is known by its index, and row 0 gets the
 * Weather cell of its own.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { style } from "./style";
import { Weather } from "./Weather";

/**
 * Moving the weather picture means changing two other places with it: the key 0 in rows, and the 0
 * in noBackgroundInputsPoints in the style. The image paths are spelled out one by one because
 * Metro resolves require while bundling and needs a literal string, not one built from an index.
 */
export const calderaPark: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/caldera-park.jpg"),
  ground: { light: "#587553" },
  rows: { 0: Weather },
  // The weather, the land, the animals.
  logo: drawing(logoPath, 44, 20, 0.75),
  total: drawing(totalPath, 20, 24, 0.7),
  items: [
    picture(require("../../../../assets/games/caldera-park/item-0.png"), 0.75, "Weather"),
    picture(require("../../../../assets/games/caldera-park/item-1.png"), 0.75, "Mountains"),
    picture(require("../../../../assets/games/caldera-park/item-2.png"), 0.75, "Forests"),
    picture(require("../../../../assets/games/caldera-park/item-3.png"), 0.75, "Geysers"),
    picture(require("../../../../assets/games/caldera-park/item-4.png"), 0.75, "Lakes"),
    picture(require("../../../../assets/games/caldera-park/item-5.png"), 0.75, "Canyons"),
    picture(require("../../../../assets/games/caldera-park/item-6.png"), 0.75, "Waterfalls"),
    picture(require("../../../../assets/games/caldera-park/item-7.png"), 0.75, "Wolves"),
    picture(require("../../../../assets/games/caldera-park/item-8.png"), 0.75, "Bison"),
    picture(require("../../../../assets/games/caldera-park/item-9.png"), 0.75, "Bears"),
    picture(require("../../../../assets/games/caldera-park/item-10.png"), 0.75, "Bighorns"),
    picture(require("../../../../assets/games/caldera-park/item-11.png"), 0.75, "Moose"),
    picture(require("../../../../assets/games/caldera-park/item-12.png"), 0.75, "Beavers"),
  ],
};
