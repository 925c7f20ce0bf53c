/*
 * Lays out a score sheet with a title band, an ornament at both ends and an extra column on the
 * right that tells what a bet is worth in each round. RightColumn fills three slots of Template:
 * candles head the column in the players' line and close it in the last line, with the points
 * between them beside the score rows. Widths come from the style and heights from the layout,
 * which keeps the column level with the rows. The column takes no touches and stores no score.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { ornament, type ScorePicture } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { Ornament } from "./Ornament";

export const LuzSheet = () => (
  <Template
    childrenExtraTop={
      <>
        <BandTitle title={title} paddingBottom={heightOrnament} />
        <EdgeShadow opacity={0.3} from="bottom" style={{ bottom: heightOrnament }} />
        <Ornament style={styles.top} />
      </>
    }
    childrenExtraBottom={
      <>
        <Ornament style={styles.bottom} />
        <EdgeShadow opacity={0.3} from="top" style={{ top: heightOrnament }} />
      </>
    }
    childrenPlayersLineBehind={
      <RightColumn>
        <Candles />
      </RightColumn>
    }
    childrenScoresLinesAhead={
      <RightColumn openAt="top">
        {[1, 2, 3, 4].map((round) => (
          <Worth key={round} round={round} />
        ))}
      </RightColumn>
    }
    childrenLastLineAhead={
      <RightColumn openAt="bottom">
        <Candles />
      </RightColumn>
    }
  />
);

/**
 * Must equal the height set inside Ornament, also scale(10): the title's padding and the shadows'
 * offsets count on the bands ending there.
 */
const heightOrnament = scale(10);

const title = ornament(require("../../../../assets/games/luz/title.png"), 0.8);
const twoCandles = ornament(require("../../../../assets/games/luz/subItem-1.png"), 0.9);
const candle = ornament(require("../../../../assets/games/luz/subItem-2.png"), 0.9);
const smokingCandle = ornament(require("../../../../assets/games/luz/subItem-3.png"), 0.9);
const minusPoints = ornament(require("../../../../assets/games/luz/minusPoints.png"), 0.6);

type RightColumnProps = {
  /** The edge beyond which its lines go on, where the sheet is pulled past its end. */
  openAt?: "top" | "bottom";
  children: ReactNode;
};

/** What a bet is worth, by how it went: points that players look up, not type. */
function RightColumn({ openAt, children }: RightColumnProps) {
  // With the 105 scaled units of style.ts the two thin lines fall at 35 and 70, between the three
  // equal cells of a row. A style without these values gives a column of width 0.
  const { widthExtraRight = 0, thicknessLarge = 0 } = useSheet().look;
  // Minus one screen height replaces the 0 of styles.lines at the open edge alone. The lines are
  // positioned absolutely, so stretching them leaves the children's size as it was.
  const { heightScreen } = useDimensions();
  return (
    <View style={[styles.right, { width: widthExtraRight }]}>
      {children}
      <View style={[styles.lines, openAt && { [openAt]: -heightScreen }]}>
        <BorderView vertical large size="100%" left={-0.25 * thicknessLarge} />
        {[1, 2].map((third) => (
          <BorderView key={third} vertical size="100%" left={(third * widthExtraRight) / 3} />
        ))}
      </View>
    </View>
  );
}

const Candles = () => (
  <View style={styles.row}>
    <Picture data={twoCandles} />
    <Picture data={candle} />
    <Picture data={smokingCandle} />
  </View>
);

/**
 * Rounds count from 1 but heightRow from 0, hence round - 1. Round 3 shows 30, 15 and the picture
 * for minus points.
 */
const Worth = ({ round }: { round: number }) => (
  <View style={[styles.row, { height: useSheet().layout.heightRow(round - 1) }]}>
    <Points>{10 * round}</Points>
    <Points>{5 * round}</Points>
    <Picture data={minusPoints} />
  </View>
);

function Points({ children }: { children: number }) {
  // The font takes the smaller of two limits, one from the column's width and one from the line's
  // height: a width of 105 and a line of 50 give min(25.2, 20) = 20.
  const { look, layout, mode } = useSheet();
  const { widthExtraRight = 0 } = look;
  return (
    <View style={[styles.column, u.centerContent]}>
      <FittedText
        width={widthExtraRight / 3 - 2 * scale(2)}
        style={[
          c.textCenter,
          {
            fontFamily: look.font,
            fontSize: Math.min(0.24 * widthExtraRight, 0.4 * layout.heightLineBase),
            color: look.textItems ?? colors[mode].text,
          },
        ]}
      >
        {children}
      </FittedText>
    </View>
  );
}

function Picture({ data }: { data: ScorePicture }) {
  // The height limit is that of the players' line, even for the picture that Worth puts in a score
  // row.
  const { look, layout } = useSheet();
  return (
    <View style={[styles.column, u.centerContent]}>
      <ImageCustom
        data={data}
        widthContainer={(look.widthExtraRight ?? 0) / 3}
        heightContainer={layout.heightPlayerLine}
      />
    </View>
  );
}

/**
 * Both ornaments touch the sheet: the upper one lies at the foot of the extra top, the lower one
 * at the head of the extra bottom, flipped to mirror it.
 */
const styles = StyleSheet.create({
  top: { bottom: 0 },
  bottom: { top: 0, transform: [{ scaleY: -1 }] },
  right: { position: "absolute", top: 0, right: 0, bottom: 0, pointerEvents: "none" },
  lines: { position: "absolute", top: 0, bottom: 0, width: "100%" },
  row: { height: "100%", flexDirection: "row" },
  column: { flex: 1 },
});
