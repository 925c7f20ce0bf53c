/*
 * Shows the history's tour one tooltip at a time. The store's index picks the step, the step works
 * out its place from the screen's measurements, and a press hands over to the hook module's
 * handler for the next one.
 */
import type { TooltipPlacement } from "@/components/tour/Tooltip";
import { TourTooltip, underHeader } from "@/components/tour/TourTooltip";
import { t } from "@/core/language";
import { useStoreCounter, useStoreGlobalSettings, useStoreTooltipsHistory } from "@/core/stores";
import { handlePressNextTooltipHistory, type ScreenMetrics, useDimensions } from "@/hooks";
import { scale, sg } from "@/theme";

const { paddingScreenContainer, paddingTopScrollView } = sg;

/** Lies over the search field and points at the first card. */
const overFirstCard = (screen: ScreenMetrics): TooltipPlacement => ({
  width: screen.widthScreen - 2 * paddingScreenContainer,
  left: paddingScreenContainer,
  top: screen.heightTop + paddingTopScrollView,
  minHeight: scale(46.8),
  triangle1Bottom: "50%",
});

/**
 * The order here is the order of the tour. Each slug is also the end of a translation key, so a
 * new step needs its text under Tooltip.history.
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
  // An index past the last step yields undefined, which the check below turns into no tooltip.
  const step = steps[useStoreTooltipsHistory((state) => state.index)];
  const screen = useDimensions();
  if (!isOn || !hasGame || !step) return null;

  return (
    <TourTooltip
      {...step.place(screen)}
      text={t(`Tooltip.history.${step.slug}`)}
      handlePress={handlePressNextTooltipHistory}
    />
  );
}
