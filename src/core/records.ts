import type {
  backgroundIntensities,
  backgroundSlugs,
  clockValues,
  curveShapes,
  dataToDisplayValues,
  displayOrders,
  handednessValues,
  modeSettings,
  playersColors,
  timerEndAlerts,
  vibrationIntensities,
  vibrationLocations,
} from "./constants/values";

/* What is stored: games */

/** One game, stored whole under its `id`. */
export type GameRecord = {
  /** The game's name as players see it; "" for an unnamed game. */
  counter: string;
  createdAt: string;
  /** Milliseconds played up to the last pause. */
  duration: number;
  id: string;
  /** Epoch milliseconds at which the game last started running. */
  isStatusTimestamp: number;
  numberOfPlayers: number;
  /** An RFC 1123 text, or ISO 8601 after its date was edited. */
  updatedAt: string;
  /** True while the game runs, false while it is paused. */
  status: boolean;
  /** In seat order. */
  players: PlayerRecord[];
  settings: CounterSettings;
};

export type PlayerRecord = {
  name: string;
  uuid: string;
  /** The seat, counted from 1. */
  position: number;
  color: PlayerColor;
  scores: ScoreCells;
  ranking: number;
  /** The player's clock in seconds; a countdown runs below 0. */
  time: number;
  cardOrientation: CardOrientation;
  /** Points entered but not yet added; always 0 in storage. */
  points: number;
  isLastActivePlayer: boolean;
};

/** "" is an empty cell. */
export type ScoreCell = number | "";

/** On cards the initial score and each turn's running total; on a score sheet its cells. */
export type ScoreCells = ScoreCell[];

export type PlayerColor = (typeof playersColors)[number];
export type CardOrientation = "0deg" | "180deg";

/* What is stored: settings */

/**
 * The settings of one game, and those offered to every new one. A new setting also needs:
 * - here: a `FieldName` for its row in the forms
 * - if it is typed: a place in `TypedSetting` here and in `screens/setup/builders/startingValues.ts`
 * - `constants/settings.ts`: its default, and whether new forms show the row; `constants/fields.ts`: the row
 * - `settingsOf.ts`, and a group in `migrations.ts` for what is stored without it
 * - `constants/values.ts` and `mended.ts`, if it is one of several values
 * - `screens/setup/schemas.ts`: its check; `components/fields/choices/booleanIcons.tsx`: its picture, if it is on or off
 * - `translations/en.ts`: the row's texts
 * - `screens/history/gameSchema.ts` and `screens/history/compact`: an optional field, for files and codes without it
 */
export type CounterSettings = {
  clockValue: ClockValue;
  continuousTimerValue: number;
  delayBeforeAddingPointsValue: number;
  dice1Value: string;
  dice2Value: string;
  dice3Value: string;
  dice4Value: string;
  /** True: the players sit clockwise. */
  directionValue: boolean;
  displayOrderValue: DisplayOrder;
  /** True: the duration counts while the counter is shown; false: until the user pauses. */
  durationCalculationValue: boolean;
  gameNameValue: string;
  incrementUp0Value: number;
  incrementUp1Value: number;
  incrementUp2Value: number;
  incrementDown0Value: number;
  incrementDown1Value: number;
  incrementDown2Value: number;
  instantTimerValue: number;
  lastActivePlayerIndicatorValue: boolean;
  multiplierFactorLongPressValue: number;
  numberOfDicesValue: number;
  numberOfPlayersValue: number;
  randomFirstPlayerValue: boolean;
  /** True: the highest score wins. */
  rankingCriterionValue: boolean;
  scoreInitialValue: number;
  showRankingValue: boolean;
};

export type ClockValue = (typeof clockValues)[number];
export type DisplayOrder = (typeof displayOrders)[number];

/** The user's preferences. */
export type GlobalSettings = {
  backgroundIntensity: BackgroundIntensity;
  backgroundSlug: BackgroundSlug;
  charts: { dataToDisplay: DataToDisplay; curveShape: CurveShape };
  delayLongPressMenuButtons: number;
  fieldsVisible: FieldsVisible;
  handedness: Handedness;
  timerEndAlert: TimerEndAlert;
  /** Whether the tours of these screens are still to be shown. */
  tooltips: { charts: boolean; history: boolean };
  /** Whether the counter's tutorial is running or still to be shown. */
  tutorial: boolean;
  vibration: { intensity: VibrationIntensity; location: VibrationLocation };
  /** Missing only until the settings are loaded. */
  mode?: ModeSetting;
};

