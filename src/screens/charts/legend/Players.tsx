/*
 * Makes a card for each series and ties its press to that player's uuid. It holds no state: the
 * screen owns the list of active players and hands the outcome back down in the series.
 * Orientation changes the arrangement alone, not the cards.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useOrientation } from "@/hooks";
import { sg } from "@/theme";
import type { PlayerSeries } from "../playerSeries";
import { Player } from "./Player";
import { widthLegend } from "./widthLegend";

type PlayersProps = { series: PlayerSeries[]; togglePlayer: (uuid: string) => void };

/** Names every line and its value: in two columns under the chart, or in one beside it. */
export function Players({ series, togglePlayer }: PlayersProps) {
  const isPortrait = useOrientation() === "portrait";
  // A lone player's card is disabled, so the only line can't be hidden. With more players, all of
  // them can be.
  const cards = series.map((playerSeries) => (
    <Player
      key={playerSeries.player.uuid}
      {...playerSeries}
      disabled={series.length === 1}
      onPress={() => togglePlayer(playerSeries.player.uuid)}
    />
  ));

  if (!isPortrait) {
    return (
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.besideChart}
        contentContainerStyle={styles.scrolled}
      >
        {cards}
      </ScrollView>
    );
  }
  // Rounded up, so an odd card goes to the left: five are split into three and two. The order runs
  // down the first column and then the second, which is left out for a single card so that this
  // one gets the full width.
  const half = Math.ceil(cards.length / 2);
  return (
    <View style={styles.underChart}>
      <View style={styles.column}>{cards.slice(0, half)}</View>
      {cards.length > 1 && <View style={styles.column}>{cards.slice(half)}</View>}
    </View>
  );
}

const { paddingScreenContainer } = sg;

/**
 * A ScrollView grows by default; without flexGrow 0 the legend would take width from the chart
 * beside it.
 */
const styles = StyleSheet.create({
  underChart: {
    flexDirection: "row",
    columnGap: paddingScreenContainer,
    margin: 1.5 * paddingScreenContainer,
  },
  column: { flex: 1, rowGap: paddingScreenContainer },
  besideChart: { flexGrow: 0, width: widthLegend, paddingRight: paddingScreenContainer },
  scrolled: { rowGap: paddingScreenContainer, paddingVertical: paddingScreenContainer },
});
