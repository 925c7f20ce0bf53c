import { type CatalogueGame, displayName, findGameByName } from "@/core/catalogue";
import { clockStart } from "@/core/clock";
import { limits } from "@/core/constants";
import { t } from "@/core/language";
import type {
  CounterSettings,
  PlayerRecord,
  ScoreCells,
  ValidFormPlayerRow,
  ValidGameFormValues,
} from "@/core/records";
import { settingsOf } from "@/core/settingsOf";
import { generateUuid } from "@/core/uuid";

export type ResolvedGame = {
  catalogueGame: CatalogueGame | undefined;
  /** With the name, the number of players and the ranking rule that the game really gets. */
  settings: CounterSettings;
  rows: ValidFormPlayerRow[];
};

/**
 * What a checked form stands for; an empty name field keeps `storedName`. A published game that is counted
 * on cards is treated as any freely named one.
 */
export function resolveGame(
  values: ValidGameFormValues,
  storedName = "",
  countedOnCards?: CatalogueGame,
): ResolvedGame {
  const typedName = values.gameNameValue;
  const published = findGameByName(typedName || storedName);
  const catalogueGame = published === countedOnCards ? undefined : published;
  const numberOfPlayers = Math.min(
    values.numberOfPlayersValue,
    catalogueGame?.numberOfPlayersMax ?? limits.numberOfPlayersMax,
  );
  const alone = numberOfPlayers === 1;
  return {
    catalogueGame,
    settings: {
      ...settingsOf(values),
      gameNameValue: typedName && catalogueGame ? displayName(catalogueGame) : typedName || storedName,
      numberOfPlayersValue: numberOfPlayers,
      rankingCriterionValue: !catalogueGame?.descendingRanking && values.rankingCriterionValue,
      showRankingValue: !alone && values.showRankingValue,
      lastActivePlayerIndicatorValue: !alone && values.lastActivePlayerIndicatorValue,
    },
    rows: values.players.slice(0, numberOfPlayers),
  };
}

/** A player who starts the game from scratch. */
export const newPlayer = (
  row: ValidFormPlayerRow,
  index: number,
  position: number,
  game: ResolvedGame,
): PlayerRecord => ({
  name: playerName(row, index),
  uuid: generateUuid(),
  position,
  color: row.color,
  scores: firstCells(game),
  ranking: 1,
  time: clockStart(game.settings),
  cardOrientation: "0deg",
  points: 0,
  isLastActivePlayer: false,
});

const playerName = ({ name, placeholder }: ValidFormPlayerRow, index: number) =>
  name || placeholder || `${t("utils.Player")} ${index + 1}`;

const firstCells = ({ catalogueGame, settings }: ResolvedGame): ScoreCells =>
  catalogueGame?.scores ? [...catalogueGame.scores] : [settings.scoreInitialValue];

export const inSeatOrder = (players: PlayerRecord[]) =>
  [...players].sort((one, other) => one.position - other.position);
