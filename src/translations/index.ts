import type { TranslationCatalogue } from "./catalogue";
import { en } from "./en";

export type { TranslationCatalogue };

const untranslated: TranslationCatalogue = {};

/** The texts of each language, made only when asked for: a start needs one language and English. */
export const catalogues = {
  ca: () => untranslated,
  cs: () => untranslated,
  da: () => untranslated,
  de: () => untranslated,
  el: () => untranslated,
  en: () => en,
  es: () => untranslated,
  fi: () => untranslated,
  fr: () => untranslated,
  hr: () => untranslated,
  hu: () => untranslated,
  hi: () => untranslated,
  id: () => untranslated,
  it: () => untranslated,
  ja: () => untranslated,
  ko: () => untranslated,
  ms: () => untranslated,
  nl: () => untranslated,
  no: () => untranslated,
  pl: () => untranslated,
  pt: () => untranslated,
  ro: () => untranslated,
  sk: () => untranslated,
  sv: () => untranslated,
  tr: () => untranslated,
  th: () => untranslated,
  uk: () => untranslated,
  vi: () => untranslated,
  "zh-CN": () => untranslated,
  "zh-TW": () => untranslated,
} satisfies Record<string, () => TranslationCatalogue>;
