import type { TranslationCatalogue } from "./catalogue";

export type { TranslationCatalogue };

/** The texts of each language but English, loaded where the language is in force. */
export const catalogues = {
  de: () => import("./de").then(({ de }) => de),
  es: () => import("./es").then(({ es }) => es),
  fr: () => import("./fr").then(({ fr }) => fr),
  it: () => import("./it").then(({ it }) => it),
  ja: () => import("./ja").then(({ ja }) => ja),
  ko: () => import("./ko").then(({ ko }) => ko),
  nl: () => import("./nl").then(({ nl }) => nl),
  no: () => import("./no").then(({ no }) => no),
  pl: () => import("./pl").then(({ pl }) => pl),
  pt: () => import("./pt").then(({ pt }) => pt),
  sv: () => import("./sv").then(({ sv }) => sv),
  tr: () => import("./tr").then(({ tr }) => tr),
  "zh-CN": () => import("./zhCN").then(({ zhCN }) => zhCN),
  "zh-TW": () => import("./zhTW").then(({ zhTW }) => zhTW),
} satisfies Record<string, () => Promise<TranslationCatalogue>>;
