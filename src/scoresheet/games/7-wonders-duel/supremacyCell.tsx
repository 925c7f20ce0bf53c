/*
 * Makes cells that toggle a player's supremacy and show it as a tick, in the claimed colour when
 * on and in color2 when off.
 */
import { Toggle } from "../../cells/Toggle";
import { useSheet } from "../../frame/sheet";
import { TickMark } from "../../pieces/TickMark";
import type { Cell, CellProps } from "../gameSheet";

type Claimed = "color1" | "color3";

/** Says who has won at once, whatever the points are. */
export function supremacyCell(claimed: Claimed): Cell {
  // Each call returns a new component type, so call it while a sheet is being defined: during
  // rendering, React would remount the cell every time.
  return (props) => <Supremacy {...props} claimed={claimed} />;
}

function Supremacy({ row, playerUuid, claimed }: CellProps & { claimed: Claimed }) {
  const { look, layout } = useSheet();
  // The smaller side counts: a cell 80 wide and 40 high gets a tick of 26.
  const size = 0.65 * Math.min(layout.widthColumn, layout.heightRow(row));
  return (
    <Toggle playerUuid={playerUuid} index={row}>
      {(isOn) => <TickMark isOn={isOn} color={isOn ? look[claimed] : look.color2} size={size} />}
    </Toggle>
  );
}
