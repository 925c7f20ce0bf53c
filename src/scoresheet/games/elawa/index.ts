/*
 * Describes the Elawa scoresheet by its style and eleven row labels, whose order the style's row
 * colours follow.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const elawa: GameSheet = {
  style,
  items: labels("elawa", [
    "DirectPoints",
    "RedCards",
    "BlueCards",
    "GreenCards",
    "YellowCards",
    "PurpleCards",
    "Huts",
    "Tools",
    "Humans",
    "Storages",
    "StoredTokens",
  ]),
};
