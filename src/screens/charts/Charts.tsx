import { useFocusEffect } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { EmptyPage } from "@/components/EmptyPage";
import { HeaderCustom } from "@/components/header";
import { playerData } from "@/core/constants";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { seriesOf } from "@/core/series";
import { useStoreCounter, useStoreGlobalSettings } from "@/core/stores";
import { useOrientation } from "@/hooks";
import { Chart } from "./chart/Chart";
import { Players } from "./legend/Players";
import { RightButton } from "./RightButton";
import { Tooltips } from "./Tooltips";

/** The current game turn by turn: a line for each player, and a legend that hides and shows them. */
export function Charts() {
  const [{ game, activePlayers }, setView] = useState(viewOfCurrentGame);
  const { dataToDisplay, curveShape } = useStoreGlobalSettings((state) => state.globalSettings.charts);
  const orientation = useOrientation();
  useFocusEffect(() => setView(viewOfCurrentGame));

  if (!game) {
    return <EmptyPage title={t("HeaderCustom.charts")} message={t("strokedText.NoGameInProgress")} />;
  }

  const { label } = playerData.find(({ slug }) => slug === dataToDisplay)!;
  const series = game.players.map((player) => ({
    player,
    values: seriesOf[dataToDisplay](player.scores),
    isActive: activePlayers.includes(player.uuid),
  }));

  const togglePlayer = (uuid: string) =>
    setView({
      game,
      activePlayers: activePlayers.includes(uuid)
        ? activePlayers.filter((other) => other !== uuid)
        : [...activePlayers, uuid],
    });

  return (
    <>
      <HeaderCustom title={t(`strokedText.${label}`)} numberOfRightIcons={2} RightButtons={RightButton} />
      {/* Not merged into the screen, where Android would draw the raised chart over the tooltips. */}
      <View collapsable={false} style={styles[orientation]}>
        <Chart series={series} curveType={curveShape} />
        <Players series={series} togglePlayer={togglePlayer} />
      </View>
      <Tooltips />
    </>
  );
}

type ChartsView = {
  game: GameRecord | null;
  /** The ids of those whose lines are shown. */
  activePlayers: string[];
};

/** Every player is shown again once the game has changed. */
function viewOfCurrentGame(held?: ChartsView): ChartsView {
  const game = useStoreCounter.getState().currentGame;
  if (held?.game === game) return held;
  return { game, activePlayers: game?.players.map(({ uuid }) => uuid) ?? [] };
}

const styles = StyleSheet.create({
  portrait: { flex: 1 },
  landscape: { flex: 1, flexDirection: "row" },
});
