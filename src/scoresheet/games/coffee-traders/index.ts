/*
 * Describes the sheet as data: nineteen rows whose position in `items` is their number. Those
 * numbers tie it to `gaps` in the style and to the cells derived in the rule, so a row added or
 * moved here must be followed there.
 */
import { Blank, SubtotalCell } from "../../cells/Subtotal";
import { labels, type ScoreText, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { CoffeeTradersSheet } from "./Sheet";
import { gaps, nameShare, style } from "./style";

const gap: ScoreText = { type: "text", content: "" };
const subtotal = labels("coffeeTraders", ["Subtotal"]);

/**
 * The labels take rows 0 to 5 and 9 to 15, the gaps 6, 8, 16 and 18, and the subtotals 7 and 17.
 */
export const coffeeTraders: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/coffee-traders.jpg"),
  Sheet: CoffeeTradersSheet,
  columnTint: { withoutRows: gaps, nameShare },
  logo: word("coffeeTraders.Player"),
  total: word("coffeeTraders.EndScore"),
  items: [
    ...labels("coffeeTraders", [
      "GuatemalaCo",
      "BrazilCo",
      "IndonesiaCo",
      "ColombiaCo",
      "EthiopiaCo",
      "CompagnySupply",
    ]),
    gap,
    ...subtotal,
    gap,
    ...labels("coffeeTraders", [
      "CounterTrack",
      "ArabicaTrack",
      "MileStones",
      "Contracts",
      "CoffeeBarDeliveries",
      "CoffeeBarBonus",
      "ConstructedBuildings",
    ]),
    gap,
    ...subtotal,
    gap,
  ],
  rows: {
    ...Object.fromEntries(gaps.map((row) => [row, Blank])),
    7: SubtotalCell,
    17: SubtotalCell,
  },
};
