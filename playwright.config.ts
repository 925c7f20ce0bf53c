import { defineConfig } from "@playwright/test";
import { findChromium } from "./scripts/chromium.mjs";

const port = Number(process.env.PORT || 8190);

export default defineConfig({
  testDir: "e2e",
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  reporter: "list",
  // A busy machine draws its first screen late.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    launchOptions: { executablePath: findChromium() },
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "en-GB",
    serviceWorkers: "block",
  },
  webServer: {
    command: "node scripts/start.mjs",
    env: { PORT: String(port) },
    port,
    reuseExistingServer: !process.env.CI,
    timeout: 240_000,
  },
});
