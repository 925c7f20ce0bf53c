import type { en } from "./en";

type Translated<Texts> = {
  readonly [Key in keyof Texts]: Texts[Key] extends string ? string : Translated<Texts[Key]>;
};

/** The texts of one language under the keys of the English ones. */
export type TranslationCatalogue = Translated<typeof en>;
