import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { QuadropolisSheet } from "./Sheet";
import { quadropolisStyle } from "./style";

export const quadropolis: GameSheet = {
  style: quadropolisStyle,
  items: labels("quadropolis", [
    "TowerBlocks",
    "Parks",
    "Shops",
    "Factories",
    "PublicServices",
    "Harbors",
    "ExpertOfficeTowers",
    "ExpertMonuments",
    "Inhabitants",
    "EnergyUnits",
  ]),
  Sheet: QuadropolisSheet,
};
