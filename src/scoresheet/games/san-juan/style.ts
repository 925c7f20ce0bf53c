/*
 * Starts from a generated score sheet and overrides the row heights and the subtotal text.
 */
import { c, colors } from "@/theme";
import { generateScoreSheet } from "../../style/generated";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * The order fixes the cell indexes: the subtotal must stay at 3 and the palace at 4, where the
 * rule writes them.
 */
export const sanJuanRows = ["allBuildings", "Chapel", "SixBuildings", "Subtotal", "Palace"] as const;

const amber = "#cc7213";

export const style: SpecificStyle = {
  ...generateScoreSheet({
    labels: sanJuanRows,
    main: ["#eeb531", amber, "#a95114", "#411a07"],
    accent: ["#2393d4", "#1575b4", "#0e2b43"],
    modal: "blue",
  }),
  // Whether a player has the palace is kept in a cell without a row.
  coeffsHeightLines: [1, 0, 1, 1, 1, 1, 1, 0, 1, 0],
  // Sets the subtotal in bold amber, while the palace's worth keeps the colour of ordinary points.
  subtotalTextStyle: (cell, mode) =>
    cell === 3
      ? { fontFamily: c.fontArchivoCondensedBold.fontFamily, color: amber }
      : { color: colors[mode].textInputPoints },
};
