/*
 * Describes a plain sheet of four labelled rows with no component of its own.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const conspiracyAbyssUniverse: GameSheet = {
  style,
  items: labels("conspiracy", ["Lords", "Locations", "Coalition", "MasterOfPearls"]),
};
