import { curveLinear, curveMonotoneX, curveStep, line } from "d3-shape";
import { Path } from "react-native-svg";
import type { CurveShape, PlayerColor, ThemeMode } from "@/core/records";
import { useMode } from "@/hooks";
import { playerColor, scale, twColors } from "@/theme";
import type { PlayerSeries } from "../playerSeries";
import type { Plot } from "./plot";

/** The smooth one never swings beyond the values that it joins. */
const curves = { linear: curveLinear, natural: curveMonotoneX, step: curveStep };

/** What keeps a colour apart from a ground that is nearly the same. */
const halos: Record<ThemeMode, Partial<Record<PlayerColor, string>>> = {
  light: { white: twColors.neutral[700] },
  dark: { black: twColors.neutral[300] },
};

type CurvesProps = { plot: Plot; series: PlayerSeries[]; curveType: CurveShape };

/** Every shown player's line, the later ones on top. */
export function Curves({ plot, series, curveType }: CurvesProps) {
  const mode = useMode();
  const draw = line<number>((_, turn) => plot.x(turn), plot.y).curve(curves[curveType]);

  return series
    .filter(({ isActive }) => isActive)
    .map(({ player, values }) => {
      const curve = {
        d: draw(values)!,
        fill: "none",
        strokeLinecap: "round",
        strokeLinejoin: "round",
      } as const;
      const halo = halos[mode][player.color];
      return [
        halo && <Path key={`${player.uuid} halo`} {...curve} stroke={halo} strokeWidth={scale(4)} />,
        <Path key={player.uuid} {...curve} stroke={playerColor(mode, player.color)} strokeWidth={scale(3)} />,
      ];
    });
}
