import { Toggle } from "../../cells/Toggle";
import { useSheet } from "../../frame/sheet";
import { TickMark } from "../../pieces/TickMark";
import type { CellProps } from "../gameSheet";

/** Ticked once the weather has driven off the player's animals; worth nothing itself. */
export function Weather({ row, playerUuid }: CellProps) {
  const { look, layout } = useSheet();
  const size = 0.9 * Math.min(layout.widthColumn, layout.heightLine(row + 2));
  return (
    <Toggle playerUuid={playerUuid} index={row}>
      {(isOn) => <TickMark isOn={isOn} color={isOn ? look.color1 : look.color2} size={size} />}
    </Toggle>
  );
}
