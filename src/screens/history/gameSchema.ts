/*
 * Checks games that come from files and codes, first field by field, then by rules that need
 * several fields at once. Both schemas share the field rules and crossChecks; the one for codes is
 * looser about duration, playing time and the order of the dates, since a game on the device may
 * have such values. inRange is the bridge between them: it brings a game into the narrower ranges,
 * so it has to run before a game is written to a file.
 */
import { z } from "zod";
import { findGameByName } from "@/core/catalogue";
import { atLeast, atMost, mustBe } from "@/core/checkMessages";
import { limits, playersColors } from "@/core/constants";
import { clockValues, displayOrders } from "@/core/constants/values";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { cellsAtStart } from "@/core/turns";

/** What a game from outside must be before it is stored. Later fields are optional: players keep files without them. */

const uuid = () => z.guid("UUID invalide");

/**
 * Takes whatever Date.parse understands, so both "Mon, 30 Dec 2024 10:00:00 GMT" and
 * "2024-12-31T09:00:00.000Z" pass.
 */
const date = () => z.string().refine((text) => !Number.isNaN(Date.parse(text)), "Date invalide");

/**
 * Both bounds are included. Whole numbers are tested by a refinement so that a fraction gets its
 * own message.
 */
const integer = (min: number, max: number) =>
  z
    .number(mustBe("ANumber"))
    .min(min, atLeast(min))
    .max(max, atMost(max))
    .refine(Number.isInteger, mustBe("AnInteger"));

/**
 * The length counts UTF-16 units, so "🎲" takes two of the characters allowed.
 */
const text = () =>
  z.string(mustBe("AString")).max(limits.charactersMax, atMost(limits.charactersMax, "Characters"));

const points = () => integer(limits.scoreMin, limits.scoreMax);
const seconds = () => integer(limits.timerMin, limits.timerMax);

/** Takes further fields too, but none nested so deeply that writing them would fail. */
const openObject = <Shape extends z.ZodRawShape>(shape: Shape) => z.object(shape).catchall(z.json());

/**
 * Fields not listed here pass if they are JSON, so settings of a later version survive. The delay
 * is the one number that may be a fraction, and the number of dice the one listed field that may
 * be missing.
 */
const settings = openObject({
  clockValue: z.enum(clockValues),
  continuousTimerValue: seconds(),
  instantTimerValue: seconds(),
  delayBeforeAddingPointsValue: z
    .number(mustBe("ANumber"))
    .min(limits.delayBeforeAddingPointsMin, atLeast(limits.delayBeforeAddingPointsMin, "Seconds"))
    .max(limits.delayBeforeAddingPointsMax, atMost(limits.delayBeforeAddingPointsMax, "Seconds")),
  dice1Value: text(),
  dice2Value: text(),
  dice3Value: text(),
  dice4Value: text(),
  gameNameValue: text(),
  directionValue: z.boolean(),
  durationCalculationValue: z.boolean(),
  lastActivePlayerIndicatorValue: z.boolean(),
  randomFirstPlayerValue: z.boolean(),
  rankingCriterionValue: z.boolean(),
  showRankingValue: z.boolean(),
  displayOrderValue: z.enum(displayOrders),
  incrementUp0Value: points(),
  incrementUp1Value: points(),
  incrementUp2Value: points(),
  incrementDown0Value: points(),
  incrementDown1Value: points(),
  incrementDown2Value: points(),
  multiplierFactorLongPressValue: integer(limits.multiplierFactorMin, limits.multiplierFactorMax),
  numberOfDicesValue: integer(limits.numberOfDicesMin, limits.numberOfDicesMax).optional(),
  numberOfPlayersValue: integer(limits.numberOfPlayersMin, limits.numberOfPlayersMax),
  scoreInitialValue: points(),
});

/**
 * Serves positions and rankings. It knows only the general limit; crossChecks lowers it to the
 * number of players in the game.
 */
const seat = () => integer(limits.numberOfPlayersMin, limits.numberOfPlayersMax);

/**
 * Points still in hand are refused here, which is why inRange sets them to 0. Cells may hold
 * fractions at this stage, because whether they are allowed depends on the game's counter.
 */
const player = openObject({
  name: z.string().min(1).max(limits.charactersMax),
  uuid: uuid(),
  position: seat(),
  color: z.enum(playersColors),
  points: z.literal(0),
  scores: z.array(z.union([z.number().min(limits.scoreMin).max(limits.scoreMax), z.literal("")])).min(1),
  isLastActivePlayer: z.boolean(),
  ranking: seat(),
  cardOrientation: z.enum(["0deg", "180deg"]),
  time: z.int().min(0),
});

/**
 * Strict, unlike players and settings: an unknown field on the game itself makes it invalid.
 */
const fields = z.strictObject({
  id: uuid(),
  counter: z.string().max(limits.charactersMax),
  createdAt: date(),
  updatedAt: date(),
  numberOfPlayers: seat(),
  duration: z.int().min(0).max(limits.durationMax),
  players: z.array(player).min(limits.numberOfPlayersMin).max(limits.numberOfPlayersMax),
  settings,
  status: z.boolean(),
  isStatusTimestamp: z.int().min(0),
});

