/*
 * Shows the charts tour one tooltip at a time. The index in the tooltip store picks an entry of
 * the list of steps; its place function turns screen and orientation into a position, and its slug
 * picks the text. A press goes to the shared handler, and the next step appears here once the
 * index in the store has changed.
 */
import type { TooltipPlacement } from "@/components/tour/Tooltip";
import { TourTooltip, underHeader } from "@/components/tour/TourTooltip";
import { t } from "@/core/language";
import { useStoreGlobalSettings, useStoreTooltipsCharts } from "@/core/stores";
import { handlePressNextTooltipCharts, type ScreenMetrics, useDimensions, useOrientation } from "@/hooks";
import { scale } from "@/theme";
import type { TextIn } from "@/translations";
import { widthLegend } from "./legend/widthLegend";

type Place = (screen: ScreenMetrics, isPortrait: boolean) => TooltipPlacement;

/** Points down at the chart, clear of a legend beside it. */
const overChart: Place = (screen, isPortrait) => {
  // In landscape the legend stands to the right of the chart, so its width is taken off and the
  // tooltip is anchored on the left, at the distance that underHeader gives for the right.
  const { width, right, top, minHeight } = underHeader(screen, 0);
  return {
    width: isPortrait ? width : width - widthLegend,
    left: right,
    top,
    minHeight,
    triangle1Bottom: "50%",
  };
};

/**
 * The order is that of the tour. An index outside the list finds no step, and then nothing is
 * drawn.
 */
const steps: { slug: TextIn<"Tooltip.charts">; place: Place }[] = [
  { slug: "curveShape", place: (screen) => underHeader(screen, scale(53)) },
  { slug: "dataToDisplay", place: (screen) => underHeader(screen, scale(17)) },
  { slug: "displayInstantValue", place: overChart },
];

/** The tour's current step, until the user has been through it. */
export function Tooltips() {
  const isOn = useStoreGlobalSettings((state) => state.globalSettings.tooltips.charts);
  const step = steps[useStoreTooltipsCharts((state) => state.index)];
  const screen = useDimensions();
  const isPortrait = useOrientation() === "portrait";
  if (!isOn || !step) return null;

  return (
    <TourTooltip
      {...step.place(screen, isPortrait)}
      text={t(`Tooltip.charts.${step.slug}`)}
      handlePress={handlePressNextTooltipCharts}
    />
  );
}
