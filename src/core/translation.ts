import { catalogues, type TranslationCatalogue } from "@/translations";
import { en } from "@/translations/en";

type Locale = { languageTag: string; languageCode: string | null };

/** The language code for the user's favourite locale. It may be one that has no texts of its own. */
export function chooseLanguage([favourite]: Locale[], forced = ""): string {
  if (forced) return forced;
  if (!favourite) return "en";
  const { languageTag, languageCode } = favourite;
  if (languageTag === "zh-CN" || languageTag.startsWith("zh-Hans")) return "zh-CN";
  if (languageTag === "zh-TW" || languageTag === "zh-HK" || languageTag.startsWith("zh-Hant")) return "zh-TW";
  return languageCode || "en";
}

type Parameters = Record<string, string | number>;

/** Makes the function that gives the text of a dotted key, such as "Modal.title.Error", in one language. */
export function translator(language: string) {
  const load = loaderOf(language);
  let own: TranslationCatalogue = en;
  const texts = new Map<string, string>();

  return {
    t: (key: string, parameters?: Parameters): string => {
      let text = texts.get(key);
      if (text === undefined) {
        const path = key.split(".");
        text = textAt(own, path) ?? textAt(en, path) ?? path[path.length - 1]!;
        texts.set(key, text);
      }
      return parameters ? fill(text, parameters) : text;
    },
    /** Until then the texts are English; there is nothing to wait for where they stay so. */
    loaded: load?.().then(
      (catalogue) => {
        own = catalogue;
        texts.clear();
      },
      (error) => console.error(`The texts in ${language} could not be loaded.`, error),
    ),
  };
}

// Phones name the two written forms of Norwegian, not the language.
const sameTexts: Record<string, string> = { nb: "no", nn: "no" };

const loaderOf = (language: string) =>
  (catalogues as Record<string, (() => Promise<TranslationCatalogue>) | undefined>)[
    sameTexts[language] ?? language
  ];

function textAt(catalogue: object, path: string[]) {
  let found: unknown = catalogue;
  for (const name of path) found = (found as Record<string, unknown> | undefined)?.[name];
  return typeof found === "string" ? found : undefined;
}

const fill = (text: string, parameters: Parameters) =>
  text.replace(/%\{(\w+)\}/g, (mark, name) => String(parameters[name] ?? mark));
