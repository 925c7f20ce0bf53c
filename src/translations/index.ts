/*
 * Maps language codes to loaders that import a language's module on demand and resolve to the
 * catalogue it exports. Importing this module fetches no texts; calling a loader does, and a
 * failed import rejects the promise the caller receives. The closing satisfies checks each
 * loader's result against TranslationCatalogue yet keeps the exact keys, so a type derived from
 * the object lists just these codes.
 */
import type { GameSection, TextIn, TextKey, TranslationCatalogue } from "./catalogue";

export type { GameSection, TextIn, TextKey, TranslationCatalogue };

/** The texts of each language but English, loaded where the language is in force. */
export const catalogues = {
  // The import path stays a literal in each entry so that a bundler can find the module and split
  // it into its own chunk.
  ca: () => import("./ca").then(({ ca }) => ca),
  cs: () => import("./cs").then(({ cs }) => cs),
  da: () => import("./da").then(({ da }) => da),
  de: () => import("./de").then(({ de }) => de),
  el: () => import("./el").then(({ el }) => el),
  es: () => import("./es").then(({ es }) => es),
  fi: () => import("./fi").then(({ fi }) => fi),
  fr: () => import("./fr").then(({ fr }) => fr),
  hr: () => import("./hr").then(({ hr }) => hr),
  hu: () => import("./hu").then(({ hu }) => hu),
  hi: () => import("./hi").then(({ hi }) => hi),
  id: () => import("./id").then(({ id }) => id),
  it: () => import("./it").then(({ it }) => it),
  ja: () => import("./ja").then(({ ja }) => ja),
  ko: () => import("./ko").then(({ ko }) => ko),
  ms: () => import("./ms").then(({ ms }) => ms),
  nl: () => import("./nl").then(({ nl }) => nl),
  no: () => import("./no").then(({ no }) => no),
  pl: () => import("./pl").then(({ pl }) => pl),
  pt: () => import("./pt").then(({ pt }) => pt),
  ro: () => import("./ro").then(({ ro }) => ro),
  sk: () => import("./sk").then(({ sk }) => sk),
  sv: () => import("./sv").then(({ sv }) => sv),
  th: () => import("./th").then(({ th }) => th),
  tr: () => import("./tr").then(({ tr }) => tr),
  uk: () => import("./uk").then(({ uk }) => uk),
  // The Chinese keys below need quotes for their hyphen, which an export name cannot hold: "zh-CN"
  // loads ./zhCN and takes zhCN from it.
  vi: () => import("./vi").then(({ vi }) => vi),
  "zh-CN": () => import("./zhCN").then(({ zhCN }) => zhCN),
  "zh-TW": () => import("./zhTW").then(({ zhTW }) => zhTW),
} satisfies Record<string, () => Promise<TranslationCatalogue>>;