export type BackgroundSlug = (typeof backgroundSlugs)[number];
export type BackgroundIntensity = (typeof backgroundIntensities)[number];
export type DataToDisplay = (typeof dataToDisplayValues)[number];
export type CurveShape = (typeof curveShapes)[number];
export type Handedness = (typeof handednessValues)[number];
export type TimerEndAlert = (typeof timerEndAlerts)[number];
export type VibrationIntensity = (typeof vibrationIntensities)[number];
export type VibrationLocation = (typeof vibrationLocations)[number];
export type ModeSetting = (typeof modeSettings)[number];

/** The display mode in force. */
export type ThemeMode = "light" | "dark";

/** Which optional fields the game forms show. */
export type FieldsVisible = Record<FieldName, boolean>;

export type FieldName =
  | "incrementsUpField"
  | "incrementsDownField"
  | "clockField"
  | "dateField"
  | "durationField"
  | "delayBeforeAddingPointsField"
  | "dicesField"
  | "directionField"
  | "displayOrderField"
  | "durationCalculationField"
  | "gameNameField"
  | "lastActivePlayerIndicatorField"
  | "multiplierFactorLongPressField"
  | "numberOfPlayersField"
  | "randomFirstPlayerField"
  | "rankingCriterionField"
  | "scoreInitialField"
  | "showRankingField";

/** One default player; without a name of its own the forms number the player. */
export type DefaultPlayerEntry = { name: string; color: PlayerColor };

/** A number of stored games at which the user is asked for a review, once. */
export type StoreReviewMark = { number: number; wasShown: boolean };

/* The game forms, from which games are built */

/** Settings typed as text: "" keeps the default that the field shows. */
export type TypedSetting =
  | "continuousTimerValue"
  | "delayBeforeAddingPointsValue"
  | "dice1Value"
  | "dice2Value"
  | "dice3Value"
  | "dice4Value"
  | "gameNameValue"
  | "incrementUp0Value"
  | "incrementUp1Value"
  | "incrementUp2Value"
  | "incrementDown0Value"
  | "incrementDown1Value"
  | "incrementDown2Value"
  | "instantTimerValue"
  | "multiplierFactorLongPressValue"
  | "numberOfPlayersValue"
  | "scoreInitialValue";

export type GameFormValues = Record<TypedSetting, string> &
  Omit<CounterSettings, TypedSetting> & {
    /** "" or an ISO 8601 text. */
    dateValue: string;
    /** "" or milliseconds in digits. */
    durationValue: string;
    /** Always twelve rows; those beyond the number of players keep their values. */
    players: FormPlayerRow[];
  };

/** The form's values once checked and converted. */
export type ValidGameFormValues = CounterSettings & {
  dateValue?: string;
  durationValue?: string;
  players: ValidFormPlayerRow[];
};

export type FormPlayerRow = ValidFormPlayerRow & {
  /** Whether the row's colour strip is open. */
  colorSelector: boolean;
};

export type ValidFormPlayerRow = {
  name: string;
  placeholder: string;
  color: PlayerColor;
} & Partial<StoredPlayerOfRow>;

/** What a row of a stored game's form carries besides. */
export type StoredPlayerOfRow = Pick<
  PlayerRecord,
  "uuid" | "scores" | "isLastActivePlayer" | "cardOrientation" | "time"
> & { isNewPlayer: boolean };

/* Reading what is stored */

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const isPlayerRecord = (value: unknown) =>
  isObject(value) &&
  typeof value.name === "string" &&
  typeof value.uuid === "string" &&
  Array.isArray(value.scores);

/** Whether a decoded text can be used as a game; ranges are the import's concern. */
export const isGameRecord = (value: unknown): value is GameRecord =>
  isObject(value) &&
  typeof value.counter === "string" &&
  isObject(value.settings) &&
  Array.isArray(value.players) &&
  value.players.every(isPlayerRecord) &&
  isDate(value.updatedAt);

export const isDate = (value: unknown) => typeof value === "string" && !Number.isNaN(Date.parse(value));

/** The same players with nothing pending: what may be stored. */
export const withoutPendingPoints = (players: PlayerRecord[]): PlayerRecord[] =>
  players.some((player) => player.points)
    ? players.map((player) => (player.points ? { ...player, points: 0 } : player))
    : players;

/** Whether two records hold the same values, whatever the order of their keys. */
export const areFlatObjectsEqual = (a: object, b: object): boolean => sortedText(a) === sortedText(b);

const sortedText = (record: object) =>
  JSON.stringify(Object.entries(record).sort(([a], [b]) => a.localeCompare(b)));
