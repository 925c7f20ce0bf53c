/*
 * Draws one player's total as a cell of the last line: tint, coloured block, the slot behind, the
 * number and the bars along the column. The cell takes its sizes from the sheet, while the number
 * reads the store itself. To choose its digits it looks at the totals of the whole table, too, so
 * that one long total doesn't leave the players with digits of different sizes.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/language";
import type { PlayerRecord } from "@/core/records";
import { useStoreCounter } from "@/core/stores";
import { FittedText } from "@/platform/FittedText";
import { c, colors, u } from "@/theme";
import { useCellLabel } from "../../cells/useCellLabel";
import { useFontSizePoints } from "../../cells/useFontSizePoints";
import { groundOf } from "../../style/grounds";
import { ColumnBars } from "../bars";
import { ColumnTint } from "../ColumnTint";
import { marginInColumn } from "../marginInColumn";
import { useCell, useSheet } from "../sheet";
import { useReadable } from "../useReadable";

type TotalProps = {
  player: PlayerRecord;
  /**
   * Counts from 0 in the order of the players; grounds, text styles and bars are chosen by it.
   */
  column: number;
  /** Under the number. */
  behind?: ReactNode;
};

/** A player's total in its cell. */
export function Total({ player, column, behind }: TotalProps) {
  const { look, layout, game, players } = useSheet();
  const { heightLastLine, widthColumn } = layout;
  const { backgroundColor, gapHorizontal = 0, gapVertical = 0, borderRadius } = look;
  // The block has no gap below, so its lower corners are square where the look gives the extra
  // space underneath a colour of its own.
  const bottomRadius = backgroundColor?.extraScrollBottomOthers ? 0 : borderRadius;

  return (
    <View style={{ width: widthColumn }}>
      {game.columnTint && <ColumnTint player={player} height={heightLastLine} />}
      <View
        style={[
          styles.block,
          {
            left: gapHorizontal,
            right: gapHorizontal,
            top: gapVertical,
            backgroundColor: groundOf.total(backgroundColor, column),
            borderTopLeftRadius: borderRadius,
            borderTopRightRadius: borderRadius,
            borderBottomLeftRadius: bottomRadius,
            borderBottomRightRadius: bottomRadius,
          },
        ]}
      />
      {behind}
      <View
        style={[
          u.absoluteFill,
          u.centerContent,
          look.textFinalScoreOtherStyles?.(column, widthColumn, players.length),
        ]}
      >
        <Points playerUuid={player.uuid} column={column} />
      </View>
      <ColumnBars zone="lastLineVertical" column={column} stretches={[{ top: 0, size: heightLastLine }]} />
    </View>
  );
}

/** All that the last line shows, for one size of its digits. */
const useTotals = (cell: number) =>
  useStoreCounter(({ currentPlayers }) =>
    currentPlayers.map(({ scores }) => formatNumber(Number(scores[cell]))).join(" "),
  ).split(" ");

/** Of the last line's height: more would touch its edges. */
const highest = 0.65;
/** Narrower digits keep the totals larger than the points above them; beyond this they look pressed. */
const mostSqueezed = 1.3;

/** 0 is not shown. */
function Points({ playerUuid, column }: { playerUuid: string; column: number }) {
  const { look, layout, mode } = useSheet();
  const { heightLastLine, widthColumn, numberOfPlayers } = layout;
  const readable = useReadable();
  const fontSizePoints = useFontSizePoints();
  // Cells count from 0, so the number of input lines is also the index of the total: with 7 lines
  // the inputs are 0 to 6 and the total is 7. Label, value and the list of totals must all use
  // this same index.
  const label = useCellLabel(layout.numberOfInputLines, playerUuid);
  const total = useCell(playerUuid, layout.numberOfInputLines);
  // The totals leave the store as one joined string, since two equal strings are the same value
  // while two new arrays never are. They are split only afterwards, to be measured together.
  const totals = useTotals(layout.numberOfInputLines);
  // This must stay below the hooks: React needs the same ones to run on each render, whether or
  // not there is a total to show.
  if (!total) return null;

  const text = formatNumber(total);
  const color = look.textFinalScore ?? colors[mode].text;
  const designed = heightLastLine * (look.fontSizeFinalScore?.(numberOfPlayers) ?? 0.45);
  // The total is at least as large as the points above it, as far as the line has room. In a line
  // of 50 the design asks for 22.5 by default: points of 28 raise it to 28, points of 40 only to
  // 32.5, which is 0.65 of the height. A design that asks for more than that keeps its size.
  const fontSize = Math.max(designed, Math.min(fontSizePoints, highest * heightLastLine));
  // A share of the line's height, as is `translateYFinalScore`; without one the text keeps its
  // natural line height.
  const lineHeight = look.lineHeightFinalScore?.(numberOfPlayers);
  return (
    <FittedText
      accessibilityLabel={`${label}: ${text}`}
      width={widthColumn - 2 * marginInColumn(look)}
      alike={totals}
      mostSqueezed={mostSqueezed}
      height={heightLastLine}
      style={[
        c.textCenter,
        {
          color: readable(color, { zone: "total", column }, fontSize, () => color),
          fontFamily: look.fontFinalScore ?? look.font,
          fontSize,
          lineHeight: lineHeight && heightLastLine * lineHeight,
          transform: [{ translateY: heightLastLine * (look.translateYFinalScore ?? 0) }],
        },
      ]}
    >
      {text}
    </FittedText>
  );
}

/**
 * Held at the bottom, while `Total` sets the top and the sides from the gaps.
 */
const styles = StyleSheet.create({ block: { position: "absolute", bottom: 0 } });
