/*
 * Draws one tall cell of the pyramid or the tomb, with an input for each of five stone colours and
 * the building's sum beneath a brace. The row decides which cells of the score are filled in, and
 * the pyramid also gets two bonus lines. Nothing is added up here: the inputs write the counts,
 * the game's rule derives bonuses and sums from them, and the subtotals and the tick show those
 * derived cells.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { Text } from "@/platform/Text";
import { c, colors, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { useCell, useSheet } from "../../frame/sheet";
import { TickMark } from "../../pieces/TickMark";
import type { CellProps } from "../gameSheet";
import { everyColorCell, pyramidStones, strongestColorCell, tombStones } from "./rule";

/**
 * The position links a picture to its count: the third one belongs to cells[2] and is labelled 3.
 * Reordering the list would put existing counts beside other colours.
 */
const stones = [
  require("../../../../assets/games/pyramids/color-0.png"),
  require("../../../../assets/games/pyramids/color-1.png"),
  require("../../../../assets/games/pyramids/color-2.png"),
  require("../../../../assets/games/pyramids/color-3.png"),
  require("../../../../assets/games/pyramids/color-4.png"),
];

/**
 * Also the index of the cell that holds the pyramid's sum, as the first four cells belong to the
 * rows.
 */
const pyramidRow = 0;

/** The stones of a building, counted colour by colour, and below them what they are worth. */
export function StonesCell({ row, playerUuid }: CellProps) {
  const { layout } = useSheet();
  // Every row but the pyramid's gets the tomb's cells, so the component suits just the two rows it
  // is registered for.
  const cells = row === pyramidRow ? pyramidStones : tombStones;
  return (
    <View style={styles.cell}>
      {stones.map((stone, index) => (
        <Line key={stone} sign={<Stone picture={stone} />}>
          <InputPoints
            playerUuid={playerUuid}
            indexLine={cells[index]!}
            row={row}
            label={`${index + 1}`}
            width={0.42 * (layout.widthColumn - margin)}
            fontSizeScoreLineMin={0.35 * layout.heightLineBaseMin}
          />
        </Line>
      ))}
      {row === pyramidRow && <Bonuses playerUuid={playerUuid} />}
      <Sum row={row} playerUuid={playerUuid} />
    </View>
  );
}

/** Only the pyramid has them: for its strongest colour, and for three stones of each. */
function Bonuses({ playerUuid }: { playerUuid: string }) {
  const { look, layout, mode } = useSheet();
  // The rule puts the number 10 in this cell once each colour counts at least 3, and an empty text
  // otherwise. Counts of 3, 3, 4, 3, 5 set the tick; a 2 among them clears it. Should the bonus
  // change there, this comparison has to change too.
  const hasEveryColor = useCell(playerUuid, everyColorCell) === 10;
  return (
    <>
      <Line sign={<BonusName name="Color" />}>
        <Subtotal
          playerUuid={playerUuid}
          index={strongestColorCell}
          row={pyramidRow}
          width={0.34 * (layout.widthColumn - margin)}
          fontSize={0.4 * layout.heightLineBaseMin}
        />
      </Line>
      <Line sign={<BonusName name="TenPoints" />}>
        <TickMark
          isOn={hasEveryColor}
          color={look.textInputPoints ?? colors[mode].textInputPoints}
          size={scale(14)}
        />
      </Line>
    </>
  );
}

function BonusName({ name }: { name: "Color" | "TenPoints" }) {
  const { look, layout, mode } = useSheet();
  // Two of them stand in one of the row's lines.
  const height = 0.053 * layout.heightRow(pyramidRow);
  // The width matches the 58% that the sign takes of a line. Two names of 0.053 make 0.106 of the
  // row's height, which fits since a pyramid line gets a little under 1/8.3, or 0.12.
  const fit = { width: 0.58 * (layout.widthColumn - margin), height };
  const letters = {
    color: look.textPlayersNames ?? colors[mode].text,
    fontSize: 0.9 * height,
    lineHeight: height,
  };
  return (
    <View>
      <FittedText {...fit} style={[c.fontArchivoCondensedSemiBold, letters]}>
        {t("Games.pyramids.Bonus")}
      </FittedText>
      <FittedText {...fit} style={[c.fontArchivoCondensedMedium, letters]}>
        {t(`Games.pyramids.${name}`)}
      </FittedText>
    </View>
  );
}

/** A sign, and beside it what belongs to it. */
const Line = ({ sign, children }: { sign: ReactNode; children: ReactNode }) => (
  <View style={styles.line}>
    <View style={styles.sign}>{sign}</View>
    <View style={styles.value}>{children}</View>
  </View>
);

/** Points from a stone to its count. */
function Stone({ picture }: { picture: ImageSourcePropType }) {
  const { look } = useSheet();
  return (
    <>
      <Image aria-hidden source={picture} resizeMode="contain" style={styles.stone} />
      <Svg aria-hidden width={scale(6)} height={scale(8)} viewBox="0 0 6 8" style={styles.pointer}>
        <Path d="M0 0L6 4L0 8Z" fill={look.color1} />
      </Svg>
    </>
  );
}

function Sum({ row, playerUuid }: Pick<CellProps, "row" | "playerUuid">) {
  // The smaller bound wins: a base height of 60 allows 27, but a column 60 wide allows 22.8, so
  // 22.8 is used.
  const { look, layout, mode } = useSheet();
  // Leaves room for the sign in narrow columns.
  const fontSize = Math.min(0.45 * layout.heightLineBaseMin, 0.38 * layout.widthColumn);
  // The brace is stretched to the column's width, as preserveAspectRatio is none. Below it, the
  // row serves as the cell index, because sums are kept in the cell of their own row.
  return (
    <>
      <Svg aria-hidden width="100%" height={scale(5)} viewBox="0 0 100 6" preserveAspectRatio="none">
        <Path
          d="M1 1Q1 3 6 3H44Q49 3 50 5Q51 3 56 3H94Q99 3 99 1"
          fill="none"
          stroke={look.color1}
          strokeWidth={1.5}
        />
      </Svg>
      <View style={styles.sum}>
        <Text
          style={{
            ...styles.equals,
            fontSize,
            fontFamily: look.font,
            color: look.textInputPoints ?? colors[mode].textInputPoints,
          }}
        >
          =
        </Text>
        <Subtotal playerUuid={playerUuid} index={row} fontSize={fontSize} />
      </View>
    </>
  );
}

/** Beside the stones and counts. */
const margin = scale(8);

/**
 * Left and right padding add up to margin, scale(5) plus scale(3), which the widths above
 * subtract. Margin has to be declared before this call, which reads it while the module loads; the
 * components read it only when they render. Sign and value split a line into 58% and 42%, and the
 * factor of the stones' inputs has to agree with that.
 */
const styles = StyleSheet.create({
  cell: {
    ...u.absoluteFill,
    paddingVertical: scale(3),
    paddingLeft: scale(5),
    paddingRight: margin - scale(5),
  },
  line: { flex: 1, flexDirection: "row", alignItems: "center" },
  sign: { width: "58%", height: "100%", flexDirection: "row", alignItems: "center" },
  stone: { flex: 1, height: "75%" },
  pointer: { flexShrink: 0 },
  value: { flex: 1, height: "100%", ...u.centerContent },
  sum: { flex: 1.3, ...u.centerContent },
  equals: { position: "absolute", left: 0 },
});
