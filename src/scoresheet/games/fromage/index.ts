import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { FormaggioSheet, FromageSheet } from "./Sheet";
import { brown, green } from "./style";

const shared = ["Structures", "Fruit", "Orders", "UnusedResources"];
const background = require("../../../../assets/games/_shared/background/fromage.jpg");

export const fromage: GameSheet = {
  style: brown,
  background,
  items: labels("fromage", ["Bistro", "Festival", "Fromagerie", "Villes", ...shared]),
  Sheet: FromageSheet,
};

export const formaggio: GameSheet = {
  style: green,
  background,
  items: labels("formaggio", ["Spring", "Summer", "Autumn", "Winter", ...shared]),
  Sheet: FormaggioSheet,
};
