import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/** On their row in light mode; in dark mode the row shows through. */
const tint = (color: string) => ({ light: color, dark: `${color}55` });

const money = tint("#dbdbd9");
const light = "#e5e5e5";

export const style: SpecificStyle = {
  heightExtraBottom: scale(20),
  bottomOffset: 0.9,
  // Many shares of a dear company.
  threeDigitsInputPointsIndexLines: [1, 2, 3, 4],
  thickness: { light: scale(2), dark: scale(3) },
  borderColor: { dark: "#0a0a0a" },
  border: {
    ...columnLines("", ""),
    playersTop: true,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    lastLineBottom: true,
  },
  backgroundColor: {
    screen: { light: "#74808c" },
    playersLineOthers: tint("#fffffd"),
    extraScrollTop: money,
    ...inOrder("scoreLine", [
      money,
      ...["#e9c3d2", "#bbe3e2", "#f0ecd1", "#ccbfd3", "#ebbdbf", "#daeeef"].map(tint),
    ]),
    lastLine: tint("#c7e7d2"),
  },
  font: c.fontOrbitronBlack.fontFamily,
  fontSizePlayersNames: () => 0.38,
  translateYPlayersNames: () => -0.01,
  translateYInputsPoints: -0.01,
  fontSizeFinalScore: () => 0.4,
  lineHeightFinalScore: () => 0.5,
  textPlayersNames: { light: "#282c31", dark: light },
  textInputPoints: { light: "#0a0a0abb", dark: light },
  textFinalScore: { light: "#0a0a0add", dark: light },
  sigma: { light: "#0a0a0add", dark: light },
  // The players' symbols, over their names: in the tone of the letters, so as not to cut into them.
  color1: { light: "#74808c33", dark: `${light}1f` },
  refreshButton: { light: "#9eadb6", dark: twColors.neutral[500] },
  tab: { light: "#75818d", dark: "#606a73" },
  keyboardToolbar: { lightBackground: "#75818d", lightDisabled: "#606a73", lightPrimary: "#2f3337" },
  modal: "gray",
};
