/*
 * Places all players' boards on one page and lays live inputs, sums and names over the drawn ones.
 * SheetPage hands down the height; Boards keeps a foot free for the refresh button, has arrange
 * choose one size and a place for each board, and puts bars around them. PlayerBoard then
 * multiplies the boxes that Board also draws from by a single factor, so that each field lies
 * exactly on its plate. The cell numbers in the boxes tell the inputs and subtotals which score
 * they stand for.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import type { PlayerRecord } from "@/core/records";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { RefreshButton } from "../../frame/header/RefreshButton";
import { SheetPage } from "../../frame/SheetPage";
import { useSheet } from "../../frame/sheet";
import { arrange } from "./arrangement";
import { Board } from "./Board";
import { type Box, board, nameBox, rows } from "./boxes";

export const SpaceLabSheet = () => <SheetPage>{(height) => <Boards height={height} />}</SheetPage>;

/**
 * Serves both arrange, which leaves this much room around a board, and the border that fills the
 * room. Two different values would open gaps or cover the boards.
 */
const thickness = scale(3.5);
/** Below the boards, for the button that clears them. */
const heightFoot = scale(30);

/**
 * The bars are the border of a view that starts one thickness further left and up, so the board
 * inside it lands on the place that arrange gave.
 */
function Boards({ height }: { height: number }) {
  const { look, players } = useSheet();
  const { widthScreen } = useDimensions();
  // The foot is taken off before the boards are arranged and added again to the height of the
  // whole view, so no board can reach into the button's strip.
  const page = { width: widthScreen, height: height - heightFoot, numberOfBoards: players.length, thickness };
  // This height can exceed that of the page, because boards do not shrink below a least width; the
  // view then grows and is scrolled. The places come in the order of the players, so one index
  // serves both lists.
  const { boards, height: heightBoards } = arrange(page, board.width / board.height);
  return (
    <View style={{ height: heightBoards + heightFoot }}>
      {boards.map((place, index) => (
        <View
          key={players[index]!.uuid}
          style={[
            styles.bars,
            { left: place.left - thickness, top: place.top - thickness },
            // Also below the board, whose fractions of a pixel would leave a gap.
            { borderColor: look.borderColor, backgroundColor: look.borderColor },
          ]}
        >
          <PlayerBoard player={players[index]!} {...place} />
        </View>
      ))}
      <RefreshButton heightContainer={heightFoot} widthContainer={scale(40)} top={heightBoards} />
    </View>
  );
}

type PlayerBoardProps = { player: PlayerRecord; width: number; height: number };

/**
 * Labels are numbered from 1 in rows with several boxes; the single box of OtherPoints goes by its
 * word alone.
 */
function PlayerBoard({ player, width, height }: PlayerBoardProps) {
  const { look } = useSheet();
  // Pixels for one unit of the board. On a board 302 wide it is 2, so the first box of the
  // rockets, at 21 and 5 with 17 by 18, is placed at 42 and 10 with 34 by 36.
  const unit = width / board.width;
  const placeOf = (box: Box) => ({
    left: box.x * unit,
    top: box.y * unit,
    width: box.width * unit,
    height: box.height * unit,
  });
  // Grows with the board: 14.3 at a width of 260, where the total in the last row gets about 19.
  const fontSize = 0.055 * width;

  return (
    <View style={{ width, height }}>
      <Board width={width} height={height} />
      {rows.map(({ word, boxes, sum }, row) => (
        <View key={word} style={[u.absoluteFill, styles.layer]}>
          {boxes.map((box, index) => (
            <View key={box.cell} style={[styles.box, placeOf(box)]}>
              <InputPoints
                playerUuid={player.uuid}
                indexLine={box.cell}
                label={boxes.length > 1 ? `${t(`Rows.${word}`)} ${index + 1}` : t(`Rows.${word}`)}
                width={box.width * unit}
                fontSizeScoreLineMin={fontSize}
              />
            </View>
          ))}
          <View style={[styles.box, u.centerContent, placeOf(sum)]}>
            <Subtotal
              playerUuid={player.uuid}
              index={sum.cell}
              width={sum.width * unit}
              height={sum.height * unit}
              fontSize={row === rows.length - 1 ? 1.33 * fontSize : fontSize}
              color={row === rows.length - 1 ? look.textFinalScore : look.color8}
            />
          </View>
        </View>
      ))}
      <View style={[styles.box, u.centerContent, placeOf(nameBox)]}>
        <FittedText
          width={(nameBox.width - 4) * unit}
          minimumFontScale={0.6}
          style={[c.textCenter, { color: look.textPlayersNames, fontFamily: look.font, fontSize }]}
        >
          {player.name}
        </FittedText>
      </View>
    </View>
  );
}

/**
 * The layer of each row covers the whole board, so it must let touches through itself. Otherwise
 * the layer of the last row would catch the taps meant for the inputs of the rows before it.
 */
const styles = StyleSheet.create({
  bars: { position: "absolute", borderWidth: thickness },
  layer: { pointerEvents: "box-none" },
  box: { position: "absolute" },
});
