import type { ReactNode } from "react";
import { View } from "react-native";
import { PauseButton } from "@/components/PauseButton";
import { useDimensions, useSwipeDown } from "@/hooks";
import { noTextSelection } from "@/platform/press";
import { u } from "@/theme";
import { BackgroundImage } from "./backgrounds";
import { GameStatusMessage } from "./header/GameStatusMessage";
import { SheetScreen, SheetScroll } from "./SheetScreen";
import { useSheet } from "./sheet";

type SheetPageProps = {
  /** Draws the page, given the height that the screen has for it. A higher one is scrolled. */
  children: (height: number) => ReactNode;
};

/** A sheet that is one page of the game's own, in place of a header over rows. */
export function SheetPage({ children }: SheetPageProps) {
  const { look, layout, onPull } = useSheet();
  const swipeDown = useSwipeDown(onPull);
  const { heightStatusBar, heightLayoutCounter, heightGameStatus } = useDimensions();
  return (
    <SheetScreen>
      <BackgroundImage />
      <View
        {...swipeDown}
        style={[
          noTextSelection,
          { paddingTop: heightStatusBar, backgroundColor: look.backgroundColor?.header },
        ]}
      >
        <View style={u.z10}>
          {layout.status && <GameStatusMessage />}
          <PauseButton onPull={onPull} hasBanner />
        </View>
      </View>
      <SheetScroll>{children(heightLayoutCounter - (layout.status ? heightGameStatus : 0))}</SheetScroll>
    </SheetScreen>
  );
}
