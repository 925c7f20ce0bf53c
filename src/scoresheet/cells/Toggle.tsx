import type { ReactNode } from "react";
import { Pressable } from "react-native";
import { handleHaptics } from "@/core/device";
import { pressWithoutDelay } from "@/platform/press";
import { u } from "@/theme";
import { useCell, useSheet } from "../frame/sheet";
import { enterCell } from "../rules";
import { useCellLabel } from "./useCellLabel";

type ToggleProps = {
  playerUuid: string;
  /** The cell that it writes: empty while it is off. */
  index: number;
  /** What the cell holds otherwise; 0 when left out. */
  on?: number;
  /** The row that it stands in, where that isn't the cell's own. */
  row?: number;
  label?: string;
  children: (isOn: boolean) => ReactNode;
};

/** A cell that is either ticked or not. */
export function Toggle({ playerUuid, index, on = 0, row = index, label, children }: ToggleProps) {
  const { slug } = useSheet();
  const isOn = useCell(playerUuid, index) === on;
  const cellLabel = useCellLabel(row, playerUuid, label);

  const flip = () => {
    handleHaptics();
    enterCell(slug, playerUuid, isOn ? "" : on, index);
  };

  return (
    <Pressable
      {...pressWithoutDelay}
      accessibilityRole="checkbox"
      accessibilityLabel={cellLabel}
      aria-checked={isOn}
      onPress={flip}
      style={[u.absoluteFill, u.centerContent]}
    >
      {children(isOn)}
    </Pressable>
  );
}
