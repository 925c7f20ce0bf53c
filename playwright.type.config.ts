import tests from "./playwright.gallery.config";
import { defineConfig } from "@playwright/test";
export default defineConfig({ ...tests, testMatch: "type.ts", globalTeardown: undefined, workers: 1 });
