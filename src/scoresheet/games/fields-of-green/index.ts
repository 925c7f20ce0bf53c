/*
 * Defines the base game and its expansion on the same logo, background, sheet and first six
 * labels. Cells are numbered rows first, then the fields inside them, so two more rows move the
 * first field from 6 to 8.
 */
import { fieldGrid } from "../../cells/fieldGrid";
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { FieldsOfGreenSheet } from "./Sheet";
import { base, grandFair } from "./style";

const items = labels("fieldsOfGreen", [
  "CardsTokens",
  "Equipment",
  "Money",
  "Food",
  "WaterTowers",
  "GameEndAbilities",
]);

const sheet = {
  logo: word("fieldsOfGreen.PlayerName"),
  background: require("../../../../assets/games/_shared/background/fields-of-green.jpg"),
  Sheet: FieldsOfGreenSheet,
};

export const fieldsOfGreen: GameSheet = {
  ...sheet,
  style: base,
  items,
  rows: { 5: fieldGrid({ lines: 2, columns: 3, firstCell: 6, liftSum: 0.02 }) },
};

/**
 * Each grid starts where the one before it ends: 8 + 2 × 3 = 14, then 14 + 2 × 2 = 18. The spans
 * in the rule must match.
 */
export const fieldsOfGreenGrandFair: GameSheet = {
  ...sheet,
  style: grandFair,
  items: [...items, ...labels("fieldsOfGreenGrandFair", ["Attractions", "Awards"])],
  rows: {
    5: fieldGrid({ lines: 2, columns: 3, firstCell: 8, liftSum: 0.04 }),
    6: fieldGrid({ lines: 2, columns: 2, firstCell: 14, liftSum: 0.04 }),
    7: fieldGrid({ lines: 2, columns: 2, firstCell: 18, liftSum: 0.04 }),
  },
};
