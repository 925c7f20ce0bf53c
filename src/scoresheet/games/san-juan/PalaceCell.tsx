/*
 * Shows the palace row as a toggle with two faces: its worth once built, a cross before that. The
 * toggle works on the separate palace cell, while the worth is read from the row's own cell, which
 * the rule derives. A subtotal of 22 gives 5, since the quarter is rounded down.
 */
import { Icon } from "@/components/text";
import { colors } from "@/theme";
import { Subtotal } from "../../cells/Subtotal";
import { Toggle } from "../../cells/Toggle";
import { useSheet } from "../../frame/sheet";
import type { CellProps } from "../gameSheet";
import { palaceCell } from "./rule";

/** Whether a player has built the palace, and what it is worth. */
export function PalaceCell({ row, playerUuid }: CellProps) {
  const { layout, mode } = useSheet();
  return (
    <Toggle playerUuid={playerUuid} index={palaceCell} row={row}>
      {(isBuilt) =>
        isBuilt ? (
          <Subtotal playerUuid={playerUuid} index={row} />
        ) : (
          <Icon name="times" size={0.67 * layout.heightLineBaseMin} color={colors[mode].textInputPoints} />
        )
      }
    </Toggle>
  );
}
