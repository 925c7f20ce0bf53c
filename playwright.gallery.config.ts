import { defineConfig } from "@playwright/test";
import tests from "./playwright.config";

/** Draws score sheets, or the screens in LANGUAGES, instead of testing: see scripts/gallery. */
export default defineConfig({
  ...tests,
  testDir: "scripts/gallery",
  testMatch: process.env.LANGUAGES ? "languages.ts" : "sheets.ts",
  globalTeardown: "./scripts/gallery/contactSheets.ts",
  // Lines are as wide as on such a screen only when the browser itself takes it for one.
  use: {
    ...tests.use,
    launchOptions: {
      ...tests.use?.launchOptions,
      args: [`--force-device-scale-factor=${process.env.DPR ?? 1}`],
    },
  },
  workers: 2,
});
