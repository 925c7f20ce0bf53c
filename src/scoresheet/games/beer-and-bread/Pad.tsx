/*
 * Draws a score pad for two players as three columns: labels, then one for each player. Pad first
 * finds the largest width that fits both the screen and the height, and everything else is a share
 * of that width. PadColumn walks through the blocks and lines and calls back for the content of
 * each cell, so the three columns get equal heights and their rows meet. Points then chooses
 * between a field to type in and a worked-out sum.
 */
import { View } from "react-native";
import { t } from "@/core/language";
import type { PlayerRecord } from "@/core/records";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { RefreshButton } from "../../frame/header/RefreshButton";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { blocks, heightOfPad, type Line, shares } from "./lines";
import { PadColumn } from "./PadColumn";

/**
 * Three blocks, as wide as the screen or as its height allows. They are drawn column by column: so the keyboard's
 * arrows lead down a player's column, and on to the other player's.
 */
export function Pad({ height }: { height: number }) {
  // Only the first two players are drawn.
  const { look, players } = useSheet();
  const { widthScreen } = useDimensions();
  const { thickness = 0 } = look;
  // Some air stays between the blocks.
  const width = Math.min(widthScreen, (0.94 * height - blocks.length * thickness) / heightOfPad);
  // A pad narrower than the screen gets outer lines left and right; one that fills the screen
  // needs none, as its edge is the screen's.
  const side = width < widthScreen ? thickness : 0;
  const widthLabel = shares.label * width;
  // Both outer lines come off before halving, so the columns add up to width again. At width 400
  // without outer lines: label 109.2, each player 145.4.
  const widthPlayer = (width - widthLabel - 2 * side) / 2;
  // As high as the line of names, because it stands in that line of the label column.
  const clear = <RefreshButton heightContainer={shares.sum * width} widthContainer={widthLabel} top={0} />;

  return (
    <View style={[c.flexRow, c.justifyCenter, { height }]}>
      <PadColumn widthPad={width} width={side + widthLabel} lineLeft={side} lineRight={0} name={clear}>
        {({ label }, height) => (
          <ImageCustom data={label} widthContainer={widthLabel} heightContainer={height} />
        )}
      </PadColumn>
      {/* A game from elsewhere can have another number of players. */}
      {[players[0], players[1]].map((player, column) => {
        // Only the second player's column closes the pad on the right; the line between the
        // players is the left line of that column.
        const lineRight = column === 1 ? side : 0;
        // Without a player the column is still drawn, with empty cells and its index as key, so
        // the pad keeps its shape.
        return (
          <PadColumn
            key={player?.uuid ?? column}
            widthPad={width}
            width={widthPlayer + lineRight}
            lineLeft={thickness}
            lineRight={lineRight}
            name={player && <Name player={player} widthPad={width} />}
          >
            {(line, height) =>
              player && <Points player={player} line={line} widthPad={width} height={height} />
            }
          </PadColumn>
        );
      })}
    </View>
  );
}

/** Of the letters, in widths of the pad. */
const letters = 0.075;
/**
 * Slightly less than a player's column, which is (1 - 0.273) / 2 = 0.3635 of the pad before its
 * lines.
 */
const widthCell = 0.33;

type CellProps = { player: PlayerRecord; widthPad: number };

/**
 * Takes its letters from the pad's width, so names grow and shrink with the pad.
 */
function Name({ player, widthPad }: CellProps) {
  const { look } = useSheet();
  const style = { fontFamily: look.font, fontSize: letters * widthPad, color: look.textPlayersNames };
  return (
    <FittedText width={widthCell * widthPad} style={[c.textCenter, style]}>
      {player.name}
    </FittedText>
  );
}

type PointsProps = CellProps & { line: Line; height: number };

/**
 * The line's cell is the index under which points are typed or summed, so it has to agree with the
 * cells in the rule.
 */
function Points({ player, line, widthPad, height }: PointsProps) {
  const { look } = useSheet();
  const { cell, label, ground, isSum } = line;
  // The ground tells the total apart from the sums of beer and bread: only the total's line has
  // color4.
  const isTotal = ground === "color4";
  return isSum ? (
    <Subtotal
      playerUuid={player.uuid}
      index={cell}
      width={widthCell * widthPad}
      height={height}
      fontSize={(isTotal ? 1.2 : 1) * letters * widthPad}
      color={isTotal ? look.textFinalScore : undefined}
    />
  ) : (
    <InputPoints
      playerUuid={player.uuid}
      indexLine={cell}
      label={label.label && t(label.label)}
      width={widthCell * widthPad}
      fontSizeScoreLineMin={1.1 * letters * widthPad}
    />
  );
}
