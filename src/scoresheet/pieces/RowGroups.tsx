import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { BorderView } from "../frame/bars";
import { rowsOf } from "../frame/rows/rows";
import { useSheet } from "../frame/sheet";
import { behindAll } from "../frame/useReadable";
import { readable } from "../style/readable";
import { UprightText } from "./UprightText";

type RowGroup = {
  /** How many rows it holds, below those of the groups before it. */
  rows: number;
  name: string;
  color?: string;
};

type RowGroupsProps = {
  groups: RowGroup[];
  /** How much of the first column they take; its labels need as much room on the left. */
  width: number;
  fontSize: number;
  font?: string;
  numberOfLines?: number;
  /** Read from below. */
  isUpright?: boolean;
  /** A line parts them from the labels. */
  isFramed?: boolean;
};

/** Names the groups that a sheet's rows belong to, on blocks at its left edge. A line ends each group. */
export function RowGroups({ groups, width, fontSize, isFramed, ...text }: RowGroupsProps) {
  const sheet = useSheet();
  const { look, mode } = sheet;
  const { heightScreen } = useDimensions();
  const rows = rowsOf(sheet);
  const lastRows = groups.map((_, index) => sum(groups.slice(0, index + 1)) - 1);
  const edge = (row: number) => rows[row]!.top + rows[row]!.height;
  const bottom = edge(lastRows.at(-1)!);

  return (
    <View style={styles.layer}>
      {/* Goes on where the sheet is pulled down. */}
      <View style={[styles.above, { width, height: heightScreen, backgroundColor: groups[0]?.color }]} />
      {groups.map(({ name, color }, index) => {
        const top = index === 0 ? 0 : edge(lastRows[index - 1]!);
        const height = edge(lastRows[index]!) - top;
        const own = look.textItems ?? colors[mode].text;
        const style = {
          fontSize,
          fontFamily: text.font ?? look.font,
          color: readable(own, [behindAll[mode], color], fontSize, colors[mode].text),
        };
        return (
          <View
            key={name}
            style={[styles.block, u.centerContent, { top, height, width, backgroundColor: color }]}
          >
            {text.isUpright ? (
              <UprightText width={width} height={height - scale(8)} style={style}>
                {name}
              </UprightText>
            ) : (
              <FittedText
                numberOfLines={text.numberOfLines}
                width={width - scale(3)}
                height={height}
                style={[c.textCenter, style]}
              >
                {name}
              </FittedText>
            )}
          </View>
        );
      })}
      {lastRows.map((row) =>
        row < rows.length - 1 ? (
          <BorderView key={row} horizontal size="screen" left={0} top={edge(row) - (look.thickness ?? 0)} />
        ) : null,
      )}
      {isFramed && <BorderView vertical size={heightScreen + bottom} left={width} top={-heightScreen} />}
    </View>
  );
}

const sum = (groups: RowGroup[]) => groups.reduce((rows, group) => rows + group.rows, 0);

const styles = StyleSheet.create({
  layer: { ...u.absoluteFill, pointerEvents: "none" },
  above: { position: "absolute", left: 0, bottom: "100%" },
  block: { position: "absolute", left: 0 },
});
