/*
 * Builds the one table from which the interface takes its colours, first by mode, then by role.
 * Fixed roles are written as pairs of light and dark, which pick splits; the players' roles come
 * from palette steps, which shades looks up and playerRoles names. Both lie flat side by side in
 * colors, while the background pattern keeps a nested table by intensity. All of it is worked out
 * once, when the module loads, so that a later lookup only reads a property.
 */
import type { BackgroundIntensity, PlayerColor, ThemeMode } from "@/core/records";
import { twColors } from "./palettes";

/**
 * The two custom palettes serve interface roles only; the players' tables below draw on the plain
 * blue and yellow.
 */
const { blue, blueCustom, brown, gray, green, neutral, orange } = twColors;
const { pink, purple, red, teal, yellow, yellowCustom } = twColors;

/** One colour for each mode; a side may be left out. */
export type ThemedColor = { light?: string; dark?: string };

/** Every interface role with its colour in light and in dark mode. */
const roles = {
  // Screen, surfaces and layers
  background: [neutral[50], neutral[800]],
  shadow: [neutral[900], neutral[950]],
  shadowFieldContainer: [neutral[750], neutral[950]],
  separatorBorder: [neutral[600], neutral[950]],
  separatorBackground: [neutral[50], neutral[775]],
  counterStatusBar: [`${neutral[50]}cc`, `${neutral[950]}77`],
  modalFilter: [`${neutral[950]}cc`, `${neutral[950]}99`],
  activityIndicator: [yellowCustom[300], yellowCustom[600]],
  loader: [yellowCustom[300], yellowCustom[600]],

  // Text
  text: [neutral[950], neutral[200]],
  textInverted: [neutral[50], neutral[950]],
  textWhite: [neutral[50], neutral[200]],
  textBlack: [neutral[950], neutral[950]],
  textRed: [red[500], red[700]],
  textDisabled: [neutral[500], neutral[950]],
  textBlue: [blueCustom[600], blueCustom[700]],
  textBlueLink: [blueCustom[800], blueCustom[900]],
  textInputPoints: [neutral[700], neutral[400]],
  textHistoryGameName: [blueCustom[950], blueCustom[950]],
  textHistoryBackgroundSearch: [blueCustom[700], blueCustom[800]],
  gameStatusMessage: [red[500], red[500]],

  // Borders
  borderBlack: [neutral[900], neutral[950]],
  borderWhite: [neutral[50], neutral[300]],
  borderScoreSheet: [neutral[800], neutral[300]],

  // Wide buttons and points buttons
  buttonDisabled: [neutral[200], neutral[900]],
  buttonWide: [yellowCustom[300], yellowCustom[600]],
  buttonWideSelected: [yellowCustom[200], yellowCustom[700]],
  buttonWideShadow: [yellowCustom[950], neutral[950]],
  buttonWideFlipped: [yellowCustom[200], neutral[900]],
  buttonIconFlipped: [neutral[900], yellowCustom[600]],
  buttonBorderFlipped: [neutral[900], yellowCustom[600]],
  buttonScorePlus: [yellowCustom[300], yellowCustom[400]],
  buttonScorePlusDisabled: [yellowCustom[200], yellowCustom[700]],
  buttonScorePlusDisabledText: [yellowCustom[600], yellowCustom[950]],
  buttonScoreMinus: [blueCustom[600], blueCustom[700]],
  buttonScoreMinusDisabled: [blueCustom[300], blueCustom[900]],
  buttonScoreMinusDisabledText: [blueCustom[600], blueCustom[950]],
  iconButtonsUp: [yellowCustom[500], yellowCustom[700]],
  iconButtonsDown: [blueCustom[700], blueCustom[900]],

  // Header, tab bar and system status
  headerBackground: [yellowCustom[400], `${neutral[950]}99`],
  headerShadow: [yellowCustom[500], neutral[950]],
  headerTitleOutline: [yellowCustom[950], neutral[950]],
  headerTitleShadow: [yellowCustom[950], neutral[700]],
  headerIconActive: [yellowCustom[700], neutral[500]],
  headerIconInactive: [yellowCustom[600], neutral[800]],
  tabBarBackground: [neutral[50], `${neutral[950]}99`],
  tabBarBorder: [neutral[200], neutral[950]],
  tabBarActive: [yellowCustom[500], yellowCustom[600]],
  tabBarInactive: [neutral[800], neutral[500]],
  tabBarDisabled: [neutral[400], neutral[750]],
  batteryIconLowPower: [brown[300], brown[600]],

  // Form fields and keyboard toolbar
  inputBackground: [neutral[50], neutral[860]],
  inputBackgroundFocused: [neutral[10], neutral[820]],
  inputPlaceholder: [neutral[400], neutral[500]],
  inputButtonActive: [neutral[500], neutral[600]],
  inputButtonInactive: [neutral[400], neutral[500]],
  inputHelpIcon: [neutral[700], neutral[500]],
  eyeOnIcon: [neutral[600], neutral[500]],
  eyeOffIcon: [neutral[400], neutral[700]],
  eyeBackground: [neutral[50], neutral[900]],
  labelText: [neutral[50], neutral[300]],
  labelShadow: [neutral[700], neutral[600]],
  labelOutline: [neutral[800], neutral[950]],
  keyboardToolbarBackground: [yellowCustom[400], neutral[900]],
  keyboardToolbarDisabled: [yellowCustom[500], neutral[700]],
  keyboardToolbarPrimary: [yellowCustom[950], neutral[200]],

  // Setting icons
  iconClockwiseTrue: [gray[400], gray[600]],
  iconClockwiseFalse: [gray[500], gray[700]],
  iconCriterionTrue: [blue[400], blue[700]],
  iconCriterionFalse: [blue[600], blue[900]],
  iconDurationTrue: [green[400], green[700]],
  iconDurationFalse: [green[600], green[900]],
  iconLastTrue: [pink[400], pink[700]],
  iconLastFalse: [pink[600], pink[900]],
  iconRandomTrue: [purple[400], purple[700]],
  iconRandomFalse: [purple[600], purple[900]],
  iconRankingTrue: [yellow[400], yellow[700]],
  iconRankingFalse: [yellow[600], yellow[900]],
  iconDisplayOrderStandard: [red[400], red[700]],
  iconDisplayOrderRanking: [red[500], red[800]],
  iconDisplayOrderReverseRanking: [red[300], red[600]],
  iconInstantStopwatch: [orange[300], orange[600]],
  iconContinuousStopwatch: [orange[500], orange[800]],
  iconInstantTimer: [red[400], red[700]],
  iconContinuousTimer: [red[600], red[900]],
  iconDice: [teal[400], teal[700]],
  iconDiceAdd: [green[400], green[700]],
  iconDiceRemove: [red[400], red[700]],

  // Dialogs, tooltips, logo and favourites
  modalAlertBackground: [yellowCustom[300], yellowCustom[500]],
  modalAlertOutline: [yellowCustom[950], yellowCustom[950]],
  modalHelpBackground: [blueCustom[600], blueCustom[700]],
  modalHelpOutline: [blueCustom[950], blueCustom[950]],
  tooltipBackground: [blueCustom[600], neutral[900]],
  tooltipBorder: [blueCustom[800], yellowCustom[600]],
  tooltipText: [neutral[50], yellowCustom[600]],
  logoBody: [yellowCustom[300], yellowCustom[500]],
  logoDark: [neutral[950], neutral[950]],
  logoEyes: [neutral[50], neutral[200]],
  logoOutline: [neutral[50], neutral[700]],
  favouriteText: [yellowCustom[300], yellowCustom[400]],
  favouriteStarBackground: [yellow[300], yellow[400]],
  favouriteStarOutlineEnabled: [blueCustom[900], blueCustom[900]],
  favouriteStarOutlineDisabled: [blueCustom[900], blueCustom[900]],

  // Counter cards and statistics
  scoreBackground: [neutral[50], neutral[880]],
  scoreBackgroundLastPlayer: [neutral[50], neutral[934]],
  statButtonStar: [yellow[300], yellow[400]],
  statButtonStarDisabled: [yellow[100], yellow[500]],

  // Charts
  chartBackground: [neutral[50], `${neutral[950]}55`],
  chartAxis: [neutral[800], neutral[500]],
  chartLabel: [neutral[800], neutral[500]],
  chartLine: [neutral[300], neutral[700]],
  chartInnerCircle: [neutral[50], neutral[917]],
  chartCardShadowInactive: [neutral[600], neutral[900]],
} satisfies Record<string, [light: string, dark: string]>;

