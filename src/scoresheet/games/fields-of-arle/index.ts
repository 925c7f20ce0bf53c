/*
 * Defines the base game and its expansion, each with its own style, background, labels and sheet.
 * Logo and total sign are shared, so a change to them reaches both.
 */
import { drawing, labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath } from "./paths";
import { FieldsOfArleSheet, TeaAndTradeSheet } from "./Sheet";
import { base, teaAndTrade } from "./style";

const signs = { logo: drawing(logoPath, 100, 88, 0.65), total: word("fieldsOfArle.Total") };

export const fieldsOfArle: GameSheet = {
  style: base,
  background: require("../../../../assets/games/_shared/background/fields-of-arle.jpg"),
  ...signs,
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

/**
 * One row more than the base game. The cutters and ships come third and push the later rows down
 * by one: Tools is row 3 there and row 4 here, so nothing tied to a row number can be carried over
 * unchanged.
 */
export const fieldsOfArleTeaAndTrade: GameSheet = {
  style: teaAndTrade,
  background: require("../../../../assets/games/_shared/background/fields-of-arle-tea-and-trade.jpg"),
  ...signs,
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
