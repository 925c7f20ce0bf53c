import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { groundOf } from "../style/grounds";
import { BorderView, ColumnBars } from "./bars";
import { ColumnTint } from "./ColumnTint";
import { useSheet } from "./sheet";

/** The columns carried on beyond the first row or the last line, where the sheet is pulled past its ends. */
export function ExtraScroll({ side }: { side: "Top" | "Bottom" }) {
  const { game, look, layout, players, mode } = useSheet();
  const { heightScreen } = useDimensions();
  const { backgroundColor, gapHorizontal = 0 } = look;
  const isTop = side === "Top";
  const colorOf = isTop ? groundOf.above : groundOf.below;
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
        <View
          key={player.uuid}
          style={[{ width: layout.widthColumn }, isTop && look.extraScrollTopViewStyle?.(column, mode)]}
        >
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
          {isTop && look.border?.doubleInputsPointsVertical && <DoubleSides />}
        </View>
      ))}
      {layout.widthExtraRight > 0 && (
        <View style={{ width: layout.widthExtraRight, marginLeft: gapHorizontal }}>
          <ColumnBars {...bars} column={1} />
        </View>
      )}
    </View>
  );
}

/** Goes on with the double lines beside the cells' blocks. */
function DoubleSides() {
  const { look, layout } = useSheet();
  const { gapHorizontal = 0, thickness = 0 } = look;
  const right = layout.widthColumn - gapHorizontal - thickness;
  return [gapHorizontal, gapHorizontal - 4, right, right + 4].map((left) => (
    <BorderView key={left} vertical size="screen" top={0} left={left} />
  ));
}

const styles = StyleSheet.create({
  block: { position: "absolute", left: 0, right: 0, flexDirection: "row", pointerEvents: "none" },
  color: { position: "absolute", top: 0, bottom: 0 },
});
