/*
 * Builds the cell for the fox row, which shows a line of foxes and what they are worth. A tap
 * changes the count in foxesCell, while the subtotal shows the row's own cell, which the rule
 * derives from that count. The two indexes must stay apart, or the count would overwrite the
 * points.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { toNumber } from "@/core/ranking";
import { colors } from "@/theme";
import { Subtotal } from "../../cells/Subtotal";
import { TapCycle } from "../../cells/TapCycle";
import { useSheet } from "../../frame/sheet";
import type { Cell, CellProps } from "../gameSheet";
import { foxPath } from "./paths";
import { foxesCell } from "./rule";

/** Every tap adds a fox, until there are no more on the player's sheet of paper. */
export function foxCell(most: number): Cell {
  // Zero is a step of its own, so most = 5 gives 0 to 5, six steps. The array is built once per
  // foxCell call and shared by every player's cell.
  const cycle = Array.from({ length: most + 1 }, (_, count) => count);
  return (props) => <FoxCell {...props} cycle={cycle} />;
}

/**
 * Skips the leading 0 of the cycle when drawing: a count of 3 takes 1, 2, 3 and draws three foxes,
 * a count of 0 none.
 */
function FoxCell({ row, playerUuid, cycle }: CellProps & { cycle: number[] }) {
  const { look, layout } = useSheet();
  const height = layout.heightRow(row);
  // Beside the column's line.
  const left = look.thickness ?? 0;
  // The full number of foxes has to fit in the column, whatever the count is now, so that the size
  // doesn't jump from tap to tap. With a row of 60, a column of 80, a line of 2 and five foxes it
  // is the smaller of 10.2 and 14.04.
  const heightFox = Math.min(0.17 * height, (0.9 * (layout.widthColumn - left)) / (cycle.length - 1));
  return (
    <TapCycle playerUuid={playerUuid} index={foxesCell} row={row} cycle={cycle}>
      {(count) => (
        <>
          <View style={[styles.foxes, { left, top: 0.05 * height }]}>
            {cycle.slice(1, toNumber(count) + 1).map((fox) => (
              <Fox key={fox} height={heightFox} />
            ))}
          </View>
          <Subtotal playerUuid={playerUuid} index={row} />
        </>
      )}
    </TapCycle>
  );
}

function Fox({ height }: { height: number }) {
  const { mode } = useSheet();
  return (
    <Svg aria-hidden width={(height * 100) / 96} height={height} viewBox="0 0 100 96">
      <Path d={foxPath} fill={colors[mode].textWhite} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  foxes: { position: "absolute", right: 0, flexDirection: "row", justifyContent: "space-evenly" },
});
