import { useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { KeyboardToolbarCustom } from "@/components/fields";
import { useKeyboardAwareScrollViewStyle, useLockOrientation } from "@/hooks";
import { KeyboardAwareScrollView } from "@/platform/keyboard";
import { usePullDown } from "@/platform/pullDown";
import { c } from "@/theme";
import { BackgroundImage, BackgroundScoreSheet } from "./backgrounds";
import { BorderView } from "./bars";
import { ExtraBottom } from "./ExtraBottom";
import { Header } from "./header/Header";
import { LastLine } from "./LastLine";
import { ScoresLines } from "./rows/ScoresLines";
import { useSheet } from "./sheet";
import type { TemplateSlots } from "./slots";

/** The score sheet of most games: a column a player, a row a kind of points, the totals below. */
export function Template(slots: TemplateSlots) {
  const { look } = useSheet();
  useLockOrientation();

  return (
    <View style={[styles.screen, { backgroundColor: look.backgroundColor?.screen }]}>
      {slots.backgroundCustom ?? <BackgroundImage />}
      {slots.childrenTemplateBehind}
      <BackgroundScoreSheet />
      <Grid {...slots} />
      <BottomLines />
      <ExtraBottom>{slots.childrenExtraBottom}</ExtraBottom>
      {slots.childrenTemplateAhead}
      <KeyboardToolbarCustom {...look.keyboardToolbar} />
    </View>
  );
}

/** The header stays in place while the rows scroll under it. */
function Grid(slots: TemplateSlots) {
  const { look, layout, onPull } = useSheet();
  const [shadow, setShadow] = useState(false);
  const pullDown = usePullDown(onPull);
  const keyboardStyle = useKeyboardAwareScrollViewStyle();
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShadow(nativeEvent.contentOffset.y > 2);

  return (
    <>
      <Header shadow={shadow} {...slots} />
      <KeyboardAwareScrollView
        {...pullDown}
        bottomOffset={layout.bottomOffset * layout.heightLineBaseMin}
        onScroll={followScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={[c.flex1, { backgroundColor: look.backgroundColor?.scrollView }, keyboardStyle]}
        contentContainerStyle={styles.rows}
      >
        <View style={{ height: layout.heightEmptyLineTop }}>{slots.childrenEmptyLineTop}</View>
        <ScoresLines {...slots} />
        <LastLine {...slots} />
        <View style={{ height: layout.heightEmptyLineBottom }} />
      </KeyboardAwareScrollView>
    </>
  );
}

/** Where the grid ends: on the edge of the band below it. */
function BottomLines() {
  const { look, layout } = useSheet();
  const line = { horizontal: true, size: "screen", bottom: layout.heightExtraBottom } as const;
  return (
    <>
      {look.border?.lastLineBottom && <BorderView {...line} />}
      {look.border?.lastLineBottomThin && <BorderView {...line} thin />}
      {look.border?.lastLineBottomLarge && <BorderView {...line} large />}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden" },
  // What reaches beyond the last row must not make the sheet longer.
  rows: { overflow: "hidden" },
});
