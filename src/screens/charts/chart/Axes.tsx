/*
 * Draws a finished Plot as SVG elements, so it has to stand inside an Svg. It works out no scale
 * of its own: each tick brings its position in pixels and its text.
 */
import { G, Line, Text } from "react-native-svg";
import { useMode } from "@/hooks";
import { c, colors, scale, sg } from "@/theme";
import { fontSize, type Plot } from "./plot";

/** The values as lines across the chart, and the turns below it. */
export function Axes({ plot }: { plot: Plot }) {
  const { left, right, bottom, xTicks, yTicks } = plot;
  const { chartAxis, chartLabel, chartLine } = colors[useMode()];
  const text = { ...c.fontMedium, fontSize, fill: chartLabel };
  const line = { x1: left, x2: right };

  // A value line less than scale(6) above the axis is left out, so that the two don't run into
  // each other; its label stays.
  return (
    <>
      {yTicks.map(({ at, label }) => (
        <G key={label}>
          {at < bottom - scale(6) && (
            <Line {...line} y1={at} y2={at} stroke={chartLine} strokeWidth={scale(1)} />
          )}
          <Text {...text} x={left - scale(5)} y={at + middleOfDigits} textAnchor="end">
            {label}
          </Text>
        </G>
      ))}
      <Line {...line} y1={bottom} y2={bottom} stroke={chartAxis} strokeWidth={sg.borderWidth.xs} />
      {xTicks.map(({ at, label }) => (
        <Text key={label} {...text} x={at} y={bottom + scale(5) + heightOfDigits} textAnchor="middle">
          {label}
        </Text>
      ))}
    </>
  );
}

/**
 * SVG places text by its baseline. Half this height added to y centres a label on its line, and
 * the full height puts the turns wholly below the axis.
 */
const heightOfDigits = 0.71 * fontSize;
const middleOfDigits = heightOfDigits / 2;
