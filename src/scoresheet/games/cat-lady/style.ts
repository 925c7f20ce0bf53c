/*
 * Sets the look of a pink sheet with a full grid, a darker first column and room above and below
 * the rows. The first column takes its width from the height of the player line, so that the
 * pictures keep their proportions.
 */
import { c, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

const crimson = "#c2355f";
const deepCrimson = "#96234a";
/**
 * The last two digits of the dark colour are its opacity: 55 is one third.
 */
const firstColumn = { light: "#eb9db8", dark: "#86195055" };
const cells = { light: "#fbdde6", dark: "#b81d4b55" };
const sheet = { light: "#fef5f8", dark: "#f06a9a55" };
/** Of the pictures, the logo and the total sign. */
const aspect = 211 / 137;

/**
 * Rows 6 and 7 are left out of the minus keyboard. In backgroundColor the order counts:
 * playersLineOthers and the keys after it come after the spread of columnTints, so they win
 * wherever both set the same key.
 */
export const style: SpecificStyle = {
  // A single catnip or no costume costs points, too.
  minusKeyboardIndexLines: [0, 1, 2, 3, 4, 5, 8],
  bottomOffset: 1,
  shadowBorder: { top: true, bottom: true },
  heightExtraTop: scale(45),
  heightExtraBottom: scale(75),
  backgroundColor: {
    gameStatusTemplate: { dark: "#f06a9a55" },
    playersLine: sheet,
    ...columnTints(firstColumn, []),
    playersLineOthers: cells,
    scrollView: sheet,
    lastLineOthers: cells,
    extraScrollBottomOthers: cells,
  },
  thickness: scale(2),
  borderColor: { dark: "#0a0a0a" },
  border: fullGrid,
  modal: "pink",
  // The cats leave a corner to the icon that clears the sheet.
  logoImageStyles: () => ({
    transform: [{ translateX: -scale(6) }, { translateY: -scale(2) }, { scale: 0.8 }],
  }),
  refreshButtonStyles: [c.justifyEnd, c.itemsEnd, { paddingRight: scale(3), paddingBottom: scale(3) }],
  refreshButton: { light: "#a32d57" },
  widthFirstColumn: (_, heightPlayerLine) => heightPlayerLine * aspect - scale(4),
  itemsContainerStyles: () => c.justifyEnd,
  // One offset for each of the nine items, in their order. The minus sign turns a rise into a move
  // upwards: scale(1.75) for the first four, scale(3) for the other five.
  itemOtherStyles: () =>
    [1.75, 1.75, 1.75, 1.75, 3, 3, 3, 3, 3].map((rise) => ({ transform: [{ translateY: -scale(rise) }] })),
  fontSizePlayersNames: () => 0.7,
  fontSizeInputsPoints: () => 0.7,
  fontSizeFinalScore: () => 0.62,
  textPlayersNames: { light: "#0a0a0a" },
  textInputPoints: { light: "#0a0a0abb" },
  textFinalScore: { light: "#0a0a0a" },
  tab: { light: crimson, dark: deepCrimson },
  keyboardToolbar: { lightBackground: crimson, lightDisabled: deepCrimson, lightPrimary: "#330815" },
  font: c.fontAmpersand.fontFamily,
};
