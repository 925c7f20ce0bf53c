import type { en } from "./en";

type Translated<Texts> = {
  readonly [Key in keyof Texts]: Texts[Key] extends string ? string : Translated<Texts[Key]>;
};

/** The texts of one language under the keys of the English ones. Those of a new game may be English at first. */
export type TranslationCatalogue = Translated<Omit<typeof en, "Games" | "Rows">> & {
  readonly [Section in "Games" | "Rows"]: Partial<Translated<(typeof en)[Section]>>;
};

type KeysOf<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${KeysOf<Texts[Key]>}`;
}[keyof Texts & string];

/** The dotted key of a text that exists, such as "Modal.title.Error". */
export type TextKey = KeysOf<typeof en>;

/** The names of the texts in one section, such as "Error" in "Modal.title". */
export type TextIn<Section extends string> = TextKey extends infer Key
  ? Key extends `${Section}.${infer Name}`
    ? Name
    : never
  : never;

/** Which games have texts of their own. */
export type GameSection = keyof (typeof en)["Games"];
