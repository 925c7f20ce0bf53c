/**
 * Describes a preferred language by its full tag and, where known, its code alone.
 */
export type PreferredLocale = { languageTag: string; languageCode: string | null };
