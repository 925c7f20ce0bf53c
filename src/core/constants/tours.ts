/** The steps of the tutorial and the tours, in order: every key is its own value. */

export const SLUGS_TOOLTIP_TUTORIAL = {
  welcomeMessage: "welcomeMessage",
  counterResetInfo: "counterResetInfo",
  changeCardOrientation: "changeCardOrientation",
  enterPointsDelay: "enterPointsDelay",
  addPointsImmediately: "addPointsImmediately",
  addZeroPoints: "addZeroPoints",
  deleteLastEntry: "deleteLastEntry",
  holdToMultiplyPoints: "holdToMultiplyPoints",
  lastUpdatedCounterHighlight: "lastUpdatedCounterHighlight",
  toggleClockAndScore: "toggleClockAndScore",
  clockDefinition: "clockDefinition",
  holdToResetClock: "holdToResetClock",
  actionsBasedOnVisibility: "actionsBasedOnVisibility",
  customizeClockAndDice: "customizeClockAndDice",
  viewScoreHistory: "viewScoreHistory",
  automaticDuration: "automaticDuration",
  manualDuration: "manualDuration",
  tutorialEndMessage: "tutorialEndMessage",
} as const;

/**
 * No key looks like an integer, so Object.keys and Object.values give the steps as written,
 * "checkButton" first and "qrCodeButton" last. A key such as "1" would jump to the front.
 */
export const SLUGS_TOOLTIP_HISTORY = {
  checkButton: "checkButton",
  openGame: "openGame",
  flipCard: "flipCard",
  qrCodeButton: "qrCodeButton",
} as const;

/**
 * "as const" keeps each value a literal type. Without it they would widen to string, and a
 * misspelt step would pass wherever the type is derived from here.
 */
export const SLUGS_TOOLTIP_CHARTS = {
  curveShape: "curveShape",
  dataToDisplay: "dataToDisplay",
  displayInstantValue: "displayInstantValue",
} as const;
