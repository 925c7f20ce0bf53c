/*
 * Sets the look shared by both sheets of this game, with a separate height factor for each line
 * instead of equal rows.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * The third to seventh factors, 1, 0.89, 1, 0.83 and 0.89, belong to the five score rows in their
 * order, so swapping rows means swapping factors.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.71, 0, 1, 0.89, 1, 0.83, 0.89, 0.79, 0],
  heightExtraTop: scale(12),
  heightExtraBottom: scale(24),
  bottomOffset: 0.7,
  thickness: scale(2),
  border: {
    ...columnLines("", "", { bottom: false }),
    playersLineBottom: true,
    scoreLinesHorizontal: true,
  },
  font: c.fontAmarante.fontFamily,
  fontSizePlayersNames: () => 0.5,
  // Smaller than the names at 0.5.
  fontSizeInputsPoints: () => 0.35,
  translateYInputsPoints: -0.01,
  translateYFinalScore: 0.03,
  borderColor: { light: "#c4a366" },
  textPlayersNames: { light: "#14253f" },
  textInputPoints: { light: "#27364fdd" },
  textFinalScore: { light: "#222f4a" },
  refreshButton: { light: "#314b73", dark: "#8ba3c7" },
  refreshButtonStyles: c.justifyStart,
  tab: { light: "#961414", dark: "#841818" },
  keyboardToolbar: { lightBackground: "#961414", lightDisabled: "#841818", lightPrimary: "#480707" },
  modal: "red",
};
