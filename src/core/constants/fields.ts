/*
 * Describes the optional fields of the game forms as data, together with the series of the charts
 * screen. An entry ties a text key to the setting that the field edits, to the visibility flag
 * that shows or hides it, and to the sizes of game that have it. Flags in nameField have their
 * defaults in fieldsVisible of the global settings. Fields such as incrementsUp, which covers
 * three settings, carry "notApplicable" and can't be read or written through nameValue alone.
 * Lengths are derived from the limits, so they follow when a limit changes.
 */
import type { CounterSettings, DataToDisplay, FieldName } from "@/core/records";
import type { TextIn } from "@/translations";
import { limits } from "./settings";

/** One optional field of the game forms. */
export type FieldInfo = {
  /**
   * A key of the translations, not a setting's name: "multiplierLongPress" edits
   * multiplierFactorLongPressValue, so neither can be derived from the other.
   */
  slug: TextIn<"defaultSettings"> | TextIn<"InputText">;
  /** The setting that the field edits, if it is exactly one. */
  nameValue: keyof CounterSettings | "notApplicable";
  /** What shows or hides the field. */
  nameField: FieldName;
  /** Missing for fields drawn by a control of their own. */
  category?: "text" | "boolean";
  /**
   * The text for a setting that is true, as "clockwise" is for directionValue. The entries of the
   * category "boolean" have both texts; swapping them would turn the meaning of stored settings
   * around.
   */
  placeholderTrueSlug?: TextIn<"ControllerBoolean">;
  placeholderFalseSlug?: TextIn<"ControllerBoolean">;
  /** Whether games of one and of two players have the field; larger games have every one. */
  onePlayer: boolean;
  /**
   * In the list, a field that one player has is there for two as well. Ranking, first player and
   * last active player start at two; the number of players, the display order and the direction
   * need a larger game.
   */
  twoPlayers: boolean;
  /** Decides the keyboard of a text field. */
  type: "int" | "float" | "string" | "boolean";
  /**
   * Counted in characters, with room for more than the bare digits where needed. The initial score
   * gets 6, five digits and a minus as in -99999; the delay gets 3, enough for "1.5" as well as
   * "10". The game name gets 51, one past its limit of 50, so a name that is too long can still be
   * entered and told apart from one that just fits.
   */
  maxLength?: number;
  /**
   * True in the list for the boolean fields and for the clock and the dice.
   */
  hasIcon: boolean;
};

/**
 * The length of a bound as written: 12 gives 2 and 1000 gives 4. A minus would count as a
 * character, so the callers pass upper bounds and add 1 for a sign or a decimal point. It has to
 * stand above fieldsInfos, which calls it while the module loads.
 */
const digits = (bound: number) => String(bound).length;

