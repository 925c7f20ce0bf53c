import { defineConfig } from "@playwright/test";
import tests from "./playwright.config";

/** Draws score sheets, or the screens in LANGUAGES, instead of testing: see scripts/gallery. */
export default defineConfig({
  ...tests,
  testDir: "scripts/gallery",
  testMatch: process.env.LANGUAGES ? "languages.ts" : "sheets.ts",
  globalTeardown: "./scripts/gallery/contactSheets.ts",
  retries: 0,
  workers: 2,
});
