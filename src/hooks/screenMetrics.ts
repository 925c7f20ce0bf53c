import type { Orientation } from "@/platform/orientation";
import { sc, scale, sg } from "@/theme";

export type ScreenMetrics = ReturnType<typeof screenMetrics>;

type Screen = { width: number; height: number; insets: { top: number; bottom: number } };

/** The sizes that every screen lays itself out from, in layout points. */
export function screenMetrics({ width, height, insets }: Screen, orientation: Orientation) {
  const isPortrait = orientation === "portrait";
  const { paddingScreenContainer } = sg;
  const heightTabBar = isPortrait ? scale(58) : scale(46);
  const heightHeader = sc.header.height;
  const heightBottom = insets.bottom + heightTabBar;
  const heightTop = insets.top + heightHeader;

  return {
    widthScreen: width,
    heightScreen: height,
    /** Below the content: navigation area and tab bar. */
    heightBottom,
    /** Above the content of a screen with a header. */
    heightTop,
    heightStatusBar: insets.top,
    heightNavBar: insets.bottom,
    heightTabBar,
    heightHeader,
    /** Between header and tab bar. */
    heightLayout: height - heightBottom - heightTop,
    /** The counter has no header. */
    heightLayoutCounter: height - heightBottom - insets.top,
    heightLayoutLandscape: height - heightBottom,
    /** Inside the centred dialogs. */
    widthModal: 0.9 * width - 2 * scale(18),
    widthEmptyPage: width - 2 * paddingScreenContainer,
    /** Below the status bar; where there is none, the cards keep their distance from the edge. */
    paddingTopCounterContainer: isPortrait
      ? Math.max(insets.top, paddingScreenContainer)
      : paddingScreenContainer,
    paddingScreenContainer,
    /** The band of the counter and the score sheets that tells that the game is paused. */
    heightGameStatus: scale(52),
  };
}
