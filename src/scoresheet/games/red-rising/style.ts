/*
 * Builds the look of the sheet from one table with an entry for each row. The cell shades, the row
 * tints, the points' colours, the row heights and the three-digit rows all derive from that table,
 * so adding or moving an entry changes them together. Header and totals share the same paper
 * colour.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

const { neutral } = twColors;
/**
 * Used both as the light paper and as the colour of the points in dark mode.
 */
const pale = neutral[50];

/** From the first row on: what stands before it, its tint over the picture, its points in light mode. */
const rows = [
  { first: ["#382e2a", "#382e2a"], tint: ["#d6d6d680", "#382e2aaa"], points: "#382e2a" },
  { first: ["#4dc4ce", "#29a4b1"], tint: ["#e0f5f580", "#369da488"], points: "#1d7a84" },
  { first: ["#1f59ab", "#1a468a"], tint: ["#d2d4ef80", "#a19fda88"], points: "#1f59ab" },
  { first: ["#d11c2e", "#be1728"], tint: ["#f1c7bb80", "#a24c3388"], points: "#d11c2e" },
  { first: ["#f9ae16", "#dc8003"], tint: ["#feefd280", "#df7c1a80"], points: "#a35c00" },
  { first: ["#438c35", "#346a2b"], tint: ["#d9e0c780", "#5f704080"], points: "#438c35" },
  { first: ["#37162a", "#37162a"], tint: ["#cdb7bb80", "#78586180"], points: "#37162a" },
] as const;
/**
 * Picks one part of each row and turns its pair into a light and dark object, keeping the order.
 * For "first", the second row gives light #4dc4ce and dark #29a4b1.
 */
const byRow = (part: "first" | "tint") => rows.map(({ [part]: [light, dark] }) => ({ light, dark }));

const paper = { light: pale, dark: `${neutral[950]}88` };
const ink = { light: "#231f20" };

/**
 * Spreading the table's keys gives the indexes 0 to 6, and its seven height factors sit between
 * those of the header and the totals. The generated text keys count from 1 instead, so index 0
 * becomes textInputPointsLine1.
 */
export const style: SpecificStyle = {
  // Surplus cards always cost points.
  minusKeyboardIndexLines: [0, 1, 2, 3, 4, 5],
  threeDigitsInputPointsIndexLines: [...rows.keys()],
  coeffsHeightLines: [0.71, 0, ...rows.map(() => 1), 0.71, 0],
  heightExtraBottom: scale(24),
  bottomOffset: 1,
  darkHeaderShadow: true,
  thickness: scale(1),
  thicknessLarge: scale(1.5),
  borderColor: { light: neutral[400], dark: neutral[950] },
  border: {
    ...columnLines("", ""),
    playersLineTop: true,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
    lastLineBottom: true,
  },
  backgroundColor: {
    playersLine: paper,
    extraScrollTop: { light: "#e9e9e9", dark: "#382e2aaa" },
    extraScrollTopFirst: { light: "#382e2a", dark: "#382e2a" },
    scoreLinesContainer: { light: pale },
    ...inOrder("firstScoreColumnLine", byRow("first")),
    ...inOrder("scoreLine", byRow("tint")),
    lastLine: paper,
  },
  modal: "red",
  refreshButton: { light: neutral[400], dark: neutral[500] },
  textPlayersNames: { light: "#12171d", dark: "#ba1b29" },
  ...Object.fromEntries(
    rows.map(({ points }, row) => [`textInputPointsLine${row + 1}`, { light: points, dark: pale }]),
  ),
  sigma: ink,
  textFinalScore: ink,
  tab: { light: "#d12030", dark: "#ba1b29" },
  keyboardToolbar: { lightBackground: "#d12030", lightDisabled: "#ba1b29", lightPrimary: "#450a0f" },
  font: c.fontOrbitronBlack.fontFamily,
  // Names shrink from five players on, while points and totals already shrink at four. Numbers
  // without an entry take the default after the question marks.
  fontSizePlayersNames: (numberOfPlayers) => ({ 5: 0.4, 6: 0.35 })[numberOfPlayers] ?? 0.52,
  fontSizeInputsPoints: (numberOfPlayers) => ({ 4: 0.34, 5: 0.3, 6: 0.26 })[numberOfPlayers] ?? 0.4,
  translateYInputsPoints: -0.03,
  fontSizeFinalScore: (numberOfPlayers) => ({ 4: 0.5, 5: 0.45, 6: 0.4 })[numberOfPlayers] ?? 0.6,
};
