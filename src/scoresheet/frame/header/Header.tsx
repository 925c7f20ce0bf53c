import { Pressable, StyleSheet, View } from "react-native";
import { PauseButton } from "@/components/PauseButton";
import { closeKeyboard } from "@/core/device";
import { useDimensions, useSwipeDown } from "@/hooks";
import { noTextSelection } from "@/platform/press";
import { roundToPixel } from "@/platform/screen";
import { u } from "@/theme";
import { useSheet } from "../sheet";
import type { TemplateSlots } from "../slots";
import { BackgroundHeader } from "./BackgroundHeader";
import { ExtraTop } from "./ExtraTop";
import { GameStatusMessage } from "./GameStatusMessage";
import { HeaderShadow } from "./HeaderShadow";
import { PlayersLine } from "./PlayersLine";
import { RefreshButton } from "./RefreshButton";

/** What stays in sight above the rows: a band of the game's own, the banner of a running game, the names. */
export function Header({ shadow, ...slots }: TemplateSlots & { shadow: boolean }) {
  const { look, layout, onPull } = useSheet();
  // The banner asks for it, and is where most people begin.
  const swipeDown = useSwipeDown(onPull);
  const { heightStatusBar, paddingScreenContainer } = useDimensions();
  const { backgroundColor, gameStatusMessageStyles } = look;

  return (
    <View
      {...swipeDown}
      style={[styles.header, noTextSelection, { backgroundColor: backgroundColor?.header }]}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={closeKeyboard}>
        <BackgroundHeader />
        <View
          style={{
            height: roundToPixel(heightStatusBar + paddingScreenContainer / 2),
            backgroundColor: backgroundColor?.statusBar,
          }}
        />
        <ExtraTop>{slots.childrenExtraTop}</ExtraTop>
        <View style={[styles.banner, gameStatusMessageStyles?.(layout.heightExtraTop)]}>
          {layout.status && <GameStatusMessage />}
          <PauseButton onPull={onPull} hasBanner />
        </View>
        <PlayersLine {...slots} />
        <HeaderShadow isScrolled={shadow}>{slots.childrenHeaderShadow}</HeaderShadow>
        <RefreshButton />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: u.zHeader,
  // Above what rises from the names below it.
  banner: u.z10,
});
