/*
 * Lays out the whole sheet as one page: the title, the heads, six cards and a skyline. SheetPage
 * hands Page the height to fill, and Page divides it so that the cards keep their designed size
 * for as long as the title and the skyline can shrink. Colours come from useSheet, while widths
 * are shares of the screen, so that the heads and the cards can follow the same columns.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { t } from "@/core/language";
import { useDimensions } from "@/hooks";
import { scale } from "@/theme";
import { BorderView } from "../../frame/bars";
import { RefreshButton } from "../../frame/header/RefreshButton";
import { ImageCustom } from "../../frame/ImageCustom";
import { SheetPage } from "../../frame/SheetPage";
import { useSheet } from "../../frame/sheet";
import { drawing } from "../../items";
import { Card } from "./Card";
import { columns, heightDesigned } from "./measures";
import { Print } from "./Print";
import { cheesePath, crustPath, sausagePath, titlePath, towersPath, windowsPath } from "./paths";

export const NewYorkSliceSheet = () => <SheetPage>{(height) => <Page height={height} />}</SheetPage>;

/** As many as can play; the cards of seats that nobody has stay blank. */
const guests = [1, 2, 3, 4, 5, 6] as const;

/** Above the first card, for the names of its columns. */
const heightHeads = scale(24);
/**
 * Their heights at a full share; Page multiplies both by the same factor, so they shrink together.
 */
const designed = { title: scale(76), skyline: scale(90) };

/** The guests' cards between the game's name and its city, which give way to them on a low window. */
function Page({ height }: { height: number }) {
  const { look, players } = useSheet();
  const { widthScreen } = useDimensions();
  // What remains for title and skyline beside six cards of the designed height. Before scaling, a
  // height of 500 leaves 500 - 24 - 384 = 92 of the 166 they want, a share of 0.55, and the cards
  // get exactly 64 each. With more than 166 left the share stops at 1 and the cards grow instead;
  // with too little, or less than nothing, it stops at 0.35 and the cards start to shrink.
  const left = height - heightHeads - guests.length * heightDesigned;
  const share = Math.min(1, Math.max(0.35, left / (designed.title + designed.skyline)));
  const heightTitle = share * designed.title;
  const heightSkyline = share * designed.skyline;
  const heightCards = height - heightHeads - heightTitle - heightSkyline;
  // Cards never go below 0.7 of their design, 44.8 before scaling. Under a height of about 351
  // that floor makes the page taller than the height it was given.
  const heightCard = Math.max(heightCards / guests.length, 0.7 * heightDesigned);

  return (
    <View style={{ width: widthScreen }}>
      <View style={[styles.title, { height: heightTitle }]}>
        <ImageCustom
          data={title}
          colorSvg={look.color2}
          widthContainer={widthScreen}
          heightContainer={heightTitle}
        />
      </View>
      <Heads />
      <View style={{ backgroundColor: look.backgroundColor?.scoreSheetStatic }}>
        {guests.map((number, seat) => (
          <Card key={number} number={number} player={players[seat]} height={heightCard} />
        ))}
      </View>
      <BorderView
        horizontal
        size={0.9 * widthScreen}
        left={0.05 * widthScreen}
        bottom={heightSkyline - (look.thickness ?? 0)}
      />
      <Skyline height={heightSkyline} />
    </View>
  );
}

/**
 * Made once, as it depends on no props. Page stands above it but reads it only on rendering, when
 * the module has been evaluated.
 */
const title = drawing(titlePath, 430, 44, 0.85);

/** Over the first card's columns. */
function Heads() {
  // The row fills from the right, so the widths 0.17 and 0.11 put the heads at 0.83 and 0.72 of
  // the screen, where columns has them begin. That holds as long as the button after them takes no
  // room in the row.
  const { widthScreen } = useDimensions();
  return (
    <View style={[styles.heads, { height: heightHeads }]}>
      <Print
        text={t("Games.newYorkSlice.Points")}
        fontSize={scale(12)}
        width={columns.points.width * widthScreen}
        height={heightHeads}
      />
      <Print
        text={t("Games.newYorkSlice.Total")}
        fontSize={scale(14)}
        width={columns.total.width * widthScreen}
        height={heightHeads}
      />
      <RefreshButton
        heightContainer={scale(40)}
        widthContainer={0.15 * widthScreen}
        top={heightHeads - scale(40)}
        otherStyles={[styles.refresh, { paddingLeft: 0.05 * widthScreen }]}
      />
    </View>
  );
}

/** A pizza rises behind New York. */
function Skyline({ height }: { height: number }) {
  // Later paths paint over earlier ones, so their order is part of the drawing. The picture keeps
  // its proportions and stands on the lower edge when the height shrinks.
  const { look } = useSheet();
  return (
    <Svg
      aria-hidden
      width="100%"
      height={height}
      viewBox="0 0 315 67"
      preserveAspectRatio="xMidYMax meet"
      style={styles.skyline}
    >
      <Path d={crustPath} fill={look.color3} />
      <Path d={cheesePath} fill={look.color4} />
      <Path d={sausagePath} fill={look.color5} />
      <Path d={towersPath} fill={look.color6} />
      <Path d={windowsPath} fill={look.color7} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: "center", justifyContent: "flex-end" },
  heads: { flexDirection: "row", justifyContent: "flex-end", alignItems: "flex-end" },
  refresh: { justifyContent: "flex-end", alignItems: "flex-start", paddingBottom: scale(5) },
  skyline: { pointerEvents: "none" },
});
