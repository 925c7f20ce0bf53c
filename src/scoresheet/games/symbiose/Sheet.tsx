/*
 * Stacks one Panel for each player on a page that scrolls when there are too many for its height.
 * SheetPage gives the height, Panels divides it, and all panels get the same width, limited by the
 * screen or by their share of the height.
 */
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { scale } from "@/theme";
import { SheetPage } from "../../frame/SheetPage";
import { useSheet } from "../../frame/sheet";
import { initialsOf } from "./initials";
import { Panel, proportions } from "./Panel";

export const SymbioseSheet = () => <SheetPage>{(height) => <Panels height={height} />}</SheetPage>;

/** Lower than this nobody could type in its cells: the page is scrolled instead. */
const lowestPanel = scale(64);

/** One for each player, spread over the pond. */
function Panels({ height }: { height: number }) {
  const { players } = useSheet();
  const { widthScreen } = useDimensions();
  // Worked out for all names at once, because only then can two that begin alike be noticed.
  const initials = initialsOf(players.map(({ name }) => name));
  const heightEach = Math.max(height / players.length, lowestPanel);
  // The smaller limit wins. Four players on a height of 600 have 150 each, which allows a width of
  // about 440, but a screen of 390 holds it to 370.5. The 0.94 leaves some of each share as space
  // between panels.
  const width = Math.min(0.95 * widthScreen, 0.94 * heightEach * proportions);
  // As high as all shares together, which is more than the page when the lowest height applies.
  return (
    <View style={[styles.panels, { height: players.length * heightEach }]}>
      {players.map((player, seat) => (
        <Panel key={player.uuid} player={player} seat={seat} initials={initials[seat]!} width={width} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ panels: { alignItems: "center", justifyContent: "space-evenly" } });
