/*
 * Builds the two sheets from groups of row labels. The groups go to the style, which needs them to
 * place the lines, and are flattened for the labels and for finding the cell that holds a row's
 * points.
 */
import { scale } from "@/theme";
import type { TextIn } from "@/translations";
import { triangleCell } from "../../cells/triangleCell";
import { labels, word } from "../../items";
import type { SpecificStyle } from "../../style/specificStyle";
import type { GameSheet } from "../gameSheet";
import { agricolaStyle, labelStyle } from "./style";

/** The rows between two lines belong together. */
const agricolaSheet = (groups: TextIn<"Games.agricola">[][], own: SpecificStyle): GameSheet => {
  // Counts fill the first cells and their points the next ones. With 15 rows, the count in cell 0
  // has its points in cell 15.
  const rows = groups.flat();
  return {
    style: { ...agricolaStyle(groups), ...own },
    logo: word("agricola.Name"),
    total: word("agricola.Total"),
    items: labels("agricola", rows),
    // The points follow the counts in the players' cells.
    everyRow: triangleCell((row) => row + rows.length),
    showsZeros: true,
  };
};

/**
 * Cells are matched by position alone, so the labels must keep the order of the worths in the
 * rule.
 */
export const agricola = agricolaSheet(
  [
    ["Fields", "Pastures"],
    ["Grain", "Vegetables"],
    ["Sheep", "WildBoar", "Cattle"],
    ["UnusedSpaces", "FencedStables"],
    ["ClayHutRooms", "StoneHouseRooms"],
    ["FamilyMembers"],
    ["PointsForCards", "BonusPoints", "BeggingCards"],
  ],
  { translateYFinalScore: -0.02 },
);

/**
 * Horses push every later row down by one, as in its own rule. The second argument is spread last
 * and so wins over the shared style.
 */
export const agricolaFarmersOfTheMoor = agricolaSheet(
  [
    ["Fields", "Pastures"],
    ["Grain", "Vegetables"],
    ["Sheep", "WildBoar", "Cattle", "Horses"],
    ["UnusedSpaces", "FencedStables"],
    ["ClayHutRooms", "StoneHouseRooms"],
    ["HealthyMembers", "IllMembers"],
    ["PointsForCards", "BonusPoints", "BeggingCards"],
  ],
  {
    modal: "yellow",
    lowestRow: scale(17),
    bottomOffset: 1.7,
    itemTextStyle: labelStyle(0.32),
    translateYFinalScore: -0.07,
  },
);
