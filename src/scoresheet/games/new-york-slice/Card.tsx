/*
 * Draws one guest's card: names on the left, slices to tick in the middle, then points and the
 * total, with the dividing lines last. Card derives a zoom from its height and the screen's width
 * and passes it to Counts and Points, so the letters follow the card's size. Column positions are
 * fractions of the screen's width. Scores are addressed by a player's uuid and an index: the
 * slices take 0 to 8 and Points goes on with 9 to 12.
 */
import { StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import type { PlayerRecord } from "@/core/records";
import { useDimensions } from "@/hooks";
import { colors, scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { BorderView } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { drawing } from "../../items";
import { columns, heightDesigned, widthDesigned } from "./measures";
import { Print } from "./Print";
import { anchovyPath, pepperoniPath } from "./paths";
import { Slice } from "./Slice";

type CardProps = {
  /**
   * Limited to these values because it becomes part of a translation key: 3 gives Guest3.
   */
  number: 1 | 2 | 3 | 4 | 5 | 6;
  /** A card without one takes no entries. */
  player?: PlayerRecord;
  /**
   * Shared by three rows of a third each; the player's name takes two of them.
   */
  height: number;
};

/** All that one guest scores. */
export function Card({ number, player, height }: CardProps) {
  const { look, mode } = useSheet();
  const { widthScreen } = useDimensions();
  const width = widthScreen * columns.guest.width;
  // The tighter side decides, so letters fit both ways: half the designed height on a screen of
  // the designed width gives min(0.5, 1) = 0.5.
  const zoom = Math.min(height / heightDesigned, widthScreen / widthDesigned);

  // Without a player the slices and lines are still drawn, but the name is empty and Points, which
  // needs a uuid, is left out.
  return (
    <View style={[styles.card, { height, paddingLeft: columns.guest.left * widthScreen }]}>
      <View>
        <Print
          text={t(`Games.newYorkSlice.Guest${number}`)}
          fontSize={zoom * scale(18)}
          width={width}
          height={height / 3}
        />
        <Print
          text={player?.name ?? ""}
          fontSize={zoom * scale(16)}
          width={width}
          height={(2 * height) / 3}
          style={{ color: look.textPlayersNames ?? colors[mode].text, fontFamily: look.fontPlayersNames }}
        />
      </View>
      <Counts playerUuid={player?.uuid} height={height} zoom={zoom} />
      {player && <Points playerUuid={player.uuid} height={height} zoom={zoom} />}
      <Lines height={height} />
    </View>
  );
}

/** What the kinds of slices are worth, each in the cell of its place. */
const slices = [3, 4, 5, 6, 7, 8, 9, 10, 11];

type PartProps = {
  /**
   * Counts makes this optional again, since it is drawn on a card without a player too.
   */
  playerUuid: string;
  height: number;
  /** Of the letters: they grow and shrink with the card. */
  zoom: number;
};

/** The slices to tick, and what the fields beside them are for. */
function Counts({ playerUuid, height, zoom }: Omit<PartProps, "playerUuid"> & { playerUuid?: string }) {
  const { look } = useSheet();
  const { widthScreen } = useDimensions();
  // styles.counts pads both sides by margin, so it comes off twice; the nine slices share what is
  // left.
  const width = columns.counts.width * widthScreen - 2 * margin;
  const row = height / 3;
  // The third row has to fit in this width: two icons, two words and two signs ask for 2 × 0.11 +
  // 0.2 + 0.3 + 2 × 0.06 = 0.84 of it, and the icons' margins come out of the remaining 0.16.
  const icon = {
    widthContainer: 0.11 * width,
    heightContainer: 0.42 * row,
    colorSvg: look.color1,
    otherStyles: styles.icon,
  };
  const word = { fontSize: zoom * scale(13), height: row };
  const sign = { fontSize: zoom * scale(18), width: 0.06 * width, height: row };

  return (
    <View style={styles.counts}>
      <View style={styles.row}>
        {slices.map((slice, cell) => (
          <Slice
            key={slice}
            slice={slice}
            cell={cell}
            playerUuid={playerUuid}
            width={width / slices.length}
            height={row}
            fontSize={zoom * scale(16)}
          />
        ))}
      </View>
      <Print
        text={t("Games.newYorkSlice.Specials")}
        fontSize={zoom * scale(16)}
        width={width}
        height={row}
        style={styles.right}
      />
      {/* Pepperoni on eaten slices less anchovies on the others. */}
      <View style={[styles.row, styles.difference]}>
        <ImageCustom data={drawing(pepperoniPath, 100, 100)} {...icon} />
        <Print text={t("Games.newYorkSlice.Eaten")} {...word} width={0.2 * width} />
        <Print text="−" {...sign} />
        <ImageCustom data={drawing(anchovyPath, 100, 48)} {...icon} />
        <Print text={t("Games.newYorkSlice.Collected")} {...word} width={0.3 * width} />
        <Print text="=" {...sign} />
      </View>
    </View>
  );
}

function Points({ playerUuid, height, zoom }: PartProps) {
  const { widthScreen } = useDimensions();
  const width = columns.points.width * widthScreen;
  const widthTotal = columns.total.width * widthScreen;
  // A third of the card, so that the three boxes stand level with the three rows of Counts.
  const row = { width, height: height / 3 };
  const field = { playerUuid, width, fontSizeScoreLineMin: zoom * scale(16) };

  // The indexes must follow on from the nine slices: 9 lies beside them, 10 and 11 are the two
  // input fields, 12 is the total. Field 11 holds a difference that can fall below zero, as 2 − 5
  // = −3 does. Its neighbour's label drops the first star of the printed text.
  return (
    <>
      <View>
        <View style={[u.centerContent, row]}>
          <Subtotal playerUuid={playerUuid} index={9} {...row} fontSize={zoom * scale(16)} />
        </View>
        <View style={row}>
          <InputPoints {...field} indexLine={10} label={t("Games.newYorkSlice.Specials").replace("*", "")} />
        </View>
        <View style={row}>
          <InputPoints
            {...field}
            indexLine={11}
            minusValue
            label={`${t("Games.newYorkSlice.Eaten")} − ${t("Games.newYorkSlice.Collected")}`}
          />
        </View>
      </View>
      <View style={[u.centerContent, { width: widthTotal }]}>
        <Subtotal
          playerUuid={playerUuid}
          index={12}
          width={widthTotal}
          height={height}
          fontSize={zoom * scale(28)}
        />
      </View>
    </>
  );
}

function Lines({ height }: { height: number }) {
  const { look } = useSheet();
  const { widthScreen } = useDimensions();
  const { guest, counts, points, total } = columns;
  // Turns two fractions of the screen into a start and a length: 0.1 to 0.5 on a width of 400
  // starts at 40 and runs for 160.
  const across = (from: number, to: number) => ({
    horizontal: true,
    left: from * widthScreen,
    size: (to - from) * widthScreen,
  });
  // The top line runs on above the total and sits one thickness higher than the card. The inner
  // lines stop at total.left, since the total spans all three rows, and the lower one starts at
  // counts.left so as not to cut through the player's name.
  return (
    <>
      <BorderView {...across(guest.left, 0.95)} top={-(look.thickness ?? 0)} />
      <BorderView {...across(guest.left, total.left)} thin top={height / 3} />
      <BorderView {...across(counts.left, total.left)} thin top={(2 * height) / 3} />
      {[counts, points, total].map(({ left }) => (
        <BorderView key={left} vertical thin size={height} top={0} left={left * widthScreen} />
      ))}
    </>
  );
}

/**
 * Both the padding of styles.counts and the width computed in Counts use it, which keeps the
 * slices inside their column.
 */
const margin = scale(3);

const styles = StyleSheet.create({
  card: { flexDirection: "row" },
  counts: { paddingHorizontal: margin },
  row: { flexDirection: "row", alignItems: "center" },
  difference: { justifyContent: "flex-end" },
  icon: { marginHorizontal: scale(3) },
  right: { textAlign: "right" },
});
