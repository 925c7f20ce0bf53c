import type { en } from "./en";

type Translated<Texts> = {
  readonly [Key in keyof Texts]?: Texts[Key] extends string ? string : Translated<Texts[Key]>;
};

/** The texts of one language under the keys of the English ones; English answers for those it lacks. */
export type TranslationCatalogue = Translated<typeof en>;
