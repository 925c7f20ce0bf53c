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

/** Takes the game anew at each visit: it may have been played on since the last one. */
function LiveGameForm({ gameId, Screen }: StoredGameFormProps & { gameId: string }) {
  const [game, setGame] = useState(() => findGame(gameId));
  useFocusEffect(
    useCallback(() => {
      setGame(findGame(gameId));
      return useStoreGames.subscribe((_, { games: before }) => {
        const stored = findGame(gameId);
        // Deleted in another tab.
        if (!stored && before.some(({ id }) => id === gameId)) return router.navigate("/history");
        // Each turn there would clear what is typed here; whoever saves it keeps the turns.
        setGame((game) => unlessOnlyPlayed(game, stored));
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

function unlessOnlyPlayed(known: GameRecord | undefined, game: GameRecord | undefined) {
  if (!known || !game) return game;
  const players = game.players.map(({ name, uuid, color, position }, seat) => ({
    ...known.players[seat]!,
    name,
    uuid,
    color,
    position,
  }));
  const { counter, settings } = game;
  return isSameGame(known, { ...known, counter, settings, players }) ? known : game;
}
