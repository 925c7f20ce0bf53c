/*
 * Turns the raw values of the setup forms into checked ones. Number fields are first read from
 * text, with the given settings filling in for empty input, and only then meet their limits;
 * texts, choices and player rows have rules of their own. The settings are captured when a schema
 * is built, so changed settings need a new schema. Keys that an object doesn't list are dropped
 * from its result.
 */
import { z } from "zod";
import { atLeast, atMost, mustBe, shortText } from "@/core/checkMessages";
import { defaultCounterSettings, fieldsInfos, limits, playersColors } from "@/core/constants";
import { clockValues, displayOrders } from "@/core/constants/values";
import { narrowDigits } from "@/core/narrowDigits";
import type { CounterSettings, FieldName } from "@/core/records";

/** Every setting of a form; a field left empty stands for its value in `settings`. */
export const createDynamicSchema = (settings: CounterSettings) => {
  // The range comes before the integer rule, so 400000.5 reports the maximum of 359999 first and
  // the fraction only after it.
  const seconds = z
    .number(mustBe("ANumber"))
    .min(limits.timerMin, atLeast(limits.timerMin))
    .max(limits.timerMax, atMost(limits.timerMax))
    .int(mustBe("AnInteger"));
  // Here the integer rule comes first, so a fraction outside the range is reported as a fraction
  // before anything else.
  const points = z
    .number(mustBe("ANumber"))
    .int(mustBe("AnInteger"))
    .min(limits.scoreMin, atLeast(limits.scoreMin))
    .max(limits.scoreMax, atMost(limits.scoreMax));
  // Drops minus signs along with spaces, so "-3" becomes 3 and a lone "-" becomes an empty text,
  // which Number turns into 0. Letters become NaN, which the number check rejects with its own
  // message.
  const unsigned = <Check extends z.ZodType>(key: NumericSetting, check: Check) =>
    z.preprocess((typed) => readNumber(typed, settings[key], /[\s-]/g), check);
  // Keeps the minus sign, so "-7" stays -7. A lone "-" becomes NaN and is refused, unlike in the
  // unsigned fields.
  const signed = (key: NumericSetting) =>
    z.preprocess((typed) => readNumber(typed, settings[key], /\s/g), points);
  // Blank faces fall back to the setting: with "A B" stored, two typed spaces give "A B". The
  // fallback goes through the same length check as typed text.
  const faces = (key: "dice1Value" | "dice2Value" | "dice3Value" | "dice4Value") =>
    z.preprocess((typed) => trimmed(typed) || String(settings[key]), shortText());

  // A choice has two fallbacks: a missing value takes the one in the settings, while an unknown
  // one such as "zigzag" takes the app's default. Swapping catch and default would let catch
  // handle a missing value too.
  return z.object({
    clockValue: z.enum(clockValues).catch(defaultCounterSettings.clockValue).default(settings.clockValue),
    continuousTimerValue: unsigned("continuousTimerValue", seconds),
    instantTimerValue: unsigned("instantTimerValue", seconds),
    delayBeforeAddingPointsValue: unsigned(
      "delayBeforeAddingPointsValue",
      z
        .number(mustBe("ANumber"))
        .min(limits.delayBeforeAddingPointsMin, atLeast(limits.delayBeforeAddingPointsMin, "Seconds"))
        .max(limits.delayBeforeAddingPointsMax, atMost(limits.delayBeforeAddingPointsMax, "Seconds")),
    ),
    multiplierFactorLongPressValue: unsigned(
      "multiplierFactorLongPressValue",
      z
        .number(mustBe("ANumber"))
        .min(limits.multiplierFactorMin, atLeast(limits.multiplierFactorMin))
        .max(limits.multiplierFactorMax, atMost(limits.multiplierFactorMax))
        .int(mustBe("AnInteger")),
    ),
    numberOfPlayersValue: unsigned(
      "numberOfPlayersValue",
      z
        .number(mustBe("ANumber"))
        .int(mustBe("AnInteger"))
        .min(limits.numberOfPlayersMin, atLeast(limits.numberOfPlayersMin))
        .max(limits.numberOfPlayersMax, atMost(limits.numberOfPlayersMax)),
    ),
    incrementUp0Value: signed("incrementUp0Value"),
    incrementUp1Value: signed("incrementUp1Value"),
    incrementUp2Value: signed("incrementUp2Value"),
    incrementDown0Value: signed("incrementDown0Value"),
    incrementDown1Value: signed("incrementDown1Value"),
    incrementDown2Value: signed("incrementDown2Value"),
    scoreInitialValue: signed("scoreInitialValue"),
    dice1Value: faces("dice1Value"),
    dice2Value: faces("dice2Value"),
    dice3Value: faces("dice3Value"),
    dice4Value: faces("dice4Value"),
    numberOfDicesValue: z
      .number(mustBe("ANumber"))
      .min(limits.numberOfDicesMin, atLeast(limits.numberOfDicesMin))
      .max(limits.numberOfDicesMax, atMost(limits.numberOfDicesMax))
      .int(mustBe("AnInteger"))
      .default(settings.numberOfDicesValue),
    gameNameValue: z.preprocess(trimmed, shortText()),
    displayOrderValue: z
      .enum(displayOrders)
      .catch(defaultCounterSettings.displayOrderValue)
      .default(settings.displayOrderValue),
    directionValue: z.boolean().default(settings.directionValue),
    durationCalculationValue: z.boolean().default(settings.durationCalculationValue),
    lastActivePlayerIndicatorValue: z.boolean().default(settings.lastActivePlayerIndicatorValue),
    randomFirstPlayerValue: z.boolean().default(settings.randomFirstPlayerValue),
    rankingCriterionValue: z.boolean().default(settings.rankingCriterionValue),
    showRankingValue: z.boolean().default(settings.showRankingValue),
    dateValue: z.string(mustBe("AString")).optional(),
    durationValue: z.string(mustBe("AString")).optional(),
    players: z.array(gamePlayer()).default([]),
    ...visibilityFlags,
  });
};

