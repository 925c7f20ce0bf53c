import { useFocusEffect, useLocalSearchParams } from "expo-router";
import { type ComponentType, useCallback, useState } from "react";
import type { GameRecord } from "@/core/records";
import { useStoreGames } from "@/core/stores";
import { RhfProviderRecreateModifyGame } from "./providers";

type StoredGameFormProps = { Screen: ComponentType<{ game: GameRecord }> };

/** The form of the game that the route names. */
export function StoredGameForm({ Screen }: StoredGameFormProps) {
  const { gameId } = useLocalSearchParams<{ gameId: string }>();
  return <LiveGameForm key={gameId} gameId={gameId} Screen={Screen} />;
}

/** Takes the game anew at each visit: it may have been played on since the last one, or in another tab. */
function LiveGameForm({ gameId, Screen }: StoredGameFormProps & { gameId: string }) {
  const [game, setGame] = useState(() => findGame(gameId));
  useFocusEffect(
    useCallback(() => {
      const takeGame = () => setGame(findGame(gameId));
      takeGame();
      return useStoreGames.subscribe(takeGame);
    }, [gameId]),
  );

  return (
    game && (
      <RhfProviderRecreateModifyGame game={game}>
        <Screen game={game} />
      </RhfProviderRecreateModifyGame>
    )
  );
}

const findGame = (gameId: string) => useStoreGames.getState().games.find(({ id }) => id === gameId);
