/*
 * Guides the user through the history screen with one hint at a time. The index in
 * `useStoreTooltipsHistory` picks an entry of `steps`: its `place` turns the present screen
 * metrics into a placement, and its slug completes the key of the text. A press on the bubble goes
 * to `handlePressNextTooltipHistory`; this component only reads the index and never moves it.
 */
import { Tooltip, type TooltipPlacement } from "@/components/counter/Tooltip";
import { t } from "@/core/language";
import { useStoreCounter, useStoreGlobalSettings, useStoreTooltipsHistory } from "@/core/stores";
import { handlePressNextTooltipHistory, type ScreenMetrics, useDimensions, useMode } from "@/hooks";
import { colors, scale, sg } from "@/theme";

const size = scale(9);
const { paddingScreenContainer, paddingTopScrollView } = sg;

/** Hangs from a button of the header, `fromRight` off the bubble's right edge. */
const underHeader = (screen: ScreenMetrics, fromRight: number): TooltipPlacement => {
  // Leaves a margin of two paddings on both sides: with a screen of 400 and a padding of 10 the
  // bubble is 360 wide and starts 20 from either edge. The triangle is placed from the left, so a
  // `fromRight` of 52 becomes 308.
  const width = screen.widthScreen - 4 * paddingScreenContainer;
  return {
    width,
    right: 2 * paddingScreenContainer,
    top: screen.heightTop - scale(2),
    minHeight: 4.2 * size,
    triangle1Top: width - fromRight,
  };
};

/** Lies over the search field and points at the first card. */
const overFirstCard = (screen: ScreenMetrics): TooltipPlacement => ({
  width: screen.widthScreen - 2 * paddingScreenContainer,
  left: paddingScreenContainer,
  top: screen.heightTop + paddingTopScrollView,
  minHeight: 5.2 * size,
  triangle1Bottom: "50%",
});

/**
 * The order here is the order of the tour, since the store's index counts through it. `as const`
 * keeps the slugs literal, so the text keys built from them can be checked by type.
 */
const steps = [
  { slug: "qrCodeButton", place: (screen: ScreenMetrics) => underHeader(screen, scale(52)) },
  { slug: "checkButton", place: (screen: ScreenMetrics) => underHeader(screen, scale(17)) },
  { slug: "openGame", place: overFirstCard },
  { slug: "flipCard", place: overFirstCard },
] as const;

/** The tour's current step, until the user has been through it. */
export function Tooltips() {
  const isOn = useStoreGlobalSettings((state) => state.globalSettings.tooltips.history);
  const hasGame = useStoreCounter((state) => state.currentGame !== null);
  // An index past the end gives undefined, for instance 4 with these four steps, and the test
  // below then draws nothing.
  const step = steps[useStoreTooltipsHistory((state) => state.index)];
  const { tooltipText, tooltipBorder, tooltipBackground } = colors[useMode()];
  const screen = useDimensions();
  // Stands after all the hooks, because React needs them called in the same order on every render.
  if (!isOn || !hasGame || !step) return null;

  return (
    <Tooltip
      {...step.place(screen)}
      text={t(`Tooltip.history.${step.slug}`)}
      size={size}
      fontSemibold
      colorText={tooltipText}
      colorBorder={tooltipBorder}
      colorBackground={tooltipBackground}
      handlePress={handlePressNextTooltipHistory}
    />
  );
}