/** In the order in which the forms show them. */
export const fieldsInfos: FieldInfo[] = [
  {
    slug: "numberOfPlayers",
    nameValue: "numberOfPlayersValue",
    nameField: "numberOfPlayersField",
    category: "text",
    onePlayer: false,
    twoPlayers: false,
    type: "int",
    maxLength: digits(limits.numberOfPlayersMax),
    hasIcon: false,
  },
  {
    slug: "gameName",
    nameValue: "gameNameValue",
    nameField: "gameNameField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "string",
    maxLength: limits.charactersMax + 1,
    hasIcon: false,
  },
  {
    slug: "date",
    nameValue: "notApplicable",
    nameField: "dateField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "string",
    hasIcon: false,
  },
  {
    slug: "duration",
    nameValue: "notApplicable",
    nameField: "durationField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "string",
    hasIcon: false,
  },
  {
    slug: "scoreInitial",
    nameValue: "scoreInitialValue",
    nameField: "scoreInitialField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "string",
    maxLength: digits(limits.scoreMax) + 1,
    hasIcon: false,
  },
  {
    slug: "rankingCriterion",
    nameValue: "rankingCriterionValue",
    nameField: "rankingCriterionField",
    category: "boolean",
    placeholderTrueSlug: "highestScoreWins",
    placeholderFalseSlug: "lowestScoreWins",
    onePlayer: false,
    twoPlayers: true,
    type: "boolean",
    hasIcon: true,
  },
  {
    slug: "randomFirstPlayer",
    nameValue: "randomFirstPlayerValue",
    nameField: "randomFirstPlayerField",
    category: "boolean",
    placeholderTrueSlug: "firstRandomPlayer",
    placeholderFalseSlug: "firstNonRandomPlayer",
    onePlayer: false,
    twoPlayers: true,
    type: "boolean",
    hasIcon: true,
  },
  {
    slug: "displayOrder",
    nameValue: "displayOrderValue",
    nameField: "displayOrderField",
    onePlayer: false,
    twoPlayers: false,
    type: "string",
    hasIcon: false,
  },
  {
    slug: "durationCalculation",
    nameValue: "durationCalculationValue",
    nameField: "durationCalculationField",
    category: "boolean",
    placeholderTrueSlug: "automaticDuration",
    placeholderFalseSlug: "manualDuration",
    onePlayer: true,
    twoPlayers: true,
    type: "boolean",
    hasIcon: true,
  },
  {
    slug: "clock",
    nameValue: "notApplicable",
    nameField: "clockField",
    onePlayer: true,
    twoPlayers: true,
    type: "int",
    hasIcon: true,
  },
  {
    slug: "dices",
    nameValue: "notApplicable",
    nameField: "dicesField",
    onePlayer: true,
    twoPlayers: true,
    type: "string",
    hasIcon: true,
  },
  {
    slug: "incrementsUp",
    nameValue: "notApplicable",
    nameField: "incrementsUpField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "string",
    hasIcon: false,
  },
  {
    slug: "incrementsDown",
    nameValue: "notApplicable",
    nameField: "incrementsDownField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "string",
    hasIcon: false,
  },
  {
    slug: "direction",
    nameValue: "directionValue",
    nameField: "directionField",
    category: "boolean",
    placeholderTrueSlug: "clockwise",
    placeholderFalseSlug: "counterclockwise",
    onePlayer: false,
    twoPlayers: false,
    type: "boolean",
    hasIcon: true,
  },
  {
    slug: "delayBeforeAddingPoints",
    nameValue: "delayBeforeAddingPointsValue",
    nameField: "delayBeforeAddingPointsField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "float",
    maxLength: digits(limits.delayBeforeAddingPointsMax) + 1,
    hasIcon: false,
  },
  {
    slug: "multiplierLongPress",
    nameValue: "multiplierFactorLongPressValue",
    nameField: "multiplierFactorLongPressField",
    category: "text",
    onePlayer: true,
    twoPlayers: true,
    type: "int",
    maxLength: digits(limits.multiplierFactorMax),
    hasIcon: false,
  },
  {
    slug: "showRanking",
    nameValue: "showRankingValue",
    nameField: "showRankingField",
    category: "boolean",
    placeholderTrueSlug: "rankingIsDisplayed",
    placeholderFalseSlug: "rankingIsNotDisplayed",
    onePlayer: false,
    twoPlayers: true,
    type: "boolean",
    hasIcon: true,
  },
  {
    slug: "lastActivePlayer",
    nameValue: "lastActivePlayerIndicatorValue",
    nameField: "lastActivePlayerIndicatorField",
    category: "boolean",
    placeholderTrueSlug: "visualIsDisplayed",
    placeholderFalseSlug: "visualIsNotDisplayed",
    onePlayer: false,
    twoPlayers: true,
    type: "boolean",
    hasIcon: true,
  },
];

/** One series of the charts screen. */
export type PlayerDataEntry = { label: TextIn<"strokedText">; slug: DataToDisplay };

/**
 * The slugs are the values that charts.dataToDisplay can hold in the global settings, where
 * "scores" is the default; the labels are keys of the translations.
 */
export const playerData: PlayerDataEntry[] = [
  { label: "Scores", slug: "scores" },
  { label: "Points", slug: "points" },
  { label: "AveragesScores", slug: "averagesScores" },
  { label: "AveragesPoints", slug: "averagesPoints" },
];
