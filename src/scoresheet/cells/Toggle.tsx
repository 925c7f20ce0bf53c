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
  /** The cell that it writes: 0 while it is on, empty otherwise. */
  index: number;
  /** The row that it stands in, where that isn't the cell's own. */
  row?: number;
  label?: string;
  children: (isOn: boolean) => ReactNode;
};

/** A cell that is either ticked or not. */
export function Toggle({ playerUuid, index, row = index, label, children }: ToggleProps) {
  const { slug } = useSheet();
  const isOn = useCell(playerUuid, index) === 0;
  const cellLabel = useCellLabel(row, playerUuid, label);

  const flip = () => {
    handleHaptics();
    enterCell(slug, playerUuid, isOn ? "" : 0, index);
  };

  return (
    <Pressable
      {...pressWithoutDelay}
      accessibilityRole="checkbox"
      accessibilityLabel={cellLabel}
      accessibilityState={{ checked: isOn }}
      onPress={flip}
      style={[u.absoluteFill, u.centerContent]}
    >
      {children(isOn)}
    </Pressable>
  );
}
