/*
 * Describes the score sheets of four related games, each pairing a style with a list of row labels
 * under its own translation group. The order of the labels is the order of the rows, and the
 * styles point at rows by zero-based index, so moving, adding or removing a label means adjusting
 * the style too.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { argentina, base, elPaso, newZealand } from "./style";

/**
 * Deliveries at index 2 and ObjectiveCards at index 6 are the rows that base names in
 * minusKeyboardIndexLines.
 */
export const greatWesternTrail: GameSheet = {
  style: base,
  items: labels("greatWesternTrail", [
    "Money",
    "PrivateBuildings",
    "Deliveries",
    "TrainStations",
    "HazardTiles",
    "CattleCards",
    "ObjectiveCards",
    "StationMasterTiles",
    "PlayerBoardFifthAndSixthWorkers",
    "PlayerBoardPlusOneMove",
    "JobMarketToken",
  ]),
};

/**
 * The indexes 2, 6 and 7 in the argentina style stand for Ships, CattleAndExhaustionCards and
 * ObjectiveCards.
 */
export const greatWesternTrailArgentina: GameSheet = {
  style: argentina,
  items: labels("greatWesternTrailArgentina", [
    "Pesos",
    "PrivateBuildings",
    "Ships",
    "CityMaps",
    "TrainStations",
    "FarmerTiles",
    "CattleAndExhaustionCards",
    "ObjectiveCards",
    "StationMasterTiles",
    "FifthAndSixthWorkers",
    "PlayerBoard",
    "JobMarketToken",
  ]),
};

/**
 * Seven labels, matching the dimensions(7) of its style.
 */
export const greatWesternTrailElPaso: GameSheet = {
  style: elPaso,
  items: labels("greatWesternTrailElPaso", [
    "Dollars",
    "Buildings",
    "TradingPosts",
    "Workers",
    "CattleCards",
    "BonusTiles",
    "ObjectiveTiles",
  ]),
};

/**
 * Its style marks TreadingPostCrests, Harbours and ObjectiveCards, at indexes 2, 3 and 7.
 */
export const greatWesternTrailNewZealand: GameSheet = {
  style: newZealand,
  items: labels("greatWesternTrailNewZealand", [
    "Pounds",
    "PrivateBuildings",
    "TreadingPostCrests",
    "Harbours",
    "PathfinderTrack",
    "HazardBonusTiles",
    "BonusSheepCards",
    "ObjectiveCards",
    "HarbourmasterTiles",
    "ClearedDiskHandlimit",
    "WorkersAndStorehouses",
    "MarketToken",
  ]),
};
