import type { ReactNode } from "react";
import { Pressable } from "react-native";
import { handleHaptics } from "@/core/device";
import type { ScoreCell } from "@/core/records";
import { pressWithoutDelay } from "@/platform/press";
import { u } from "@/theme";
import { useCell, useSheet } from "../frame/sheet";
import { enterCell } from "../rules";
import { nextInCycle } from "./nextInCycle";
import { useCellLabel } from "./useCellLabel";

type TapCycleProps = {
  playerUuid: string;
  /** The cell that it writes. */
  index: number;
  /** The row that it stands in, where that isn't the cell's own. */
  row?: number;
  /** What the cell can hold; a tap leads to the next, and from the last or anything else to the first. */
  cycle: readonly ScoreCell[];
  children: (value: ScoreCell) => ReactNode;
};

/** A cell with few possible values: tapped, not typed. */
export function TapCycle({ playerUuid, index, row = index, cycle, children }: TapCycleProps) {
  const { slug } = useSheet();
  const value = useCell(playerUuid, index);
  const label = useCellLabel(row, playerUuid);

  const goOn = () => {
    handleHaptics();
    enterCell(slug, playerUuid, nextInCycle(cycle, value), index);
  };

  return (
    <Pressable
      {...pressWithoutDelay}
      accessibilityRole="button"
      accessibilityLabel={`${label}: ${value}`}
      onPress={goOn}
      style={[u.absoluteFill, u.centerContent]}
    >
      {children(value)}
    </Pressable>
  );
}
