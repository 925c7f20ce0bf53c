// Gets a Chromium for the browser journeys where the machine has none.
import { spawnSync } from "node:child_process";
import { findChromium } from "./chromium.mjs";

/**
 * A command that can't be started has a status of null, so it counts as failed too.
 */
const run = (command, ...args) => spawnSync(command, args, { stdio: "inherit" }).status === 0;

/**
 * Tried only as root; where getuid doesn't exist, as on Windows, the comparison is simply false.
 */
const getFromDebian = () =>
  process.getuid?.() === 0 && run("apt-get", "update", "-q") && run("apt-get", "install", "-qy", "chromium");

if (!findChromium()) {
  const found = run("npx", "playwright", "install", "chromium") || getFromDebian();
  // Searches again, since an installer that succeeds may still leave nothing findChromium can
  // find.
  if (!found || !findChromium()) {
    console.error("The browser journeys need Chromium: install it, or name it in CHROMIUM_PATH.");
    process.exit(1);
  }
}
