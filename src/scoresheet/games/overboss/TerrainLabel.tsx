/*
 * Shows which kind of land a row has and lets two arrows step through the kinds. The kind is an
 * index into terrains, kept in a cell of the first player; an arrow works out the next index and
 * writes it there with enterCell. Both arrows come from the same turn function and differ only in
 * step, shape and place.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { toNumber } from "@/core/ranking";
import { FittedText } from "@/platform/FittedText";
import { pressWithoutDelay } from "@/platform/press";
import { scale, u } from "@/theme";
import type { TextKey } from "@/translations";
import { useCell, useSheet } from "../../frame/sheet";
import { enterCell } from "../../rules";
import { terrainCells } from "./rule";
import { terrains } from "./terrains";

/** A terrain's row: its number, and the kind of land, which a press on either side changes. */
export function TerrainLabel({ row }: { row: number }) {
  // The sheet has to have at least one player, since the first one's cells hold the terrains for
  // all.
  const { slug, look, layout, players } = useSheet();
  // The terrains in play are everyone's.
  const { uuid } = players[0]!;
  // Row 0 has cell 13 and row 4 has cell 17; a higher row would have none.
  const cell = terrainCells[row]!;
  const kind = toNumber(useCell(uuid, cell));
  const height = layout.heightRow(row);
  const width = layout.widthFirstColumn;
  const number = t(`Games.overboss.Terrain${row + 1}` as TextKey);
  // Limited by the height and by the width, so the square picture fits a flat row as well as a
  // narrow column.
  const side = Math.min(0.8 * height, 0.24 * width);

  // Runs on every rendering, not on the press, so that the label can already name the land the
  // arrow leads to. The length is added because % keeps the sign: among five kinds, 0 and a step
  // of -1 give 4, and 4 and a step of 1 give 0.
  const turn = (step: 1 | -1) => {
    // An imported sheet can hold a kind that there isn't.
    const next = terrains[kind] ? (kind + step + terrains.length) % terrains.length : 0;
    return {
      accessibilityLabel: `${number} ${t(terrains[next]!.label!)}`,
      onPress: () => {
        handleHaptics();
        enterCell(slug, uuid, next, cell);
      },
    };
  };

  // The arrows come last and so lie over the number and the picture, where they receive the press.
  return (
    <View style={[u.absoluteFill, styles.row]}>
      <FittedText
        width={0.5 * width - scale(3)}
        height={height}
        style={[styles.number, { color: look.color1, fontFamily: look.font, fontSize: 0.4 * height }]}
      >
        {number}
      </FittedText>
      <View style={[u.centerContent, styles.kind]}>
        {terrains[kind] && (
          <Image
            accessibilityLabel={`${number} ${t(terrains[kind].label!)}`}
            source={terrains[kind].src}
            style={{ width: side, height: side }}
          />
        )}
      </View>
      <Arrow {...turn(-1)} style={styles.back} points="M0 50L87 0V100Z" />
      <Arrow {...turn(1)} style={styles.forward} points="M87 50L0 0V100Z" />
    </View>
  );
}

type ArrowProps = {
  accessibilityLabel: string;
  onPress: () => void;
  style: typeof styles.back | typeof styles.forward;
  points: string;
};

/** Its area reaches to the middle of the picture. */
function Arrow({ points, style, ...press }: ArrowProps) {
  const { look } = useSheet();
  return (
    <Pressable
      {...pressWithoutDelay}
      {...press}
      accessibilityRole="button"
      style={({ pressed }) => [styles.arrow, style, { opacity: pressed ? 0.5 : 1 }]}
    >
      <Svg aria-hidden width={scale(10)} height={scale(11)} viewBox="0 0 87 100">
        <Path d={points} fill={look.color1} />
      </Svg>
    </Pressable>
  );
}

/**
 * The number and its margin take half the width, so the picture is centred at 75%. The back
 * arrow's area runs from 37% to 75% and the forward one's from there to the edge, so they meet
 * without overlapping. The padding of 14% draws the back arrow at 51%, right of the number.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  number: { marginLeft: scale(3) },
  kind: { flex: 1 },
  arrow: { position: "absolute", top: 0, bottom: 0, justifyContent: "center" },
  back: { left: "37%", width: "38%", paddingLeft: "14%" },
  forward: { right: 0, width: "25%", alignItems: "flex-end", paddingRight: scale(2) },
});