/** The background pattern, from no pattern at all to the strongest. */
const backgroundDrawing: Record<BackgroundIntensity, [light: string, dark: string]> = {
  invisible: ["#00000000", "#00000000"],
  veryLight: [neutral[100], neutral[840]],
  light: [neutral[200], neutral[860]],
  moderate: [neutral[300], neutral[880]],
  intense: [neutral[400], neutral[917]],
  veryIntense: [neutral[500], neutral[950]],
};

// What a player's colour is used for, in the order of the steps in the two tables below.
const suffixes = [
  "", // card and chart line
  "Disabled", // card of a paused game
  "StatButton",
  "StarOutline",
  "Score", // this and the next two mark the last active player
  "BorderCardLastPlayer",
  "ShadowCardLastPlayer",
  "Outline",
  "Shadow",
] as const;

/**
 * Read off the list, so a suffix added there is part of the type at once.
 */
type PlayerSuffix = (typeof suffixes)[number];
/**
 * Joins each player colour with each suffix, as in "redOutline", so a misspelt role is a type
 * error.
 */
type PlayerRole = `${PlayerColor}${PlayerSuffix}`;
/**
 * Holds the finished colours, no longer the palette steps.
 */
type Shades = Record<PlayerSuffix, string>;
/**
 * Has one place for each of the nine suffixes and must grow by hand together with that list. It
 * makes a forgotten step in a player's row a type error.
 */
