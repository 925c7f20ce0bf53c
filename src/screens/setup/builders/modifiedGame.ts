import { findGameByName } from "@/core/catalogue";
import { areFlatObjectsEqual, calculateRanking } from "@/core/ranking";
import type { CounterSettings, GameRecord, ScoreCells, ValidGameFormValues } from "@/core/records";
import { newPlayer, resolveGame } from "./game";

/** What the user pressed to leave the form. */
export type PressOrigin = "launchButton" | "headerBack";

/** The stored game with the form's changes; launching also sets it running. */
export function onSubmitMG(values: ValidGameFormValues, game: GameRecord, origin: PressOrigin): GameRecord {
  const changed = resolveGame(values, game.counter);
  const { settings, catalogueGame } = changed;
  const oldCatalogueGame = findGameByName(game.counter);
  const keepsCells =
    (catalogueGame && catalogueGame.slug === oldCatalogueGame?.slug) ||
    !(catalogueGame?.specificScoreSheet || oldCatalogueGame?.specificScoreSheet);
  const keepsTime = isSameContinuousClock(settings, game.settings);

  const players = changed.rows.map((row, index) => {
    const player = newPlayer(row, index, index + 1, changed);
    if (row.isNewPlayer) return player;
    return {
      ...player,
      uuid: row.uuid ?? player.uuid,
      scores: (keepsCells && row.scores) || player.scores,
      time: (keepsTime ? row.time : undefined) ?? player.time,
      cardOrientation: row.cardOrientation ?? player.cardOrientation,
      isLastActivePlayer: row.isLastActivePlayer ?? false,
    };
  });

  const status = origin === "launchButton" || game.status;
  const duration = values.durationValue ? Number(values.durationValue) : game.duration;
  // What a running game has played since it was last started is not in its duration yet.
  const runsOn = game.status && duration === game.duration;
  return {
    counter: settings.gameNameValue,
    createdAt: game.createdAt,
    duration,
    id: game.id,
    isStatusTimestamp: status && !runsOn ? Date.now() : game.isStatusTimestamp,
    numberOfPlayers: players.length,
    updatedAt: values.dateValue || game.updatedAt,
    status,
    players: calculateRanking(players, settings.rankingCriterionValue),
    settings,
  };
}

function isSameContinuousClock(settings: CounterSettings, stored: CounterSettings) {
  if (settings.clockValue !== stored.clockValue) return false;
  if (settings.clockValue === "continuousStopwatch") return true;
  return (
    settings.clockValue === "continuousTimer" && settings.continuousTimerValue === stored.continuousTimerValue
  );
}

/** Whether the change drops or replaces cells of a player who has entries. */
export const losesScores = (game: GameRecord, changed: GameRecord) =>
  game.players.some((player) => {
    const kept = changed.players.find(({ uuid }) => uuid === player.uuid);
    return player.scores.length > 1 && !(kept && areSameCells(kept.scores, player.scores));
  });

const areSameCells = (one: ScoreCells, other: ScoreCells) =>
  one.length === other.length && one.every((cell, index) => cell === other[index]);

/** Whether both records say the same, whatever the order of their keys. */
export const isSameGame = (one: GameRecord, other: GameRecord) =>
  areFlatObjectsEqual({ ...one, players: [], settings: {} }, { ...other, players: [], settings: {} }) &&
  areFlatObjectsEqual(one.settings, other.settings) &&
  one.players.length === other.players.length &&
  one.players.every((player, index) => areFlatObjectsEqual(player, other.players[index]!));
