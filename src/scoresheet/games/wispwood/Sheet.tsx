/*
 * Dresses the shared Template with what is special to this sheet: a title band, lines between
 * players, a small grid for each round and a plate under the totals. The parts are handed over as
 * slots and mostly repeat once per player through PlayerColumns. Colours come from the sheet's
 * look, and the list of rounds is shared with RoundsCell, so grids and pointers follow the same
 * three columns.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Polygon } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { c, colors, scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { rounds } from "./RoundsCell";
import { SquareGrid } from "./SquareGrid";

const title = ornament(require("../../../../assets/games/wispwood/title.png"), 0.85);

/**
 * PlayerLines fills three slots, because each slot covers only its own stretch of the sheet. The
 * top and the bottom one are open at their outer edge.
 */
export const WispwoodSheet = () => (
  <Template
    childrenExtraTop={<BandTitle title={title} paddingBottom={scale(12)} />}
    childrenPlayersLineBehind={<PlayerLines />}
    childrenEmptyLineTop={<Forests />}
    childrenScoresLinesAhead={<PlayerLines openAt="top" />}
    childrenFinalScoreBehind={<Plate />}
    childrenLastLineAhead={<PlayerLines openAt="bottom" />}
  />
);

/** Beside every player; at an open edge they go on as far as the sheet can be pulled. */
function PlayerLines({ openAt }: { openAt?: "top" | "bottom" }) {
  // With openAt "top" the columns get top: -heightScreen and so start a whole screen higher; with
  // "bottom" they end a whole screen lower. Without openAt no style is passed and the lines keep
  // to their slot.
  const { look } = useSheet();
  const { heightScreen } = useDimensions();
  return (
    <PlayerColumns style={openAt && { [openAt]: -heightScreen }}>
      {() => <BorderView vertical thin size="100%" top={0} color={look.color11} />}
    </PlayerColumns>
  );
}

/** The forest grows from round to round. */
function Forests() {
  // Rounds 0, 1 and 2 give grids of 4, 5 and 6 squares a side, with paddings of scale(2), scale(1)
  // and scale(0). A fourth round would make the padding negative.
  const { look, mode } = useSheet();
  const color = look.textPlayersNames ?? colors[mode].text;
  return (
    <PlayerColumns>
      {() => (
        <View style={styles.forests}>
          {rounds.map((round) => (
            <View key={round} style={[c.flex1, { padding: scale(2 - round) }]}>
              <SquareGrid side={4 + round} color={color} />
            </View>
          ))}
        </View>
      )}
    </PlayerColumns>
  );
}

/** Under a total. The sum of every round points to it. */
function Plate() {
  // Every pointer is three triangles, one inside the other, and later ones cover earlier ones:
  // edge, then the sum row's colour, then the middle. The ground comes first so that it lies
  // beneath them. The shift by half a thickness is the same as in RoundsCell, which keeps the tips
  // under their boxes.
  const { look, layout } = useSheet();
  const height = 0.275 * layout.heightRow(0);
  return (
    <View style={[u.absoluteFill, styles.plate, { transform: [{ translateX: (look.thickness ?? 0) / 2 }] }]}>
      <View style={[styles.ground, { backgroundColor: look.color8 }]} />
      {rounds.map((round) => (
        <Svg key={round} aria-hidden height={height} viewBox="0 0 40 27.5" style={c.flex1}>
          <Polygon points="0,0 40,0 20,27.5" fill={look.color10} />
          <Polygon points="5,0 35,0 20,20.6" fill={look.color7} />
          <Polygon points="10,0 30,0 20,13.75" fill={look.color9} />
        </Svg>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  forests: { flex: 1, flexDirection: "row", padding: scale(3), columnGap: scale(2) },
  plate: { flexDirection: "row", pointerEvents: "none" },
  ground: { position: "absolute", inset: scale(4), borderRadius: scale(6) },
});