type OnePerSuffix<T> = [T, T, T, T, T, T, T, T, T];

/**
 * Turns a row of palette steps into colours by suffix. A step that the given palette lacks is a
 * type error, so neutral may be asked for 840 only because it has that step.
 */
function shades<Step extends number>(palette: Readonly<Record<Step, string>>, ...steps: OnePerSuffix<Step>) {
  // Only the position ties a step to its suffix: in the light red row the fourth step, 800, meets
  // suffixes[3] and gives "StarOutline" the colour red[800]. Moving a suffix without moving the
  // steps in both tables would swap colours without an error.
  const entries = steps.map((step, position) => [suffixes[position], palette[step]]);
  // Object.fromEntries forgets the names of the keys, and the cast brings them back. It would also
  // hide a suffix that got no step, which is why the length of OnePerSuffix matters.
  return Object.fromEntries(entries) as Shades;
}

/**
 * A paused game's card takes a lower step than the card in play, as 400 against 500 for red, and
 * so looks paler. Outline and shadow are 950 and 900 in every row. Black and white share the
 * neutral palette, at 600 and 100 for the card.
 */
const lightPlayers: Record<PlayerColor, Shades> = {
  red: shades(red, 500, 400, 600, 800, 700, 600, 700, 950, 900),
  orange: shades(orange, 400, 300, 500, 800, 700, 500, 600, 950, 900),
  yellow: shades(yellow, 300, 200, 400, 700, 600, 400, 500, 950, 900),
  green: shades(green, 500, 400, 600, 800, 700, 600, 700, 950, 900),
  teal: shades(teal, 500, 400, 600, 800, 700, 600, 700, 950, 900),
  blue: shades(blue, 500, 400, 600, 800, 700, 600, 700, 950, 900),
  purple: shades(purple, 500, 400, 600, 800, 700, 600, 700, 950, 900),
  pink: shades(pink, 400, 300, 500, 700, 700, 500, 600, 950, 900),
  brown: shades(brown, 600, 500, 700, 900, 800, 800, 900, 950, 900),
  black: shades(neutral, 600, 500, 700, 950, 400, 200, 700, 950, 900),
  gray: shades(gray, 400, 300, 500, 700, 400, 500, 600, 950, 900),
  white: shades(neutral, 100, 50, 200, 600, 400, 400, 400, 950, 900),
};

