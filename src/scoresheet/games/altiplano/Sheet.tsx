/*
 * Draws the shared template with lines behind the players line, as tall as the distance between
 * two header edges.
 */
import { Template } from "../../frame/Template";
import { LinesAboveNames } from "../../pieces/LinesAboveNames";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";

export const AltiplanoSheet = () => <Template childrenPlayersLineBehind={<BandLines />} />;

function BandLines() {
  const { band, names } = useHeaderEdges();
  return <LinesAboveNames height={names - band} />;
}
