import { c, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const gap = scale(5);

/** The first player's column starts behind a heavy line. */
const besideLine = (column: number, widthColumn: number, numberOfPlayers: number) =>
  column === 0 && numberOfPlayers > 1 ? 0.03 * widthColumn : 0;

export const style: SpecificStyle = {
  bottomOffset: 0.8,
  heightExtraTop: scale(72),
  // The banner of a running game lies over the animals' band, and the animals keep their place above the names.
  gameStatusMessageStyles: (heightExtraTop) => ({ transform: [{ translateY: -heightExtraTop }] }),
  itemsTranslateX: -0.02,
  // Behind every second player, the pictures, and the other players.
  color1: { light: "#0000001c", dark: "#00000077" },
  color2: { light: "#0000003b", dark: "#00000099" },
  color3: { dark: "#00000033" },
  // The lines of all boxes.
  color4: { light: "#312f34", dark: "#a3a3a3" },
  gapHorizontal: gap,
  gapVertical: gap,
  borderColor: { light: "#312f34" },
  thickness: scale(3),
  thicknessThin: scale(1.5),
  border: {
    extraScrollTopVerticalFirst: true,
    playersLineBottom: true,
    scoreLinesVerticalFirst: true,
    lastLineTop: true,
  },
  modal: "orange",
  refreshButton: { light: "#aba18c" },
  playerNameContainerStyles: (column) => ({
    transform: [{ translateX: ({ 0: 0.8, 3: 0.25 }[column] ?? 0) * gap }],
  }),
  textPlayerName1: { light: "#da9f00", dark: "#a46b04" },
  textPlayerName2: { light: "#499331", dark: "#386e27" },
  textPlayerName3: { light: "#c31632", dark: "#9c152f" },
  textPlayerName4: { light: "#007dbb", dark: "#016aa3" },
  inputPointsOtherStyles: (row, column, height, widthColumn, numberOfPlayers) => ({
    transform: [
      { translateX: besideLine(column, widthColumn, numberOfPlayers) },
      { translateY: ([0.04, 0.01, 0, -0.04, -0.07][row] ?? 0) * height },
    ],
  }),
  textFinalScoreOtherStyles: (column, widthColumn, numberOfPlayers) => ({
    transform: [{ translateX: besideLine(column, widthColumn, numberOfPlayers) }],
  }),
  tab: { light: "#a58501", dark: "#a58501" },
  keyboardToolbar: { lightBackground: "#a58501", lightDisabled: "#8a6909", lightPrimary: "#442e04" },
  fontSizePlayersNames: () => 0.45,
  translateYInputsPoints: -0.02,
  translateYFinalScore: -0.005,
  font: c.fontCardenioModernBold.fontFamily,
};