/**
 * Here a paused card takes a higher step and sinks into the dark, as 900 against 700 for red,
 * while the score of the last active player takes a lower one to stand out. Brown's shadow comes
 * from the neutral palette: written after the spread, it replaces the brown[950] that shades put
 * there.
 */
const darkPlayers: Record<PlayerColor, Shades> = {
  red: shades(red, 700, 900, 600, 800, 500, 600, 500, 950, 950),
  orange: shades(orange, 600, 700, 500, 700, 400, 500, 400, 950, 950),
  yellow: shades(yellow, 400, 500, 400, 700, 300, 300, 500, 950, 950),
  green: shades(green, 700, 900, 600, 800, 500, 600, 500, 950, 950),
  teal: shades(teal, 700, 900, 600, 800, 500, 600, 500, 950, 950),
  blue: shades(blue, 700, 900, 600, 800, 500, 600, 500, 950, 950),
  purple: shades(purple, 700, 900, 600, 800, 400, 600, 500, 950, 950),
  pink: shades(pink, 700, 900, 600, 800, 400, 600, 500, 950, 950),
  brown: { ...shades(brown, 800, 950, 700, 900, 500, 700, 600, 950, 950), Shadow: neutral[917] },
  black: shades(neutral, 840, 900, 775, 900, 50, 700, 600, 950, 950),
  gray: shades(gray, 500, 700, 400, 600, 50, 400, 300, 950, 900),
  white: shades(neutral, 300, 400, 200, 600, 50, 200, 300, 950, 700),
};

/** A role that is a single colour, named in full or built from a player's colour and a suffix. */
export type ColorRole = keyof typeof roles | PlayerRole;

/**
 * The pattern's table is added apart because its entry is an object, not a colour. It is therefore
 * no ColorRole, and a function that takes a role can't be handed "backgroundDrawing".
 */
type ThemeColors = Readonly<Record<ColorRole, string>> & {
  readonly backgroundDrawing: Readonly<Record<BackgroundIntensity, string>>;
};

/**
 * Keeps one side of every pair under the same name: "tooltipText" becomes neutral[50] for side 0
 * and yellowCustom[600] for side 1. It serves the fixed roles and the background pattern alike.
 */
function pick<Name extends string>(pairs: Record<Name, [string, string]>, side: 0 | 1) {
  // Object.keys promises no more than strings; the cast holds because the tables passed in have
  // just the names of their type.
  const names = Object.keys(pairs) as Name[];
  return Object.fromEntries(names.map((name) => [name, pairs[name][side]])) as Record<Name, string>;
}

/**
 * Flattens a table of colours and suffixes into single roles, so that a player's colour is looked
 * up like any other role.
 */
function playerRoles(players: Record<PlayerColor, Shades>) {
  // Every colour yields a list of nine pairs, and flatMap joins these lists into one, 108 pairs
  // for twelve colours. In the light table "teal" and "Score" become "tealScore" with teal[700].
  const entries = Object.entries(players).flatMap(([color, colorShades]) =>
    Object.entries(colorShades).map(([suffix, shade]) => [color + suffix, shade]),
  );
  // The names are put together at run time, where the compiler can't follow; the cast relies on
  // each row having all of its suffixes.
  return Object.fromEntries(entries) as Record<PlayerRole, string>;
}

/** Every colour of the interface, by mode and role. */
export const colors: Readonly<Record<ThemeMode, ThemeColors>> = {
  light: {
    ...pick(roles, 0),
    ...playerRoles(lightPlayers),
    backgroundDrawing: pick(backgroundDrawing, 0),
  },
  dark: {
    ...pick(roles, 1),
    ...playerRoles(darkPlayers),
    backgroundDrawing: pick(backgroundDrawing, 1),
  },
};

/** The colour that a player's colour gives one part of the interface, such as "Outline". */
export function playerColor(mode: ThemeMode, color: PlayerColor, suffix: PlayerSuffix = "") {
  // The key is built just as playerRoles builds it, and the two must stay alike. For dark, "brown"
  // and "Shadow" it reads "brownShadow" and gives neutral[917].
  return colors[mode][`${color}${suffix}`];
}
