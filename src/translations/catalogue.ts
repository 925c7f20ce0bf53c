import type { en } from "./en";

type Translated<Texts> = {
  readonly [Key in keyof Texts]: Texts[Key] extends string ? string : Translated<Texts[Key]>;
};

/** The texts of one language under the keys of the English ones. Those of a new game may be English at first. */
export type TranslationCatalogue = Translated<Omit<typeof en, "Games" | "Rows">> & {
  readonly [Section in "Games" | "Rows"]: Partial<Translated<(typeof en)[Section]>>;
};
