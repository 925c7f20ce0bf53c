import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/** Of the strip at the left edge that names the groups of rows. */
export const widthGroups = scale(28);

const veil = { light: "#ffffff80", dark: "#00000055" };

type Edition = {
  /** Where groups begin, the strip's own line goes through. */
  groupStarts: number[];
  /** Of lines and labels, and the darker one of names and points. */
  earth: string;
  darkEarth: string;
  /** Share of a row's height that a label's letters take, and its lines. */
  letters: number;
  lines: number;
};

const edition = ({ groupStarts, earth, darkEarth, letters, lines }: Edition): SpecificStyle => ({
  coeffsHeightLines: [0.75, 0, 1, 1, 1, 1, 1, 1, 1, 0.75, 0],
  heightExtraBottom: scale(20),
  bottomOffset: 0.85,
  widthFirstColumn: () => scale(130),
  thickness: scale(1),
  thicknessLarge: scale(2),
  borderColor: { light: earth },
  border: {
    ...columnLines("", ""),
    playersTop: true,
    playersLineBottomLarge: true,
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0, ...groupStarts],
    firstColumnHorizontal: true,
    noFirstColumnHorizontalIndexes: [0, ...groupStarts],
    lastLineTopLarge: true,
    lastLineBottom: true,
  },
  // Right of the strip only; their ends lie on the lines between the players' cells.
  borderFirstColumnHorizontal: { left: widthGroups },
  backgroundColor: { playersLineOthers: veil, extraScrollTop: veil, scoreLines: veil, lastLine: veil },
  // The strip.
  color1: { light: "#bbbbbb33", dark: "#00000055" },
  textPlayersNames: { light: darkEarth },
  textItems: { light: earth },
  textInputPoints: { light: `${darkEarth}bf` },
  sigma: { light: earth },
  textFinalScore: { light: darkEarth },
  itemTextStyle: (heightLineBase) => ({
    fontSize: letters * heightLineBase,
    lineHeight: lines * heightLineBase,
    textAlign: "left",
  }),
  // "End-of-round goals" is as large as the others on three.
  itemTextNumberOfLines: (row) => (row === 2 ? 3 : 2),
  itemViewStyle: () => ({ paddingLeft: widthGroups + scale(4), paddingRight: scale(3) }),
  fontSizePlayersNames: () => 0.5,
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: (numberOfPlayers) => ({ 5: 0.4, 6: 0.4, 7: 0.35 })[numberOfPlayers] ?? 0.45,
  fontSizeFinalScore: (numberOfPlayers) => ({ 5: 0.45, 6: 0.45, 7: 0.4 })[numberOfPlayers] ?? 0.6,
  font: c.fontCardenioModernBold.fontFamily,
  fontItemsText: c.fontCardenioModernRegular.fontFamily,
});

const brown = { earth: "#6e625a", darkEarth: "#5c514c" };
const chestnut = { earth: "#705048", darkEarth: "#583f3b" };

export const wingspanStyle: SpecificStyle = {
  ...edition({ ...brown, groupStarts: [3], letters: 0.31, lines: 0.35 }),
  coeffsHeightLines: [0.75, 0, 1, 1, 1, 1, 1, 1, 0.75, 0],
  heightExtraTop: scale(18),
  heightExtraBottom: scale(36),
  bottomOffset: 0.9,
  modal: "teal",
  refreshButton: { light: "#c7bcaa" },
  tab: { light: "#5cb5ae", dark: "#37958e" },
  keyboardToolbar: { lightBackground: "#5cb5ae", lightDisabled: "#37958e", lightPrimary: "#0d2626" },
};

export const wingspanAsiaStyle: SpecificStyle = {
  ...edition({ ...chestnut, groupStarts: [3], letters: 0.26, lines: 0.28 }),
  itemTextNumberOfLines: (row) => ({ 2: 3, 6: 4 })[row] ?? 2,
  modal: "pink",
  refreshButton: { light: "#aa6958" },
  tab: { light: "#3371ac", dark: "#26527e" },
  keyboardToolbar: { lightBackground: "#3371ac", lightDisabled: "#26527e", lightPrimary: "#17273a" },
};

export const wingspanOceaniaStyle: SpecificStyle = {
  ...edition({ ...brown, groupStarts: [3, 6], letters: 0.3, lines: 0.31 }),
  modal: "orange",
  refreshButton: { light: "#bf9f60" },
  tab: { light: "#026cac", dark: "#065686" },
  keyboardToolbar: { lightBackground: "#026cac", lightDisabled: "#065686", lightPrimary: "#082e49" },
};
