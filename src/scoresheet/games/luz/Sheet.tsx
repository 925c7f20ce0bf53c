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
    childrenExtraRightPlayerLine={<Candles />}
    childrenScoresLinesExtraRight={[1, 2, 3, 4].map((round) => <Worth key={round} round={round} />)}
    childrenExtraRightLastLine={<Candles isLast />}
  />
);

const heightOrnament = scale(10);

const title = ornament(require("../../../../assets/games/luz/title.png"), 0.8);
const twoCandles = ornament(require("../../../../assets/games/luz/subItem-1.png"), 0.9);
const candle = ornament(require("../../../../assets/games/luz/subItem-2.png"), 0.9);
const smokingCandle = ornament(require("../../../../assets/games/luz/subItem-3.png"), 0.9);
const minusPoints = ornament(require("../../../../assets/games/luz/minusPoints.png"), 0.6);

/** What a bet is worth, by how it went: points that players look up, not type. */
const Candles = ({ isLast }: { isLast?: boolean }) => (
  <Columns openAt={isLast ? "bottom" : undefined}>
    <Picture data={twoCandles} />
    <Picture data={candle} />
    <Picture data={smokingCandle} />
  </Columns>
);

const Worth = ({ round }: { round: number }) => (
  <Columns openAt={round === 1 ? "top" : undefined}>
    <Points>{10 * round}</Points>
    <Points>{5 * round}</Points>
    <Picture data={minusPoints} />
  </Columns>
);

type ColumnsProps = {
  /** The edge beyond which their lines go on, where the sheet is pulled past its end. */
  openAt?: "top" | "bottom";
  children: ReactNode;
};

function Columns({ openAt, children }: ColumnsProps) {
  const { heightScreen } = useDimensions();
  return (
    <View style={[u.absoluteFill, styles.columns]}>
      {children}
      <Lines />
      {openAt && (
        <View
          style={[styles.beyond, { height: heightScreen, [openAt === "top" ? "bottom" : "top"]: "100%" }]}
        >
          <Lines />
        </View>
      )}
    </View>
  );
}

function Lines() {
  const { look, layout } = useSheet();
  return (
    <>
      {[1, 2].map((third) => (
        <BorderView key={third} vertical size="100%" left={(third * layout.widthExtraRight) / 3} />
      ))}
      <BorderView vertical large size="100%" left={-0.25 * (look.thicknessLarge ?? 0)} />
    </>
  );
}

function Points({ children }: { children: number }) {
  const { look, layout, mode } = useSheet();
  return (
    <View style={[styles.column, u.centerContent]}>
      <FittedText
        width={layout.widthExtraRight / 3 - 2 * scale(2)}
        style={[
          c.textCenter,
          {
            fontFamily: look.font,
            fontSize: Math.min(0.24 * layout.widthExtraRight, 0.4 * layout.heightLineBase),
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
  const { layout } = useSheet();
  return (
    <View style={[styles.column, u.centerContent]}>
      <ImageCustom
        data={data}
        widthContainer={layout.widthExtraRight / 3}
        heightContainer={layout.heightPlayerLine}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { bottom: 0 },
  bottom: { top: 0, transform: [{ scaleY: -1 }] },
  columns: { flexDirection: "row" },
  column: { flex: 1 },
  beyond: { position: "absolute", width: "100%", pointerEvents: "none" },
});
