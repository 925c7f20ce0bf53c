/*
 * Makes the look of a sheet from its list of row names. The list decides the number of line
 * heights, the colour of each row and of the space below, and which row goes without a thin line
 * at its foot. Text styles for the first column look the name up again by row number, so the list
 * must be the one the items are made from.
 */
import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import type { ZoneColors } from "../../style/zones";
import { type RowName, tintsOf } from "./rows";

type Zones = ZoneColors<{ light?: string; dark?: string }>;

/** Every row in its colour; the last one's goes on below it. */
function rowZones(rows: RowName[]): Zones {
  const zones: Zones = {};
  // Zone names count from 1: Civilian, at row 0, fills firstScoreColumnLine1 and scoreLine1.
  for (const [row, name] of rows.entries()) {
    // Supremacies have no label tint; the default gives the property to all names, so that it can
    // be destructured.
    const { label, row: cells } = { label: undefined, ...tintsOf[name] };
    zones[`firstScoreColumnLine${row + 1}`] = label;
    zones[`scoreLine${row + 1}`] = cells;
    // Overwritten on each pass, so the last row's colour remains: that of ScientificSupremacy for
    // duelRows, and of PoliticalSupremacy for the lists that end with it.
    zones.extraScrollBottomFirst = cells;
    zones.extraScrollBottomOthers = cells;
  }
  return zones;
}

/** The total stands among the rows, so the sheet's own last line has no height. */
export const duelStyle = (rows: RowName[]): SpecificStyle => ({
  shadowBorder: { top: true, bottom: true },
  heightExtraBottom: scale(25),
  bottomOffset: 1.25,
  coeffsHeightLines: [1, 0, ...rows.map(() => 1), 0, 0],
  widthFirstColumn: () => scale(100),
  thicknessThin: scale(1.25),
  thickness: scale(1.75),
  borderColor: { light: "#090b0dff" },
  border: {
    ...columnLines("", ""),
    playersLineBottomDouble: true,
    scoreLinesHorizontalThin: true,
    noScoreLinesHorizontalIndexes: [rows.length - 1],
  },
  backgroundColor: {
    gameStatusTemplate: { dark: "#00000088" },
    playersLineFirst: { light: "#090b0dff", dark: "#00000088" },
    playersLineOthers: { light: "#fafafa", dark: "#00000055" },
    extraScrollTopFirst: { light: "#c7eafa", dark: "#124c68a5" },
    extraScrollTopOthers: { light: "#e2f3fc", dark: "#0c304588" },
    ...rowZones(rows),
  },
  // A supremacy that is claimed, and one that isn't.
  color1: { light: "#facc15ff", dark: "#fafafacc" },
  color2: { light: "#0a0a0a88", dark: "#fafafa66" },
  // Yellow can't be seen on the pale stone of politics.
  color3: { light: "#231f20", dark: "#fafafacc" },
  logo: { light: "#fafafa", dark: "#fafafa" },
  textInputPoints: { light: "#000000bf" },
  textSubtotal: { light: colors.light.text, dark: colors.dark.text },
  modal: "orange",
  tab: { light: "#f5880b", dark: "#d97706" },
  keyboardToolbar: { lightBackground: "#f5880b", lightDisabled: "#d97706", lightPrimary: "#452603" },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  fontSizePlayersNames: () => 0.6,
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: () => 0.6,
  fontSizeLogo: 0.45,
  logoStyles: () => ({ transform: [{ translateY: -2.5 }] }),
  // The total's label has a dark ground in both modes, so it takes the white text colour, and
  // larger letters than the others.
  itemTextStyle: (heightLineBase, row, mode) => {
    const name = rows[row];
    if (name === "Total")
      return {
        fontSize: 0.45 * heightLineBase,
        color: colors[mode].textWhite,
        fontFamily: c.fontArchivoCondensedBold.fontFamily,
      };
    // PoliticalSupremacy is left out because its light tint is pale, and white letters would be
    // lost on it.
    const isOnDeepColor = name === "MilitarySupremacy" || name === "ScientificSupremacy";
    // Letters shrink with the line but not below scale(11). The colour is added only on deep
    // grounds; elsewhere the key is absent, so nothing is overridden.
    return {
      fontSize: Math.max(0.32 * heightLineBase, scale(11)),
      ...(isOnDeepColor && { color: colors[mode].textWhite }),
    };
  },
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSubtotal: c.fontArchivoCondensedBold.fontFamily,
});
