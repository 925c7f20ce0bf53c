/*
 * Describes the sheet for this game: seven pictured rows of points, then a spacer row before the
 * total.
 */
import { Blank } from "../../cells/Subtotal";
import { picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { TransmissionsSheet } from "./Sheet";
import { style } from "./style";

/**
 * The last item is the spacer, and rows swaps in Blank for row 7. The style knows the same row as
 * its constant spacer and gives it a fifth of a line. A new row of points must go before it, and
 * then the key here, that constant and the lists of heights and indexes all have to move on by
 * one.
 */
export const transmissions: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/transmissions.jpg"),
  ground: { light: "#2f5b5b" },
  total: word("transmissions.TOTALS"),
  items: [
    picture(require("../../../../assets/games/transmissions/item-0.png"), 0.9, "Robots"),
    picture(require("../../../../assets/games/transmissions/item-1.png"), 0.9, "Messages"),
    picture(require("../../../../assets/games/transmissions/item-2.png"), 0.95, "Stations"),
    picture(require("../../../../assets/games/transmissions/item-3.png"), 0.85, "Buildings"),
    picture(require("../../../../assets/games/transmissions/item-4.png"), 0.95, "Missions"),
    picture(require("../../../../assets/games/transmissions/item-5.png"), 0.8, "Cards"),
    picture(require("../../../../assets/games/transmissions/item-6.png"), 0.85, "Supplies"),
    { type: "text", content: "" },
  ],
  rows: { 7: Blank },
  Sheet: TransmissionsSheet,
};
