import { BorderView } from "../frame/bars";
import { PlayerColumns } from "./PlayerColumns";

/** Carries the columns' lines on above the names, so far: for the slot behind them. */
export const LinesAboveNames = ({ height }: { height: number }) => (
  <PlayerColumns style={{ top: -height }}>
    {() => <BorderView vertical size={height} top={0} />}
  </PlayerColumns>
);
