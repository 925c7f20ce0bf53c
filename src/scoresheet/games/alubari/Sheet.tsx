import { StyleSheet } from "react-native";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { OutlineBox } from "../../pieces/OutlineBox";
import { PlayerColumns } from "../../pieces/PlayerColumns";

export const AlubariSheet = () => (
  <Template
    childrenPlayersLineAhead={<ColumnEnds side="top" />}
    childrenLastLineAhead={<ColumnEnds side="bottom" />}
  />
);

/** Between the two lines beside the cells. */
const lineGap = 4;

/** Joins the double lines beside each player's cells above the name and below the total. */
function ColumnEnds({ side }: { side: "top" | "bottom" }) {
  const { look } = useSheet();
  const { gapHorizontal: gap = 0, thickness = 0, borderColor } = look;
  const isTop = side === "top";
  const radius = (isTop ? look.borderRadiusTopPlayersNames : look.borderRadiusBottomFinalScores) ?? 0;
  const line = { color: borderColor, thickness, open: isTop ? "Bottom" : "Top" } as const;
  const corners = (radius: number) =>
    isTop
      ? { borderTopLeftRadius: radius, borderTopRightRadius: radius }
      : { borderBottomLeftRadius: radius, borderBottomRightRadius: radius };
  const inner = lineGap - thickness;

  return (
    <PlayerColumns style={{ [side]: -lineGap }}>
      {() => (
        <OutlineBox
          {...line}
          style={[
            styles.outline,
            corners(1.4 * radius),
            { marginHorizontal: gap - lineGap, paddingHorizontal: inner },
            isTop ? { paddingTop: inner } : { paddingBottom: inner },
          ]}
        >
          <OutlineBox {...line} style={[styles.outline, corners(radius)]} />
        </OutlineBox>
      )}
    </PlayerColumns>
  );
}

const styles = StyleSheet.create({ outline: { flex: 1 } });
