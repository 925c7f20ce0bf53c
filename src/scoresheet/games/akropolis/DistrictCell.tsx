/*
 * Draws the players' cells: two typed factors with their product below for a colour, and one typed
 * number for the stones. A factor is written to the cell that starsOf or districtsOf gives for the
 * row, the rule multiplies the two into the cell numbered like the row, and Subtotal shows that
 * cell. Sizes are worked out from the sheet's layout, because the inputs and the subtotal take
 * theirs as numbers.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { t } from "@/core/language";
import { Text } from "@/platform/Text";
import { c, colors, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { useFontSizePoints } from "../../cells/useFontSizePoints";
import { useSheet } from "../../frame/sheet";
import type { CellProps } from "../gameSheet";
import { hexagonPath, starPath } from "./paths";
import { districtsOf, starsOf } from "./rule";

/** Stars times districts makes the points of a colour. */
export function DistrictCell({ row, playerUuid }: CellProps) {
  // Row 2 reads its stars from cell 10 and its districts from cell 11, and shows their product
  // from cell 2.
  const { layout, mode } = useSheet();
  const { heightLineBase: base, widthColumn } = layout;
  const fontSize = useFontSizePoints();
  const color = colors[mode].text;
  const widthSign = 0.16 * base;
  // Takes off the side paddings of cellPadding, 0.07 and 0.05 of the base, and the sign, then
  // halves the rest. A base of 50 and a column of 100 give (100 - 6 - 8) / 2 = 43.
  const widthFactor = (widthColumn - 0.12 * base - widthSign) / 2;
  // The lower half loses another quarter of the column: 0.1 on each side and 0.05 for the gap. The
  // same numbers give 75 - 6 - 8 = 61.
  const widthPoints = 0.75 * widthColumn - 0.12 * base - widthSign;
  // 0.17 is the padding above and below, 0.05 and 0.07, plus the gap of 0.05 between the halves.
  const heightHalf = (layout.heightRow(row) - 0.17 * base) / 2;
  const factor = { row, playerUuid, width: widthFactor, fontSizeScoreLineMin: fontSize };

  return (
    <View style={[u.absoluteFill, cellPadding(base), { gap: 0.05 * base }]}>
      <View style={styles.half}>
        <Panel figure={starPath}>
          <InputPoints {...factor} indexLine={starsOf(row)} label={t("Rows.Stars")} />
        </Panel>
        <Text
          style={[
            c.fontLuckiestGuy,
            c.textCenter,
            { width: widthSign, fontSize: 0.2 * base, color },
            { transform: [{ translateY: 0.04 * base }, { scaleX: 0.8 }] },
          ]}
        >
          X
        </Text>
        <Panel figure={hexagonPath}>
          <InputPoints {...factor} indexLine={districtsOf(row)} label={t("Rows.Districts")} />
        </Panel>
      </View>
      <View style={[styles.half, { paddingHorizontal: 0.1 * widthColumn, gap: 0.05 * widthColumn }]}>
        <Text style={[c.fontBlack, c.textCenter, { width: widthSign, fontSize: 0.2 * base, color }]}>=</Text>
        <Panel>
          <Subtotal
            playerUuid={playerUuid}
            index={row}
            fontSize={0.8 * layout.heightLineBaseMin}
            width={widthPoints}
            height={heightHalf}
          />
        </Panel>
      </View>
    </View>
  );
}

/** The stones that are left count one by one. */
export function StonesCell({ row, playerUuid }: CellProps) {
  // The width of 0.8 is what the panel's side margins of 0.1 leave of the column.
  const { layout } = useSheet();
  const { heightLineBase: base, widthColumn } = layout;
  return (
    <View style={[u.absoluteFill, cellPadding(base)]}>
      <Panel style={{ marginVertical: 0.05 * base, marginHorizontal: 0.1 * widthColumn }}>
        <InputPoints
          playerUuid={playerUuid}
          indexLine={row}
          width={0.8 * widthColumn}
          fontSizeScoreLineMin={0.3 * layout.heightLineBaseMin}
        />
      </Panel>
    </View>
  );
}

/**
 * The widths and heights in DistrictCell repeat these shares, so both must change together.
 */
const cellPadding = (base: number) => ({
  paddingTop: 0.05 * base,
  paddingBottom: 0.07 * base,
  paddingLeft: 0.07 * base,
  paddingRight: 0.05 * base,
});

type PanelProps = { figure?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * The figure comes before the children and so is painted first. The caller's style comes last and
 * can override the panel's own.
 */
function Panel({ figure, style, children }: PanelProps) {
  const { look } = useSheet();
  return (
    <View style={[styles.panel, { backgroundColor: look.color1 }, style]}>
      {figure && (
        <Svg aria-hidden width="80%" height="80%" viewBox="0 0 23 20" style={styles.figure}>
          <Path d={figure} fill={look.color2} />
        </Svg>
      )}
      {children}
    </View>
  );
}

/**
 * The figure takes no touches, so a tap on it is left to the input.
 */
const styles = StyleSheet.create({
  half: { flex: 1, flexDirection: "row", alignItems: "center" },
  panel: { flex: 1, alignSelf: "stretch", ...u.centerContent, borderRadius: scale(3) },
  figure: { pointerEvents: "none" },
});
