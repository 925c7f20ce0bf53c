/*
 * Turns stored settings, players and games into the starting values of the setup forms. All of
 * them blank the typed settings through `settingsToEdit`, except the default players' form, which
 * has only rows. A name goes into a row's placeholder and its typed name stays empty, so a submit
 * can tell what was typed from what is merely kept.
 */
import { clockStart } from "@/core/clock";
import { limits, playersColors } from "@/core/constants";
import type {
  CounterSettings,
  DefaultPlayerEntry,
  FieldsVisible,
  FormPlayerRow,
  GameFormValues,
  GameRecord,
  TypedSetting,
} from "@/core/records";

/**
 * The eyes' booleans lie flat beside the settings, so one form holds both. What is left out
 * belongs to a single game or to the players' own form.
 */
export type DefaultSettingsFormValues = Omit<GameFormValues, "dateValue" | "durationValue" | "players"> &
  FieldsVisible;

export type DefaultPlayersFormValues = { players: FormPlayerRow[] };

/** What a new game starts from. */
export const generateDefaultValuesNG = (
  counterSettings: CounterSettings,
  customizedPlayers: DefaultPlayerEntry[],
): GameFormValues => ({
  ...settingsToEdit(counterSettings),
  dateValue: "",
  durationValue: "",
  players: customizedPlayers.map(offeredPlayer),
});

/** What modifying or recreating a stored game starts from. */
export const generateDefaultValuesMRG = (game: GameRecord): GameFormValues => ({
  ...settingsToEdit(game.settings),
  dateValue: "",
  durationValue: "",
  players: playersColors.slice(0, limits.numberOfPlayersMax).map((color, index) => {
    // Undefined beyond the game's own players. With two stored players, rows 3 and up are marked
    // new and take their colour from the palette, their cells from the initial score and their
    // time from the clock. Rows are made up to the limit so that a higher count finds them ready.
    // `scores` is the stored array itself, so it must not be changed in place.
    const player = game.players[index];
    return {
      name: "",
      placeholder: player?.name ?? "",
      color: player?.color ?? color,
      colorSelector: false,
      uuid: player?.uuid ?? "",
      scores: player?.scores ?? [game.settings.scoreInitialValue],
      isLastActivePlayer: player?.isLastActivePlayer ?? false,
      isNewPlayer: !player,
      cardOrientation: player?.cardOrientation ?? "0deg",
      time: player?.time ?? clockStart(game.settings),
    };
  }),
});

export const generateDefaultValuesDS = (
  counterSettings: CounterSettings,
  fieldsVisible: FieldsVisible,
): DefaultSettingsFormValues => ({ ...settingsToEdit(counterSettings), ...fieldsVisible });

export const generateDefaultValuesDP = (
  customizedPlayers: DefaultPlayerEntry[],
): DefaultPlayersFormValues => ({ players: customizedPlayers.map(offeredPlayer) });

/**
 * Without typing, "Ada" stays in the placeholder, which is used when the name is empty.
 */
const offeredPlayer = ({ name, color }: DefaultPlayerEntry): FormPlayerRow => ({
  name: "",
  placeholder: name,
  color,
  colorSelector: false,
});

/** Typed fields start empty and show the setting as their placeholder; choices start at the setting. */
const settingsToEdit = (settings: CounterSettings) => ({ ...settings, ...nothingTyped });

/**
 * The `Record` type makes a missing typed setting a compile error. These blanks are spread last,
 * so they win: a stored count of 4 becomes "", while a choice such as the clock keeps its value.
 */
const nothingTyped: Record<TypedSetting, ""> = {
  continuousTimerValue: "",
  delayBeforeAddingPointsValue: "",
  dice1Value: "",
  dice2Value: "",
  dice3Value: "",
  dice4Value: "",
  gameNameValue: "",
  incrementDown0Value: "",
  incrementDown1Value: "",
  incrementDown2Value: "",
  incrementUp0Value: "",
  incrementUp1Value: "",
  incrementUp2Value: "",
  instantTimerValue: "",
  multiplierFactorLongPressValue: "",
  numberOfPlayersValue: "",
  scoreInitialValue: "",
};
