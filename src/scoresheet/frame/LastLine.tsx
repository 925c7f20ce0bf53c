/*
 * Draws the line that closes the sheet: the sign in the first column, a total for each player, and
 * an optional strip at the right. Layers follow source order, as later siblings are painted over
 * earlier ones: the columns carried on below, the grounds, the slot behind, the cells, then the
 * lines along the upper edge and the slot ahead. Sizes come from the layout, and colours, gaps and
 * borders from the look, both read through useSheet, while the slots are handed down from
 * LastLine.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { PlayerRecord } from "@/core/records";
import { u } from "@/theme";
import { groundOf } from "../style/grounds";
import { BorderView, ColumnBars } from "./bars";
import { ColumnTint } from "./ColumnTint";
import { ExtraScroll } from "./ExtraScroll";
import { Sigma } from "./Sigma";
import { useSheet } from "./sheet";
import type { TemplateSlots } from "./slots";
import { TextFinalScore } from "./TextFinalScore";

/** The players' totals, behind the sheet's total sign. */
export function LastLine(slots: TemplateSlots) {
  const { layout, look, players } = useSheet();
  const { heightLastLine, widthExtraRight } = layout;
  const { backgroundColor, coeffRowGap = 1, gapHorizontal } = look;
  // A sheet without totals still needs its columns carried on below. The View around them has no
  // height of its own, so their top of 100% puts them right after the rows.
  if (!heightLastLine) {
    return (
      <View>
        <ExtraScroll side="Bottom" />
      </View>
    );
  }

  return (
    <View style={[styles.line, { height: heightLastLine }]}>
      <ExtraScroll side="Bottom" />
      <View style={u.absoluteFill}>
        <View
          style={{
            height: ((1 - coeffRowGap) / 2) * heightLastLine,
            backgroundColor: backgroundColor?.scoreLines,
          }}
        />
        <View style={{ flex: 1, backgroundColor: backgroundColor?.lastLine }} />
      </View>
      {slots.childrenLastLineBehind}
      <Sigma behind={slots.childrenSigmaBehind} ahead={slots.childrenSigmaAhead} />
      <View style={[styles.totals, { paddingHorizontal: gapHorizontal }]}>
        {players.map((player, column) => (
          <Total key={player.uuid} player={player} column={column} behind={slots.childrenFinalScoreBehind} />
        ))}
        <TotalsLines />
      </View>
      {widthExtraRight > 0 && (
        <View style={{ width: widthExtraRight }}>
          {slots.childrenExtraRightLastLine}
          <ColumnBars zone="lastLineVertical" column={1} stretches={[{ top: 0, size: heightLastLine }]} />
        </View>
      )}
      <TopLines />
      {slots.childrenLastLineAhead}
    </View>
  );
}

type TotalProps = { player: PlayerRecord; column: number; behind?: ReactNode };

function Total({ player, column, behind }: TotalProps) {
  const { look, layout, game, players } = useSheet();
  const { heightLastLine, widthColumn, numberOfInputLines } = layout;
  const { backgroundColor, border, gapHorizontal = 0, gapVertical = 0, borderRadius } = look;
  // Square lower corners let the total run into the ground that goes on below it. Otherwise the
  // look's own radius for them wins, even one of 0, and the general one is the fallback.
  const bottomRadius = backgroundColor?.extraScrollBottomOthers
    ? 0
    : (look.borderRadiusBottomFinalScores ?? borderRadius);
  // Inset like the block: in a column 100 wide with a gap of 4 it is 92 wide and starts at 4. It
  // is drawn twice, at -2 and at 2, on either side of the upper edge.
  const double = { horizontal: true, size: widthColumn - 2 * gapHorizontal, left: gapHorizontal } as const;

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
          look.textFinalScoreOtherStyles?.(column, heightLastLine, widthColumn, players.length),
        ]}
      >
        <TextFinalScore
          playerUuid={player.uuid}
          numberOfInputLines={numberOfInputLines}
          heightLastLine={heightLastLine}
        />
      </View>
      <ColumnBars zone="lastLineVertical" column={column} stretches={[{ top: 0, size: heightLastLine }]} />
      {border?.doubleLastLineHorizontalTopOthers && <BorderView {...double} top={-2} />}
      {border?.doubleLastLineHorizontalTopOthers && <BorderView {...double} top={2} />}
    </View>
  );
}

/** Above and below the totals only. */
function TotalsLines() {
  const { look, layout, players } = useSheet();
  const { border, thickness = 0 } = look;
  // As wide as the players' columns together: three of 100 give 300, and the sign's column stays
  // free.
  const line = { horizontal: true, size: players.length * layout.widthColumn } as const;
  return (
    <>
      {border?.finalScoresTop && (
        <View style={[styles.top, look.borderFinalScoresTop]}>
          <BorderView {...line} />
        </View>
      )}
      {border?.finalScoresBottom && (
        <View style={styles.bottom}>
          <BorderView {...line} top={-thickness} />
        </View>
      )}
    </>
  );
}

/** Between the rows and the totals. */
function TopLines() {
  const { look, layout } = useSheet();
  const { border, borderSecondary, thickness = 0, thicknessThin = 0, thicknessLarge = 0 } = look;
  const across = { horizontal: true, size: "screen", left: 0 } as const;
  // Stops where the totals begin, unlike the lines across the screen.
  const overSign = { horizontal: true, size: layout.widthFirstColumn, left: 0 } as const;
  // A double line includes the upper one even if lastLineTop is off: with a thickness of 2 the two
  // stand at -2 and 3.
  const isDouble = border?.lastLineTopDouble;
  return (
    <>
      {(border?.lastLineTop || isDouble) && <BorderView {...across} top={-thickness} />}
      {isDouble && <BorderView {...across} top={1.5 * thickness} />}
      {border?.lastLineTopLarge && <BorderView {...across} large top={-0.5 * thicknessLarge} />}
      {border?.lastLineTopThin && <BorderView {...across} thin top={-thicknessThin} />}
      {border?.sigmaTop && (
        <View style={[styles.top, look.borderFirstColumnHorizontal]}>
          <BorderView {...overSign} top={-thicknessLarge} />
        </View>
      )}
      {borderSecondary?.sigmaTopLarge && (
        <View style={[styles.top, look.borderFirstColumnHorizontal]}>
          <BorderView {...overSign} large secondary top={-0.5 * thicknessLarge} />
        </View>
      )}
    </>
  );
}

/**
 * The holders top and bottom lie over the cells, so without pointerEvents none they could take
 * touches meant for a total.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row" },
  totals: { flexDirection: "row" },
  block: { position: "absolute", bottom: 0 },
  top: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
  bottom: { position: "absolute", bottom: 0, left: 0, pointerEvents: "none" },
});
