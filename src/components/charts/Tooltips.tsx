/*
 * Shows one bubble of a short tour over the charts. The store's index picks an entry of the steps,
 * and that entry turns the free width and the orientation into a place for the bubble. A press
 * goes to the shared handler, and the bubble follows once the index or the setting in the stores
 * changes.
 */
import { Tooltip, type TooltipPlacement } from "@/components/counter/Tooltip";
import { t } from "@/core/language";
import { useStoreGlobalSettings, useStoreTooltipsCharts } from "@/core/stores";
import { handlePressNextTooltipCharts, useDimensions, useMode, useOrientation } from "@/hooks";
import { colors, scale, sg } from "@/theme";
import { widthLegend } from "./legend/widthLegend";

const size = scale(9);
const margin = 2 * sg.paddingScreenContainer;

/** By the width that the screen leaves between the margins. */
type Place = (width: number, isPortrait: boolean) => TooltipPlacement;

/** Hangs from a button of the header, `fromRight` off the bubble's right edge. */
const underHeader =
  (fromRight: number): Place =>
  (width) => ({ width, right: margin, triangle1Top: width - fromRight });

/**
 * Beside the chart in landscape the legend takes its width from the bubble, in portrait the bubble
 * has all of it.
 */
const overChart: Place = (width, isPortrait) => ({
  width: isPortrait ? width : width - widthLegend,
  left: margin,
  triangle1Bottom: "50%",
});

/**
 * The order is that of the tour, and each slug is also the end of a translation key. With a free
 * width of 300 and a scale of 1, the first triangle stands at 247 and the second at 283.
 */
const steps = [
  { slug: "curveShape", place: underHeader(scale(53)) },
  { slug: "dataToDisplay", place: underHeader(scale(17)) },
  { slug: "displayInstantValue", place: overChart },
];

/** The tour's current step, until the user has been through it. */
export function Tooltips() {
  const isOn = useStoreGlobalSettings((state) => state.globalSettings.tooltips.charts);
  // Undefined once the index has run past the last step, and then nothing is drawn.
  const step = steps[useStoreTooltipsCharts((state) => state.index)];
  const { tooltipText, tooltipBorder, tooltipBackground } = colors[useMode()];
  const { widthScreen, heightTop } = useDimensions();
  const isPortrait = useOrientation() === "portrait";
  if (!isOn || !step) return null;

  return (
    <Tooltip
      {...step.place(widthScreen - 2 * margin, isPortrait)}
      top={heightTop - scale(2)}
      minHeight={4.2 * size}
      text={t(`Tooltip.charts.${step.slug}`)}
      size={size}
      fontSemibold
      colorText={tooltipText}
      colorBorder={tooltipBorder}
      colorBackground={tooltipBackground}
      handlePress={handlePressNextTooltipCharts}
    />
  );
}
