import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";
import { Weather } from "./Weather";

export const calderaPark: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/caldera-park.jpg"),
  ground: { light: "#587553" },
  rows: { 0: Weather },
  // The weather, the land, the animals.
  items: [
    picture(require("../../../../assets/games/caldera-park/item-0.png"), 116, 105, 0.75, "Weather"),
    picture(require("../../../../assets/games/caldera-park/item-1.png"), 107, 105, 0.75, "Mountains"),
    picture(require("../../../../assets/games/caldera-park/item-2.png"), 92, 106, 0.75, "Forests"),
    picture(require("../../../../assets/games/caldera-park/item-3.png"), 92, 106, 0.75, "Geysers"),
    picture(require("../../../../assets/games/caldera-park/item-4.png"), 92, 106, 0.75, "Lakes"),
    picture(require("../../../../assets/games/caldera-park/item-5.png"), 138, 90, 0.75, "Canyons"),
    picture(require("../../../../assets/games/caldera-park/item-6.png"), 123, 106, 0.75, "Waterfalls"),
    picture(require("../../../../assets/games/caldera-park/item-7.png"), 85, 106, 0.75, "Wolves"),
    picture(require("../../../../assets/games/caldera-park/item-8.png"), 136, 96, 0.75, "Bison"),
    picture(require("../../../../assets/games/caldera-park/item-9.png"), 89, 106, 0.75, "Bears"),
    picture(require("../../../../assets/games/caldera-park/item-10.png"), 115, 108, 0.75, "Bighorns"),
    picture(require("../../../../assets/games/caldera-park/item-11.png"), 136, 109, 0.75, "Moose"),
    picture(require("../../../../assets/games/caldera-park/item-12.png"), 140, 100, 0.75, "Beavers"),
  ],
};
