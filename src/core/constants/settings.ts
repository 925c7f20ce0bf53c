/*
 * Holds the bounds for what users can enter and the values that a fresh installation starts from.
 * The form fields derive their input lengths from the limits, and the text checks take their
 * maximum from them. A changed default has to stay within its limit, as 4 players do between 1 and
 * 12.
 */
import type { CounterSettings, DefaultPlayerEntry, GlobalSettings, StoreReviewMark } from "@/core/records";
import { playersColors } from "./values";

/**
 * Both ends are valid values. The longest timer, 359999 seconds, is 99 hours, 59 minutes and 59
 * seconds.
 */
export const limits = {
  /** Seconds. */
  delayBeforeAddingPointsMin: 1,
  delayBeforeAddingPointsMax: 10,
  multiplierFactorMin: 2,
  multiplierFactorMax: 1000,
  charactersMax: 50,
  /** Seconds. */
  timerMin: 0,
  timerMax: 359999,
  numberOfPlayersMin: 1,
  numberOfPlayersMax: 12,
  numberOfDicesMin: 1,
  numberOfDicesMax: 4,
  scoreMin: -99999,
  scoreMax: 99999,
  turnsMax: 200,
  /** Milliseconds. */
  durationMax: 999999999,
  /** Millions of characters. */
  importedFileMaxSize: 2,
};

/**
 * For the booleans, true means the first of the field's two texts: the highest score wins,
 * clockwise, automatic duration. The two timer values wait unused while the clock is a stopwatch,
 * which starts at 0.
 */
export const defaultCounterSettings: CounterSettings = {
  clockValue: "instantStopwatch",
  continuousTimerValue: 600,
  delayBeforeAddingPointsValue: 3,
  dice1Value: "",
  dice2Value: "",
  dice3Value: "",
  dice4Value: "",
  directionValue: true,
  displayOrderValue: "standard",
  durationCalculationValue: true,
  gameNameValue: "",
  incrementUp0Value: 1,
  incrementUp1Value: 5,
  incrementUp2Value: 10,
  incrementDown0Value: -1,
  incrementDown1Value: -5,
  incrementDown2Value: -10,
  instantTimerValue: 60,
  lastActivePlayerIndicatorValue: true,
  multiplierFactorLongPressValue: 100,
  numberOfDicesValue: 1,
  numberOfPlayersValue: 4,
  randomFirstPlayerValue: true,
  rankingCriterionValue: true,
  scoreInitialValue: 0,
  showRankingValue: true,
};

/**
 * Lacks the mode, which the two variants below add. A field added to the forms needs its flag in
 * fieldsVisible.
 */
export const defaultGlobalSettings: GlobalSettings = {
  backgroundIntensity: "moderate",
  backgroundSlug: "random",
  charts: { dataToDisplay: "scores", curveShape: "linear" },
  delayLongPressMenuButtons: 150,
  fieldsVisible: {
    incrementsUpField: false,
    incrementsDownField: false,
    clockField: true,
    dateField: false,
    durationField: false,
    delayBeforeAddingPointsField: false,
    dicesField: true,
    directionField: false,
    displayOrderField: true,
    durationCalculationField: true,
    gameNameField: true,
    lastActivePlayerIndicatorField: false,
    multiplierFactorLongPressField: false,
    numberOfPlayersField: true,
    randomFirstPlayerField: true,
    rankingCriterionField: true,
    scoreInitialField: true,
    showRankingField: false,
  },
  handedness: "rightHanded",
  timerEndAlert: "SoundAndVibration",
  tooltips: { charts: true, history: true },
  tutorial: true,
  vibration: { intensity: "Light", location: "CountingButtons" },
};

/** For systems with a dark mode of their own. */
export const defaultGlobalSettingsForModernOS = { ...defaultGlobalSettings, mode: "system" } as const;
/**
 * The spread is shallow: both variants share the nested objects, such as fieldsVisible, so a
 * change made in place would show in both.
 */
export const defaultGlobalSettingsForLegacyOS = { ...defaultGlobalSettings, mode: "light" } as const;

/**
 * As many entries as there are colours, in the same order.
 */
export const defaultPlayers: DefaultPlayerEntry[] = playersColors.map((color) => ({ name: "", color }));

export const STORE_REVIEW: StoreReviewMark[] = [5, 15, 30, 60, 100].map((number) => ({
  number,
  wasShown: false,
}));
