import { type ScaleLinear, scaleLinear } from "d3-scale";
import { formatNumber } from "@/core/language";
import { c, scale } from "@/theme";

export type Size = { width: number; height: number };
type Tick = { at: number; label: string };
export type Plot = ReturnType<typeof plotOf>;

export const fontSize = c.textXl.fontSize;
const padding = scale(10);
/** Keeps the labels of the values off the lines, and the dots off the labels. */
const gap = scale(5);

/** Where the values of all players stand on a card of the given size. */
export function plotOf(series: number[][], { width, height }: Size, isPortrait: boolean) {
  const numberOfTurns = Math.max(...series.map((values) => values.length));
  const values = series.flat();
  const lowest = Math.min(...values);
  const highest = Math.max(...values);

  const top = padding;
  const bottom = height - scale(34);
  const headroom = Math.abs(highest) / (isPortrait ? 20 : 5);
  const y = scaleLinear([lowest - 1, highest + headroom], [bottom, top]);
  const yTicks = valueTicks(y, (bottom - top) / scale(60));

  const left = padding + Math.max(0, ...yTicks.map(({ label }) => widthOf(label))) + gap;
  const lastTurn = numberOfTurns - 1;
  const right = width - Math.max(padding, scale(3) + widthOf(formatNumber(lastTurn)) / 2);
  // Before the first turn a share of the width stays free, or more where the labels need it.
  const turnsBefore = numberOfTurns * (isPortrait ? 0.1 : 0.05);
  const turnsAfter = numberOfTurns - 0.8;
  const free = ((right - padding) * turnsBefore) / (turnsBefore + turnsAfter);
  const x = scaleLinear([0, turnsAfter], [Math.max(padding + free, left + gap), right]);
  const xTicks = turnTicks(x, lastTurn);

  return { left, right, bottom, x, y, xTicks, yTicks, numberOfTurns };
}

/** The turn nearest to a place on the card. */
export const turnAt = ({ x, numberOfTurns }: Plot, position: number) =>
  Math.min(Math.max(Math.round(x.invert(position)), 0), numberOfTurns - 1);

type Axis = ScaleLinear<number, number>;

/** Scores are whole numbers, so nothing in between is worth a line. */
const valueTicks = (y: Axis, atMost: number): Tick[] =>
  y
    .ticks(atMost)
    .filter(Number.isInteger)
    .map((value) => ({ at: y(value), label: formatNumber(value) }));

/** As many turns as there is room for. */
function turnTicks(x: Axis, lastTurn: number): Tick[] {
  const room = widthOf(formatNumber(lastTurn)) + gap;
  const step = [1, 2, 5, 10, 20, 50].find((turns) => x(turns) - x(0) >= room) ?? 100;
  return Array.from({ length: Math.floor(lastTurn / step) + 1 }, (_, index) => {
    const turn = index * step;
    return { at: x(turn), label: formatNumber(turn) };
  });
}

const widthOf = (label: string) => {
  const digits = label.replace(/\D/g, "").length;
  return fontSize * (0.62 * digits + 0.35 * (label.length - digits));
};
