import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { conspiracyAbyssUniverseStyle } from "./style";

export const conspiracyAbyssUniverse: GameSheet = {
  style: conspiracyAbyssUniverseStyle,
  items: labels("conspiracy", ["Lords", "Locations", "Coalition", "MasterOfPearls"]),
};
