/*
 * Draws an untouchable block, one screen high, that hangs outside its parent: above it for Top,
 * below it for Bottom. It repeats the widths of the first column and of the players' columns, so
 * that grounds, tints and bars run on in line with the sheet. The side picks the colours, the
 * ground function and the bars' zone.
 */
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { groundOf } from "../style/grounds";
import { ColumnBars } from "./bars";
import { ColumnTint } from "./ColumnTint";
import { useSheet } from "./sheet";

/** The columns carried on beyond the first row or the last line, where the sheet is pulled past its ends. */
export function ExtraScroll({ side }: { side: "Top" | "Bottom" }) {
  const { game, look, layout, players } = useSheet();
  const { heightScreen } = useDimensions();
  const { backgroundColor, gapHorizontal = 0 } = look;
  const isTop = side === "Top";
  // Both take the look's colours and the column's index, so the columns below need not know the
  // side.
  const colorOf = isTop ? groundOf.above : groundOf.below;
  // The side goes into the zone's name, as in extraScrollTopVertical; as const keeps it a literal
  // type rather than a plain string.
  const bars = { zone: `extraScroll${side}Vertical`, stretches: [{ top: 0, size: "screen" }] } as const;

  return (
    <View
      style={[
        styles.block,
        {
          height: heightScreen,
          [isTop ? "bottom" : "top"]: "100%",
          backgroundColor: isTop ? backgroundColor?.extraScrollTop : backgroundColor?.lastLine,
        },
      ]}
    >
      <View
        style={{
          width: layout.widthFirstColumn,
          marginRight: gapHorizontal,
          backgroundColor: backgroundColor?.[`extraScroll${side}First`],
        }}
      />
      {players.map((player, column) => (
        <View key={player.uuid} style={{ width: layout.widthColumn }}>
          <View
            style={[
              styles.color,
              {
                left: gapHorizontal,
                right: gapHorizontal,
                backgroundColor: colorOf(backgroundColor, column),
              },
            ]}
          />
          {game.columnTint?.isEndless && <ColumnTint player={player} height={heightScreen} />}
          <ColumnBars {...bars} column={column} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { position: "absolute", left: 0, right: 0, flexDirection: "row", pointerEvents: "none" },
  color: { position: "absolute", top: 0, bottom: 0 },
});
