/*
 * Builds the page of two related team games, which differ only in the pad they pass in. The page
 * measures the screen once and gives the same widths and font sizes to each band, so columns and
 * text match from top to bottom. Only the height differs, as a share that the pad sets for each
 * band.
 */
import { View } from "react-native";
import { useDimensions } from "@/hooks";
import { roundToPixel } from "@/platform/screen";
import { colors, scale } from "@/theme";
import { EdgeShadow } from "../../frame/EdgeShadow";
import { heightInSight } from "../../frame/layout";
import { SheetPage } from "../../frame/SheetPage";
import { useSheet } from "../../frame/sheet";
import { Achievements } from "./Achievements";
import type { BandProps } from "./Column";
import { Flags, Tasks } from "./Counts";
import { Kinds } from "./Kinds";
import { dorfromantikPad, dorfromantikSakuraPad, type Pad } from "./pads";
import { Team } from "./Team";

export const DorfromantikSheet = () => <TeamSheet pad={dorfromantikPad} />;
export const DorfromantikSakuraSheet = () => <TeamSheet pad={dorfromantikSakuraPad} />;

const TeamSheet = ({ pad }: { pad: Pad }) => (
  <SheetPage>{(height) => <Page pad={pad} height={height} />}</SheetPage>
);

/** On a lower one nobody could type between the achievements: it is scrolled instead. */
const lowestPage = 400;

/**
 * The order here is the order on the page. The pad's heights and ruled lines go by position, and
 * so do the shadows at 1 and 3, so moving a band means changing those as well.
 */
const bands = { Kinds, Tasks, Flags, Achievements, Team };

/** Five bands, one below the other. */
function Page({ pad, height }: { pad: Pad; height: number }) {
  const { look, players, mode } = useSheet();
  const { widthScreen } = useDimensions();
  const { thickness = 0, shadowBorder } = look;
  // The ruled lines take their thickness off first; otherwise they would come on top of the bands
  // and make the page too tall.
  const heightBands = heightInSight(height, lowestPage, scale(lowestPage)) - pad.ruled.length * thickness;
  const widthKind = roundToPixel(pad.widthKind * widthScreen);
  const widthTotal = roundToPixel(pad.widthTotal * widthScreen);
  // The title column takes what the rounded columns leave, so the widths add up to the screen:
  // with 400 and five kinds of 50 and totals of 60, it gets 90. The first player stands for the
  // whole team, and the page needs that one to exist.
  const sizes: Omit<BandProps, "height"> = {
    pad,
    playerUuid: players[0]!.uuid,
    widthTitle: widthScreen - pad.kinds.length * widthKind - widthTotal,
    widthKind,
    widthTotal,
    fontSizeTitles: 0.028 * heightBands,
    fontSizePoints: 0.0305 * heightBands,
  };

  return Object.entries(bands).map(([name, Band], index) => (
    <View
      key={name}
      style={{
        borderBottomWidth: pad.ruled.includes(index) ? thickness : 0,
        borderColor: look.borderColor ?? colors[mode].borderScoreSheet,
      }}
    >
      <Band {...sizes} height={roundToPixel(pad.bands[index]! * heightBands)} />
      {index === 1 && shadowBorder?.top && <EdgeShadow opacity from="top" height={scale(8)} />}
      {index === 3 && shadowBorder?.bottom && <EdgeShadow opacity from="bottom" height={scale(8)} />}
    </View>
  ));
}
