import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { colors, scale, u } from "@/theme";
import { useSheet } from "../frame/sheet";
import { useReadable } from "../frame/useReadable";
import type { Cell, CellProps } from "../games/gameSheet";
import { InputPoints, sizeInField } from "./InputPoints";
import { Subtotal } from "./Subtotal";

type FieldGridOptions = {
  lines: number;
  columns: number;
  /** The cell of the upper left field; the others follow from left to right, line by line. */
  firstCell: number | ((row: number) => number);
  minusValue?: boolean;
  /** Of the sum below the grid, against one line of the grid. */
  heightSum?: number;
  /** The line above the sum is as heavy as the sheet's normal one. */
  heavySumLine?: boolean;
  /** How far the sum is raised, against the row's height. */
  liftSum?: number;
};

/** A row made of several small counts, with their sum below. */
export function fieldGrid(options: FieldGridOptions): Cell {
  return (props) => <FieldGrid {...options} {...props} />;
}

function FieldGrid({ lines, columns, firstCell, heightSum = 1.5, ...props }: FieldGridOptions & CellProps) {
  const { row, playerUuid, minusValue, heavySumLine, liftSum = 0 } = props;
  const { look, layout, mode } = useSheet();
  const { heightScreen } = useDimensions();
  const { heightLineBaseMin, numberOfPlayers, widthColumn } = layout;
  const { thickness = 0, thicknessThin = 0 } = look;
  const height = layout.heightRow(row);
  const heightOfLine = height / (lines + heightSum);
  const first = typeof firstCell === "number" ? firstCell : firstCell(row);
  const cells = Array.from({ length: lines }, (_, line) =>
    Array.from({ length: columns }, (_, column) => first + line * columns + column),
  );
  const fontSize = heightLineBaseMin * (look.fontSizeInputsArray?.(numberOfPlayers) ?? 1);
  const fontSizeSum = heightLineBaseMin * (look.fontSizeSubtotalParent?.(numberOfPlayers) ?? 1);
  const color = useReadable()(
    look.textInputPoints ?? colors[mode].textInputPoints,
    { zone: "points", row, column: props.column },
    sizeInField(fontSize, widthColumn / columns),
  );
  const backgroundColor = look.borderColor ?? colors[mode].borderScoreSheet;
  const raised = { transform: [{ translateY: -liftSum * height }] };

  return (
    <View style={u.absoluteFill}>
      {cells.map((indexes) => (
        <Fragment key={indexes[0]}>
          <View style={styles.line}>
            {indexes.map((index) => (
              <Fragment key={index}>
                {index !== indexes[0] && (
                  <View style={{ width: thicknessThin, backgroundColor }}>
                    {/* The grid's own columns go on above the first row, as the players' do. */}
                    {row === 0 && indexes === cells[0] && (
                      <View style={[styles.above, { height: heightScreen, backgroundColor }]} />
                    )}
                  </View>
                )}
                <View style={styles.field}>
                  <InputPoints
                    playerUuid={playerUuid}
                    indexLine={index}
                    row={row}
                    label={`${index - first + 1}`}
                    minusValue={minusValue}
                    width={widthColumn / columns}
                    fontSizeScoreLineMin={fontSize}
                    forcedColor={color}
                    fontFamily={look.fontInputsArray}
                  />
                </View>
              </Fragment>
            ))}
          </View>
          <View
            style={{
              height: heavySumLine && indexes === cells.at(-1) ? thickness : thicknessThin,
              backgroundColor,
            }}
          />
        </Fragment>
      ))}
      <View style={[u.centerContent, { flex: heightSum }, raised]}>
        <Subtotal
          playerUuid={playerUuid}
          index={row}
          fontSize={fontSizeSum}
          color={color}
          height={heightOfLine * heightSum}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Clear of the line beside the player's column.
  line: { flex: 1, flexDirection: "row", paddingLeft: scale(1) },
  field: { flex: 1 },
  above: { position: "absolute", bottom: "100%", width: "100%", pointerEvents: "none" },
});
