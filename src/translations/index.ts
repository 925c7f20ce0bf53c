import type { TranslationCatalogue } from "./catalogue";

export type { TranslationCatalogue };

/** The texts of each language but English, loaded where the language is in force. */
export const catalogues = {} satisfies Record<string, () => Promise<TranslationCatalogue>>;
