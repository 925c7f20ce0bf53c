/*
 * Holds each translation against the English texts, then the locales of the app configuration
 * against the catalogues. Nested texts are first flattened to pairs of dotted key and text.
 */
import { expo } from "../../app.json";
import { chooseLanguage } from "../core/translation";
import { catalogues } from ".";
import { en } from "./en";

const textsOf = (catalogue: object, path = ""): [string, string][] =>
  Object.entries(catalogue).flatMap(([name, text]) =>
    typeof text === "string" ? [[path + name, text]] : textsOf(text, `${path}${name}.`),
  );

const english = textsOf(en);
/**
 * Sorted, so a translation may reorder its parameters but not drop or repeat one.
 */
const parameters = (text: string) => (text.match(/%\{\w+\}/g) ?? []).sort().join();
const lines = (text: string) => text.split("\n").length;

test.each(Object.entries(catalogues))(
  "%s has every text but those of new games, with its parameters and lines",
  async (_, load) => {
    const catalogue = await load();
    const texts = textsOf(catalogue);
    const originals = english.filter(([key]) => {
      const [section, name = ""] = key.split(".");
      // A game may be missing as a whole, but once its name is there, all its texts are required.
      return (section !== "Games" && section !== "Rows") || name in catalogue[section];
    });
    // Order counts too, because the check below pairs texts with originals by place.
    expect(texts.map(([key]) => key)).toEqual(originals.map(([key]) => key));

    const faults = texts.filter(([key, text], place) => {
      const original = originals[place]![1];
      // Empty is right only where English is empty, as in `defaultSettings.incrementsDown`.
      if (!text !== !original || parameters(text) !== parameters(original)) return true;
      // A row of a score sheet has room for three lines, wherever the words break.
      return key.startsWith("Games.") ? lines(text) > 3 : lines(text) !== lines(original);
    });
    expect(faults).toEqual([]);
  },
);

test("an iPhone's own pickers and questions speak all of these languages", () => {
  const phones = Object.keys(expo.locales);
  const texts = phones.map((languageTag) =>
    chooseLanguage([{ languageTag, languageCode: languageTag.split("-")[0]! }]),
  );
  // Two locales that resolve to one language fail here, since duplicates stay in the list.
  expect(texts.sort()).toEqual(["en", ...Object.keys(catalogues)].sort());
  expect(expo.plugins).toContainEqual([
    "expo-localization",
    expect.objectContaining({ supportedLocales: { ios: phones } }),
  ]);
});
