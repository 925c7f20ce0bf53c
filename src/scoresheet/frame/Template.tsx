import { useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { BackgroundImage, BackgroundScoreSheet } from "./backgrounds";
import { BorderView } from "./bars";
import { ExtraBottom } from "./ExtraBottom";
import { Header } from "./header/Header";
import { LastLine } from "./lastLine/LastLine";
import { ScoresLines } from "./rows/ScoresLines";
import { SheetScreen, SheetScroll } from "./SheetScreen";
import { useSheet } from "./sheet";
import type { TemplateSlots } from "./slots";

/** The score sheet of most games: a column a player, a row a kind of points, the totals below. */
export function Template(slots: TemplateSlots) {
  return (
    <SheetScreen>
      {slots.backgroundCustom ?? <BackgroundImage />}
      {slots.childrenTemplateBehind}
      <BackgroundScoreSheet />
      <Grid {...slots} />
      <BottomLine />
      <ExtraBottom>{slots.childrenExtraBottom}</ExtraBottom>
      {slots.childrenTemplateAhead}
    </SheetScreen>
  );
}

/** The header stays in place while the rows scroll under it. */
function Grid(slots: TemplateSlots) {
  const { layout } = useSheet();
  const [shadow, setShadow] = useState(false);
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShadow(nativeEvent.contentOffset.y > 2);

  return (
    <>
      <Header shadow={shadow} {...slots} />
      <SheetScroll onScroll={followScroll} heightCovered={layout.heightExtraBottom}>
        <View style={{ height: layout.heightEmptyLineTop }}>{slots.childrenEmptyLineTop}</View>
        <ScoresLines {...slots} />
        <LastLine {...slots} />
        <View style={{ height: layout.heightEmptyLineBottom }} />
      </SheetScroll>
    </>
  );
}

/** Where the grid ends: on the edge of the band below it. */
function BottomLine() {
  const { look, layout } = useSheet();
  if (!look.border?.lastLineBottom) return null;
  return <BorderView horizontal size="screen" bottom={layout.heightExtraBottom} />;
}
