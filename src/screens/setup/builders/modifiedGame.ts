import { type CatalogueGame, findGameByName } from "@/core/catalogue";
import { calculateRanking } from "@/core/ranking";
import {
  areFlatObjectsEqual,
  type CounterSettings,
  type GameRecord,
  type PlayerRecord,
  type ScoreCells,
  type ValidGameFormValues,
} from "@/core/records";
import { scoreAnew } from "@/core/scoring";
import { cellsAtStart } from "@/core/turns";
import { enteredCells, ruleOf } from "@/scoresheet/rules";
import { sheetOf } from "@/scoresheet/sheetOf";
import { newPlayer, resolveGame } from "./game";

/** What the user pressed to leave the form. */
export type PressOrigin = "launchButton" | "headerBack";

/** The stored game with the form's changes; launching also sets it running. */
export function onSubmitMG(values: ValidGameFormValues, game: GameRecord, origin: PressOrigin): GameRecord {
  const sheet = sheetOf(game);
  const changed = resolveGame(values, game.counter, sheet ? undefined : findGameByName(game.counter));
  const { settings, catalogueGame } = changed;
  const keepsCells = catalogueGame === sheet;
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
    players: calculateRanking(
      keepsCells && sheet ? scoredTogether(players, sheet, game) : players,
      settings.rankingCriterionValue,
      catalogueGame?.totalCell,
      catalogueGame?.winningCells,
    ),
    settings,
  };
}

/** New players get the cells that everyone shares, and what players score against each other changes with them. */
function scoredTogether(players: PlayerRecord[], { slug }: CatalogueGame, before: GameRecord) {
  const rule = ruleOf(slug);
  const { sharedCells = [], comparesPlayers } = rule;
  if (!sharedCells.length && !comparesPlayers) return players;
  const shared = before.players[0]?.scores ?? [];
  const seated = players.map((player) => ({
    ...player,
    scores: player.scores.map((cell, index) => (sharedCells.includes(index) ? (shared[index] ?? "") : cell)),
  }));
  return scoreAnew(seated, rule);
}

function isSameContinuousClock(settings: CounterSettings, stored: CounterSettings) {
  if (settings.clockValue !== stored.clockValue) return false;
  if (settings.clockValue === "continuousStopwatch") return true;
  return (
    settings.clockValue === "continuousTimer" && settings.continuousTimerValue === stored.continuousTimerValue
  );
}

/** Whether the change drops or replaces something that a player has entered. */
export const losesScores = (game: GameRecord, changed: GameRecord) =>
  game.players.some(({ uuid, scores }) => {
    const kept = changed.players.find((player) => player.uuid === uuid)?.scores ?? [];
    return ownEntries(game, scores).some((index) => kept[index] !== scores[index]);
  });

/** On cards the turns, on a sheet the cells; those that everyone shares stay with the others. */
function ownEntries(game: GameRecord, scores: ScoreCells): number[] {
  const sheet = sheetOf(game);
  if (!sheet) return [...scores.keys()].slice(cellsAtStart(game, scores));
  const { sharedCells = [] } = ruleOf(sheet.slug);
  return enteredCells(sheet, scores).filter((index) => !sharedCells.includes(index));
}

/** Whether both records say the same, whatever the order of their keys. */
export const isSameGame = (one: GameRecord, other: GameRecord) =>
  areFlatObjectsEqual({ ...one, players: [], settings: {} }, { ...other, players: [], settings: {} }) &&
  areFlatObjectsEqual(one.settings, other.settings) &&
  one.players.length === other.players.length &&
  one.players.every((player, index) => areFlatObjectsEqual(player, other.players[index]!));