/** The form of the default players. */
export const defaultPlayers = () =>
  z.object({
    players: z.array(
      z.object({
        name: shortText(),
        placeholder: z.string(mustBe("AString")),
        color: z.enum(playersColors),
      }),
    ),
  });

/**
 * The name isn't trimmed, so " " stays " ". A score cell may be a number or an empty text, and the
 * empty one is kept rather than turned into 0.
 */
const gamePlayer = () =>
  z.object({
    name: shortText(),
    color: z.enum(playersColors),
    placeholder: z.string().default(""),
    uuid: z.string().optional(),
    scores: z.array(z.union([z.number(), z.literal("")])).optional(),
    isLastActivePlayer: z.boolean().optional(),
    isNewPlayer: z.boolean().optional(),
    cardOrientation: z.enum(["0deg", "180deg"]).optional(),
    time: z.number().optional(),
  });

/** Held by the form of the default settings only. */
const visibilityFlags = Object.fromEntries(
  fieldsInfos.map(({ nameField }) => [nameField, z.boolean().optional()]),
) as Record<FieldName, z.ZodOptional<z.ZodBoolean>>;

/* Reading what was typed */

type NumericSetting = {
  /**
   * Each key whose setting is a number maps to its own name and the others to never, so indexing
   * by all the keys leaves a union of the numeric names. A text setting passed to the number
   * readers then fails to compile.
   */
  [Key in keyof CounterSettings]: CounterSettings[Key] extends number ? Key : never;
}[keyof CounterSettings];

/** A comma counts as the decimal point; without any text the default holds. */
const readNumber = (typed: unknown, byDefault: number, ignored: RegExp) =>
  isEmpty(typed)
    ? Number(byDefault)
    : Number(narrowDigits(String(typed)).replace(",", ".").replace(ignored, ""));

/**
 * Zero isn't empty, so a typed 0 is kept instead of giving way to the default.
 */
const isEmpty = (typed: unknown) => typed === "" || typed === undefined || typed === null;

/**
 * Without the test for emptiness, a missing value would become the text "undefined".
 */
const trimmed = (typed: unknown) => (isEmpty(typed) ? "" : String(typed).trim());
