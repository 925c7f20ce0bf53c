/*
 * Draws one column of the pad from top to bottom, through all blocks. The first block also carries
 * the line of the names; after that, each line's height and ground come from the shared lines, and
 * the caller's function fills the cell. Columns placed side by side therefore line up without
 * knowing of each other, as long as they get the same widthPad.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { c, u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { blocks, type Line, shares } from "./lines";

type PadColumnProps = {
  /** Of the whole pad; heights are shares of it. */
  widthPad: number;
  /**
   * Includes the lines left and right, since borders lie inside a view's width.
   */
  width: number;
  lineLeft: number;
  lineRight: number;
  /** On the line of the names. */
  name: ReactNode;
  /**
   * Gets the computed height too, so that content can be fitted to its cell.
   */
  children: (line: Line, height: number) => ReactNode;
};

/** What stands one below the other, through all blocks. */
export function PadColumn({ widthPad, width, lineLeft, lineRight, name, children }: PadColumnProps) {
  const { look } = useSheet();
  const { thickness, borderColor } = look;
  // The top line adds to a block's height, as the block has no fixed one. Pad subtracts one
  // thickness per block for this.
  const lines = { borderTopWidth: thickness, borderLeftWidth: lineLeft, borderRightWidth: lineRight };
  return (
    <View style={[c.justifyEvenly, { width }]}>
      {blocks.map((block, index) => (
        <View key={block[0]!.cell} style={[lines, { borderColor }]}>
          {index === 0 && (
            <PadCell height={shares.sum * widthPad} ground={look.color1}>
              {name}
            </PadCell>
          )}
          {block.map((line) => {
            // At a pad width of 400 a typed line is 82.8 high and a sum 60.8.
            const height = (line.isSum ? shares.sum : shares.typed) * widthPad;
            return (
              <PadCell key={line.cell} height={height} ground={look[line.ground]}>
                {children(line, height)}
              </PadCell>
            );
          })}
        </View>
      ))}
    </View>
  );
}

type PadCellProps = { height: number; ground?: string; children: ReactNode };

/**
 * The bottom line lies inside height, so cells add up to exactly their shares. Without a ground
 * the cell stays unfilled.
 */
function PadCell({ height, ground, children }: PadCellProps) {
  const { thickness, borderColor } = useSheet().look;
  return (
    <View
      style={[
        u.centerContent,
        { height, backgroundColor: ground, borderBottomWidth: thickness, borderColor },
      ]}
    >
      {children}
    </View>
  );
}
