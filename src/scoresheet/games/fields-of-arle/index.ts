import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { FieldsOfArleSheet, TeaAndTradeSheet } from "./Sheet";
import { base, teaAndTrade } from "./style";

export const fieldsOfArle: GameSheet = {
  style: base,
  background: require("../../../../assets/games/_shared/background/fields-of-arle.jpg"),
  items: labels("fieldsOfArle", [
    "ClothingTilesAndBuildingMaterials",
    "EquipmentInTheBarn",
    "TravelExperience",
    "Tools",
    "GoodsTrack",
    "VPOnHomeBoard",
    "Animals",
    "SupplyBottlenecks",
  ]),
  Sheet: FieldsOfArleSheet,
};

export const fieldsOfArleTeaAndTrade: GameSheet = {
  style: teaAndTrade,
  background: require("../../../../assets/games/_shared/background/fields-of-arle-tea-and-trade.jpg"),
  items: labels("fieldsOfArleTeaAndTrade", [
    "BuildingMaterialsClothingTilesTea",
    "EquipmentInTheBarn",
    "FishingCuttersAndTradingShips",
    "TravelExperience",
    "Tools",
    "GoodsTrack",
    "VPOnHomeBoard",
    "Animals",
    "SupplyBottlenecks",
  ]),
  Sheet: TeaAndTradeSheet,
};
