import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { u } from "@/theme";
import { groundOf } from "../../style/grounds";
import { BorderView } from "../bars";
import { useSheet } from "../sheet";
import { Item } from "./Item";
import { type Row, rowsOf } from "./rows";

type FirstColumnProps = {
  /** By row, in place of the sheet's own item. */
  items?: ReactNode[];
  /** Under the item, in every row. */
  behind?: ReactNode;
};

/** What each row counts, in words or pictures. */
export function FirstColumn({ items = [], behind }: FirstColumnProps) {
  const sheet = useSheet();
  return (
    <View style={{ width: sheet.layout.widthFirstColumn }}>
      {rowsOf(sheet).map((place) => (
        <FirstCellOfRow key={place.row} {...place}>
          {behind}
          {items[place.row] ?? <Item row={place.row} height={place.height} />}
        </FirstCellOfRow>
      ))}
    </View>
  );
}

function FirstCellOfRow({ row, height, children }: Row & { children: ReactNode }) {
  const { look, layout } = useSheet();
  const { backgroundColor, borderRadius, gapVertical } = look;
  const gapColor = backgroundColor?.firstScoreColumnGap;
  const itemColor = groundOf.item(backgroundColor, row);
  const boxRadius = look.borderRadiusFirstColumn ?? borderRadius;
  const gap = look.gapVerticalFirstColumn ?? gapVertical ?? 0;

  return (
    <View style={{ height }}>
      {gapColor && (
        <View style={[u.absoluteFill, rightCorners(borderRadius), { backgroundColor: gapColor }]} />
      )}
      <View
        style={[
          styles.cell,
          { backgroundColor: groundOf.firstCell(backgroundColor, row) },
          look.itemsContainerStyles?.(height),
        ]}
      >
        {itemColor && (
          <View
            style={[
              styles.box,
              { top: gap, bottom: gap, backgroundColor: itemColor },
              rightCorners(boxRadius),
            ]}
          />
        )}
        {look.borderSecondary?.doubleItems && (
          <View style={[styles.box, { top: gap, bottom: gap }]}>
            <Outline width="101%" height="101%" radius={boxRadius} />
            <Outline width="118%" height="115%" radius={1.5 * (boxRadius ?? 0)} />
          </View>
        )}
        {children}
      </View>
      <TopLines row={row} width={layout.widthFirstColumn} />
    </View>
  );
}

type OutlineProps = { width: `${number}%`; height: `${number}%`; radius?: number };

/** Open on the left, where the screen ends. */
function Outline({ width, height, radius }: OutlineProps) {
  const { look } = useSheet();
  const { thickness, borderColorSecondary } = look;
  return (
    <View
      style={[
        styles.outline,
        { width, height, borderWidth: thickness, borderLeftWidth: 0, borderColor: borderColorSecondary },
        rightCorners(radius),
      ]}
    />
  );
}

const rightCorners = (radius?: number) => ({ borderTopRightRadius: radius, borderBottomRightRadius: radius });

/** Every second line lies on the row above, so that two rows never draw theirs side by side. */
function TopLines({ row, width }: { row: number; width: number }) {
  const { look } = useSheet();
  const { border, borderSecondary, thickness = 0, thicknessLarge = 0 } = look;
  const line = { horizontal: true, size: width } as const;
  const lift = (weight: number) => ({ top: row % 2 === 0 ? 0 : -weight });
  const isFree = !borderSecondary?.noFirstColumnHorizontalIndexes?.includes(row);
  const normal = border?.firstColumnHorizontal && !border.noFirstColumnHorizontalIndexes?.includes(row);
  const large = isFree && borderSecondary?.firstColumnHorizontalLarge;
  const secondary = isFree && borderSecondary?.firstColumnHorizontal;
  if (!normal && !large && !secondary) return null;

  return (
    <View style={[styles.lines, look.borderFirstColumnHorizontal]}>
      {normal && <BorderView {...line} {...lift(thickness)} />}
      {large && <BorderView {...line} {...lift(thicknessLarge)} secondary large />}
      {secondary && <BorderView {...line} {...lift(thickness)} secondary />}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: "100%", height: "100%", ...u.centerContent },
  box: { position: "absolute", left: 0, width: "100%", ...u.centerContent },
  outline: { position: "absolute" },
  lines: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
});
