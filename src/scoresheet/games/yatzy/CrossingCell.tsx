/*
 * Makes cells that are filled by tapping through a fixed list of values instead of typing.
 * crossingCell builds the list for a category and returns the cell; TapCycle is given the list and
 * Points draws the current value.
 */
import type { ScoreCell } from "@/core/records";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale } from "@/theme";
import { TapCycle } from "../../cells/TapCycle";
import { useFontSizePoints } from "../../cells/useFontSizePoints";
import { useSheet } from "../../frame/sheet";
import type { Cell } from "../gameSheet";

/** All that a category can bring; a last tap crosses it out. */
export const crossingCell = (...points: number[]): Cell => {
  // crossingCell(25) gives "", 25, 0. The empty string is a field not yet filled, 0 one that is
  // crossed out. The list is built once per category, not on every render.
  const cycle: ScoreCell[] = ["", ...points, 0];
  return ({ row, playerUuid }) => (
    <TapCycle playerUuid={playerUuid} index={row} cycle={cycle}>
      {(value) => <Points value={value} />}
    </TapCycle>
  );
};

function Points({ value }: { value: ScoreCell }) {
  const { look, layout, mode } = useSheet();
  const fontSize = useFontSizePoints();
  return (
    <FittedText
      width={layout.widthColumn - 2 * scale(2)}
      style={[
        c.textCenter,
        { color: colors[mode].textInputPoints, fontFamily: look.fontInputsPoints, fontSize },
      ]}
    >
      {value}
    </FittedText>
  );
}
