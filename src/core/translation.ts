import { catalogues, type TranslationCatalogue } from "@/translations";
import { en } from "@/translations/en";

type Locale = { languageTag: string; languageCode: string | null };

/** The language with texts for the user's favourite locale: English where it has none. */
export function chooseLanguage([favourite]: Locale[], forced = ""): string {
  const language = textsOf(forced || codeOf(favourite));
  return language in catalogues ? language : "en";
}

/** Whose numbers to write: those of the user's own country, unless the texts are in another language than the user's. */
export const numberLocale = ([favourite]: Locale[], language: string): string =>
  favourite?.languageCode && textsOf(codeOf(favourite)) === language ? favourite.languageTag : language;

// Phones name the two written forms of Norwegian, not the language, and older ones Indonesian by its old code.
const sameTexts: Record<string, string> = { nb: "no", nn: "no", in: "id", zh: "zh-CN" };

const textsOf = (code: string) => sameTexts[code] ?? code;

function codeOf(locale?: Locale) {
  if (!locale) return "en";
  const { languageTag, languageCode } = locale;
  if (/^zh-(TW|HK|MO|Hant)/.test(languageTag)) return "zh-TW";
  return languageCode || "en";
}

type Parameters = Record<string, string | number>;

/** Makes the function that gives the text of a dotted key, such as "Modal.title.Error", in one language. */
export function translator(language: string) {
  const load = (catalogues as Partial<Record<string, () => Promise<TranslationCatalogue>>>)[language];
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

function textAt(catalogue: object, path: string[]) {
  let found: unknown = catalogue;
  for (const name of path) found = (found as Record<string, unknown> | undefined)?.[name];
  return typeof found === "string" ? found : undefined;
}

const fill = (text: string, parameters: Parameters) =>
  text.replace(/%\{(\w+)\}/g, (mark, name) => String(parameters[name] ?? mark));
