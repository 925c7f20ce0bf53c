import { preferredLocales, setPageLanguage } from "@/platform/device";
import type { TextKey } from "@/translations";
import { atFirstUse } from "./atFirstUse";
import { forcedLocale } from "./switches";
import { chooseLanguage, numberLocale, translator } from "./translation";

const locales = preferredLocales();

/** The language of this run's texts; dates and the games' names follow it. */
export const language = chooseLanguage(locales, forcedLocale);

setPageLanguage(language);

const texts = translator(language);

/** The text of a dotted key in the user's language, with its "%{name}" places filled in. */
export const t: (key: TextKey, parameters?: Parameters<typeof texts.t>[1]) => string = texts.t;

/** Nothing is drawn before; English needs no waiting. */
export const textsLoaded = texts.loaded;

const collator = atFirstUse(() => new Intl.Collator(language, { sensitivity: "base", numeric: true }));

// The collator could leave them out itself, but an iPhone's then takes Chinese or Greek letters for others.
const withoutPunctuation = (text: string) => text.replace(/[\p{P}\p{Z}]+/gu, "");

/** Orders texts as users expect: accents, case and punctuation aside, and "Game 9" before "Game 10". */
export const compareTexts = (a: string, b: string) =>
  collator().compare(withoutPunctuation(a), withoutPunctuation(b));

/** Typed points have them on every device, so all numbers and dates do. */
export const latinDigits = { numberingSystem: "latn" } as const;

const numbers = atFirstUse(() => new Intl.NumberFormat(numberLocale(locales, language), latinDigits));
/** A number with its digits grouped. */
export const formatNumber = (value: number) => numbers().format(value);

/** Between whole and fraction, as this user types it. */
export const decimalSign = atFirstUse(() => formatNumber(1.5).charAt(1));

/** Whether the language is written in a script whose long texts are cut without regard to words. */
export const isCJKHT = ["ja", "ko", "zh-CN", "zh-TW", "hi", "th"].includes(language);

export const capitalizeFirstLetter = (text?: string | null): string => {
  const [first = "", ...rest] = text ?? "";
  return first.toUpperCase() + rest.join("");
};