type CheckedGame = z.infer<typeof fields>;

/**
 * isBroken returns true for a game that fails; message and path then describe the issue.
 */
type CrossCheck = { isBroken: (game: CheckedGame) => boolean; message: string; path: string[] };

const crossChecks: CrossCheck[] = [
  {
    // With the next check this ties three numbers together: the setting, numberOfPlayers and the
    // length of the list must agree.
    isBroken: (game) => game.numberOfPlayers !== game.settings.numberOfPlayersValue,
    message: "numberOfPlayers doit être égal à numberOfPlayersValue.",
    path: ["numberOfPlayers"],
  },
  {
    isBroken: (game) => game.players.length !== game.numberOfPlayers,
    message: "Le nombre de joueurs doit être égal à numberOfPlayers.",
    path: ["players"],
  },
  {
    // Positions 1, 2, 2 fail here and 1, 2, 4 fail in the next check, so three players hold
    // exactly 1, 2 and 3.
    isBroken: (game) => hasTwice(game.players.map(({ position }) => position)),
    message: "Chaque joueur doit avoir une position unique.",
    path: ["players.position"],
  },
  {
    isBroken: (game) => game.players.some(({ position }) => position > game.numberOfPlayers),
    message: "Chaque position doit être comprise entre 1 et le nombre total de joueurs.",
    path: ["players.position"],
  },
  {
    // No check for duplicates goes with this one: players who tie may share a ranking.
    isBroken: (game) => game.players.some(({ ranking }) => ranking > game.numberOfPlayers),
    message: "Chaque classement doit être compris entre 1 et le nombre total de joueurs.",
    path: [],
  },
  {
    isBroken: (game) => hasTwice(game.players.map(({ uuid }) => uuid)),
    message: "Chaque joueur doit avoir un UUID unique.",
    path: ["players.uuid"],
  },
  {
    // No marked player at all is fine, and usual for a game restored from a code.
    isBroken: (game) => game.players.filter(({ isLastActivePlayer }) => isLastActivePlayer).length > 1,
    message: "Un seul joueur doit être marqué comme actif.",
    path: ["players.isLastActivePlayer"],
  },
  {
    // The cells that a sheet starts with are not turns: with one such cell, a player may have
    // turnsMax + 1 cells.
    isBroken: (game) =>
      game.players.some(({ scores }) => scores.length > cellsAtStart(game, scores) + limits.turnsMax),
    message: t("Modal.subtitle.MaximumTurnLimitReached", { value: limits.turnsMax }),
    path: ["players.scores"],
  },
  {
    isBroken: (game) =>
      !takesFractions(game.counter) && game.players.some(({ scores }) => scores.some(isFraction)),
    message: mustBe("AnInteger"),
    path: ["players.scores"],
  },
];

/**
 * Kept apart from crossChecks because an edited date may break it in a game of our own. Equal
 * dates pass, and inRange relies on that when it replaces createdAt with updatedAt.
 */
const isInOrder: CrossCheck = {
  isBroken: (game) => Date.parse(game.createdAt) > Date.parse(game.updatedAt),
  message: "createdAt doit être antérieur à updatedAt.",
  path: ["updatedAt"],
};

const checkAcross = (checks: CrossCheck[]) => (game: CheckedGame, context: z.RefinementCtx) => {
  // Does not stop at the first broken rule, so one game can collect several issues.
  for (const { isBroken, message, path } of checks)
    if (isBroken(game)) context.addIssue({ code: "custom", message, path });
};

/** A game of a file. */
export const gameSchema = fields.superRefine(checkAcross([...crossChecks, isInOrder]));

/** A game as play can leave it: an expired countdown, weeks of running, an edited date. */
export const ownGameSchema = fields
  .extend({
    duration: z.int().min(0),
    players: z
      .array(player.extend({ time: z.int() }))
      .min(1)
      .max(limits.numberOfPlayersMax),
  })
  .superRefine(checkAcross(crossChecks));

/** The same game with such values brought into the ranges of a file. */
export const inRange = (game: GameRecord): GameRecord => ({
  ...game,
  duration: Math.min(Math.max(game.duration, 0), limits.durationMax),
  createdAt: Date.parse(game.createdAt) > Date.parse(game.updatedAt) ? game.updatedAt : game.createdAt,
  players: game.players.map((player) => ({ ...player, points: 0, time: Math.max(player.time, 0) })),
});

/**
 * A set drops repeats: [1, 2, 2] leaves 2 values out of 3.
 */
const hasTwice = (values: unknown[]) => new Set(values).size < values.length;

/**
 * The empty cell must be ruled out first, since Number.isInteger("") is false and would make it a
 * fraction.
 */
const isFraction = (cell: number | "") => cell !== "" && !Number.isInteger(cell);

/** Some score sheets have a line for half points and the like. */
const takesFractions = (counter: string) => findGameByName(counter)?.fractionCell !== undefined;
