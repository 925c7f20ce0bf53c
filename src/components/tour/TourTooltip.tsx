import { type ScreenMetrics, useMode } from "@/hooks";
import { colors, scale, sg } from "@/theme";
import { Tooltip, type TooltipPlacement } from "./Tooltip";

const size = scale(9);

/** One step of a screen's tour; a press leads to the next. */
export function TourTooltip(props: TooltipPlacement & { text: string; handlePress: () => void }) {
  const { tooltipText, tooltipBorder, tooltipBackground } = colors[useMode()];
  return (
    <Tooltip
      {...props}
      size={size}
      fontSemibold
      colorText={tooltipText}
      colorBorder={tooltipBorder}
      colorBackground={tooltipBackground}
    />
  );
}

/** Hangs from a button of the header, `fromRight` off the bubble's right edge. */
export const underHeader = ({ widthScreen, heightTop }: ScreenMetrics, fromRight: number) => {
  const margin = 2 * sg.paddingScreenContainer;
  const width = widthScreen - 2 * margin;
  return {
    width,
    right: margin,
    top: heightTop - scale(2),
    minHeight: 4.2 * size,
    triangle1Top: width - fromRight,
  } satisfies TooltipPlacement;
};
