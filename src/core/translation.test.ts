/*
 * Checks how the language, the number format and single texts are chosen, against a few mocked
 * catalogues. Only French has texts, since the other languages matter by their keys alone. English
 * comes from its own module, which is not mocked, so the fallback texts expected here are the real
 * ones.
 */
import { chooseLanguage, numberLocale, translator } from "./translation";

// There is no "en" here, so "en-GB" arrives at English by the same fallback as "sw-KE".
jest.mock("@/translations", () => ({
  catalogues: {
    fr: async () => ({
      tabs: { history: "Historique" },
      InputPlayer: { NamePlayerIndex: "Nom du joueur %{index} ?" },
      defaultSettings: { clock: "" },
    }),
    id: async () => ({}),
    no: async () => ({}),
    "zh-CN": async () => ({}),
    "zh-TW": async () => ({}),
  },
}));

test.each([
  ["fr-CA", "fr", "fr"],
  ["sw-KE", "sw", "en"],
  ["en-GB", "en", "en"],
  ["nb-NO", "nb", "no"],
  ["nn-NO", "nn", "no"],
  ["id-ID", "in", "id"],
  ["zh-CN", "zh", "zh-CN"],
  ["zh-Hans-CN", "zh", "zh-CN"],
  ["zh-Hant-HK", "zh", "zh-TW"],
  ["zh-HK", "zh", "zh-TW"],
  ["zh-TW", "zh", "zh-TW"],
  ["zh-SG", "zh", "zh-CN"],
  ["und", null, "en"],
])("a device set to %s (%s) speaks %s", (languageTag, languageCode, language) => {
  // French is available as second favourite in every row, yet "sw-KE" still gives "en": only the
  // first locale counts.
  const second = { languageTag: "fr-FR", languageCode: "fr" };
  expect(chooseLanguage([{ languageTag, languageCode }, second])).toBe(language);
});

test.each([
  ["es-MX", "es", "es", "es-MX"],
  ["nb-NO", "nb", "no", "nb-NO"],
  // Its texts are English, and so are the numbers among them.
  ["af-ZA", "af", "en", "en"],
  ["de-CH", "de", "fr", "fr"],
])(
  "a device set to %s (%s), with texts in %s, writes numbers as in %s",
  (tag, languageCode, language, locale) => {
    // "nb" is mapped to "no" before the comparison, so "nb-NO" counts as the language of the texts
    // and keeps its own tag.
    expect(numberLocale([{ languageTag: tag, languageCode }], language)).toBe(locale);
  },
);

test("a device without languages speaks English, and a forced language goes before all", () => {
  expect(chooseLanguage([])).toBe("en");
  expect(chooseLanguage([{ languageTag: "nb-NO", languageCode: "nb" }], "fr")).toBe("fr");
});

test.each([
  ["the language's own text", "fr", "tabs.history", "Historique"],
  ["an empty text as it is", "fr", "defaultSettings.clock", ""],
  ["English for what the language lacks", "fr", "tabs.counter", "Counter"],
  ["English for a game that the language lacks", "fr", "Games.abyss.AffiliatedAllies", "Affiliated\nallies"],
  [
    "the last word of a key that stands nowhere",
    "fr",
    "Games.targi.TerraformingRating",
    "TerraformingRating",
  ],
  ["the last word of a key that names a whole section", "fr", "Modal.title", "title"],
])("gives %s", async (_, language, key, text) => {
  const { t, loaded } = translator(language);
  // Before this the lookup would still run on the English texts.
  await loaded;
  expect(t(key)).toBe(text);
});

test("texts asked for too early are right later", async () => {
  const { t, loaded } = translator("fr");
  // This call also caches "History" under the key, so the later lookup is right only because
  // loading clears the cache.
  expect(t("tabs.history")).toBe("History");
  await loaded;
  expect(t("tabs.history")).toBe("Historique");
});

test("fills in parameters anew at every call", async () => {
  const { t, loaded } = translator("fr");
  await loaded;
  expect(t("InputPlayer.NamePlayerIndex", { index: 3 })).toBe("Nom du joueur 3 ?");
  // The cache must hold the text with its marks: had it kept the filled one, this would still say
  // 3.
  expect(t("InputPlayer.NamePlayerIndex", { index: 4 })).toBe("Nom du joueur 4 ?");
  // The value goes in literally: "$&" is not read as a replacement pattern, and the mark inside it
  // is not filled a second time.
  expect(t("InputText.GameNameWithValue", { value: "$& %{value}" })).toBe("Game Name? ($& %{value})");
});
