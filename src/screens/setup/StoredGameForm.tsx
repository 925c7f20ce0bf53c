import { router, useFocusEffect, useLocalSearchParams } from "expo-router";
import { type ComponentType, useCallback, useState } from "react";
import type { GameRecord } from "@/core/records";
import { useStoreGames } from "@/core/stores";
import { isSameGame } from "./builders";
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
      setGame(findGame(gameId));
      return useStoreGames.subscribe((_, { games: before }) => {
        const stored = findGame(gameId);
        // Deleted in another tab.
        if (!stored && before.some(({ id }) => id === gameId)) return router.navigate("/history");
        // A clock that ticks there would clear what is typed, second by second.
        setGame((game) => unlessOnlyTicked(game, stored));
      });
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

function unlessOnlyTicked(known: GameRecord | undefined, game: GameRecord | undefined) {
  if (!known || !game) return game;
  const players = game.players.map((player, seat) => ({ ...player, time: known.players[seat]?.time ?? 0 }));
  return isSameGame(known, { ...game, players, updatedAt: known.updatedAt }) ? known : game;
}
