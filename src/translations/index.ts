import type { TranslationCatalogue } from "./catalogue";

export type { TranslationCatalogue };

/** The texts of each language but English, loaded where the language is in force. */
export const catalogues = {
  de: () => import("./de").then(({ de }) => de),
  es: () => import("./es").then(({ es }) => es),
  fr: () => import("./fr").then(({ fr }) => fr),
  it: () => import("./it").then(({ it }) => it),
  pt: () => import("./pt").then(({ pt }) => pt),
} satisfies Record<string, () => Promise<TranslationCatalogue>>;
