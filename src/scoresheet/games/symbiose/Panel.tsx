/*
 * Shows one player's part of the sheet: initials on a stone, eight inputs in two rows, and their
 * result on a leaf. Drawing paints the background in units of 90.5 by 29, and Panel turns the same
 * units into pixels for the fields above it, so a shape and its field must be moved together. The
 * inputs stand for cells 0 to 7 and the Subtotal for cell 8. The width comes from outside and
 * everything else follows from it.
 */
import { StyleSheet, View } from "react-native";
import Svg, { G, Path } from "react-native-svg";
import { t } from "@/core/language";
import type { PlayerRecord } from "@/core/records";
import { FittedText } from "@/platform/FittedText";
import { c, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { useSheet } from "../../frame/sheet";
import { pebble1, pebble2, pebble3, pebble4, playerPath } from "./paths";

/** In the units of its drawing. */
const size = { width: 90.5, height: 29 };
/**
 * About 3.12. The sheet needs it to find the width that fits a given height.
 */
export const proportions = size.width / size.height;

type PanelProps = {
  player: PlayerRecord;
  /**
   * From 0 to 3, since it picks one of the four pebbles.
   */
  seat: number;
  /**
   * Already told apart from those of the other players; the full name is kept for the
   * accessibility label.
   */
  initials: string;
  /**
   * In pixels; the height is derived from it.
   */
  width: number;
};

/** A player's stone, the two rows of cards in the pond, and what they come to. */
export function Panel({ player, seat, initials, width }: PanelProps) {
  const { look } = useSheet();
  // Pixels for one unit of the drawing. In a panel 362 wide it is 4, so the field for the
  // initials, at 2.5 and 5 with 15 by 20, lands at 10 and 20 with 60 by 80.
  const unit = width / size.width;
  // All four are in units of the drawing. The width here hides that of the panel, which is in
  // pixels and must not be passed in.
  const box = (left: number, top: number, width: number, height: number) => ({
    left: left * unit,
    top: top * unit,
    width: width * unit,
    height: height * unit,
  });
  return (
    <View style={{ width, height: size.height * unit }}>
      <Drawing seat={seat} />
      <View style={[styles.box, u.centerContent, box(2.5, 5, 15, 20)]}>
        <FittedText
          accessibilityLabel={player.name}
          width={15 * unit}
          style={[
            c.textCenter,
            { color: look.textPlayersNames, fontFamily: look.font, fontSize: 7.6 * unit },
          ]}
        >
          {initials}
        </FittedText>
      </View>
      {cells.map(({ cell, left, top, width }) => (
        <View key={cell} style={[styles.box, box(left, top, width, 12)]}>
          <InputPoints
            playerUuid={player.uuid}
            indexLine={cell}
            label={`${t("Rows.Card")} ${cell + 1}`}
            width={width * unit}
            fontSizeScoreLineMin={7.2 * unit}
          />
        </View>
      ))}
      <View style={[styles.box, u.centerContent, box(72.1, 3.6, 17, 18)]}>
        <Subtotal
          playerUuid={player.uuid}
          index={8}
          color={look.textFinalScore}
          width={16 * unit}
          height={18 * unit}
          fontSize={7.6 * unit}
        />
      </View>
    </View>
  );
}

/** Between the lines of the drawing, and clear of the arrows at its sides. */
const columns = [
  { left: 20.8, width: 11.6 },
  { left: 32.4, width: 13 },
  { left: 45.4, width: 13 },
  { left: 58.4, width: 11.6 },
];

/** Two rows of four. */
const cells = Array.from({ length: 8 }, (_, cell) => ({
  cell,
  top: cell < 4 ? 2.7 : 14.8,
  ...columns[cell % 4]!,
}));

/**
 * In the order of the seats.
 */
const stones = [pebble1, pebble2, pebble3, pebble4];

/** A round leaf with a notch. */
const leaf = "M85.9 5.2A9.1 9.1 0 1 0 88 7.3L85 8.2Z";

/**
 * Its edge runs at about 18 and 72 across. The cells, from 20.8 to 70 across and from 2.7 to 26.8
 * down, have to stay inside it.
 */
const frame =
  "M22 .6C36 .3 55 .8 69 .5C71.8 .5 72.6 2 72.5 5C72.2 12 72.7 18 72.4 24.4C72.3 27.6 71 28.5 68 28.4" +
  "C52 28.1 37 28.7 22.4 28.4C19.4 28.3 18.2 27.2 18.3 24C18.6 17 18.1 11 18.4 4.6C18.5 1.7 19.4 .7 22 .6Z";

/**
 * One line across between the two rows, and three down where the second, third and fourth columns
 * begin, near 32.4, 45.4 and 58.4. Cell 5, for example, lies below the first and right of the line
 * at 32.4.
 */
const lines =
  "M21.2 14.9Q45 14.2 68.6 14.8M32.4 3.4Q32 14 32.5 24.8M45.4 3.4Q45.8 14 45.3 25M58.6 3.6Q58.2 14 58.7 24.8";

/** Cards count together with those at their sides, in the next pond too. */
const arrows =
  "M21.3 7L20 8.5L21.3 10M69.4 7L70.7 8.5L69.4 10M21.3 19.4L20 20.9L21.3 22.4M69.4 19.4L70.7 20.9L69.4 22.4";

/**
 * Lies behind the result, whose field has its middle at 80.6 and 12.6. Its colour must therefore
 * stay close to that of the leaf, or the digits become hard to read.
 */
const equals = "M78.8 11.5H82.6M78.8 14.5H82.6";

/**
 * Fills the view of the panel, which has the same proportions as the viewBox, so no empty strip is
 * left at a side. Later shapes cover earlier ones: the shifted leaf is the shadow of the next, and
 * the frame goes before the arrows and lines that lie on it.
 */
function Drawing({ seat }: { seat: number }) {
  const { look } = useSheet();
  // Open paths would be filled with black without the none. The const keeps the words as literal
  // types, which the props of Path ask for.
  const stroke = { fill: "none", strokeLinecap: "round", strokeLinejoin: "round" } as const;
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox={`0 0 ${size.width} ${size.height}`}>
      <Path d={leaf} fill={look.color9} transform="translate(.8 .8)" />
      <Path d={leaf} fill={look.color7} />
      <G transform="translate(0 3.4)">
        <Path d={stones[seat]} fill={look.color1} />
        <Path d={playerPath} fill={look.color2} transform="translate(7 7.4)" />
      </G>
      <Path d={frame} fill={look.color5} stroke={look.color6} strokeWidth={0.9} />
      <Path d={arrows} {...stroke} stroke={look.color4} strokeWidth={0.9} />
      <Path d={lines} {...stroke} stroke={look.color3} strokeWidth={0.5} />
      <Path d={equals} {...stroke} stroke={look.color8} strokeWidth={1.7} />
    </Svg>
  );
}

const styles = StyleSheet.create({ box: { position: "absolute" } });
