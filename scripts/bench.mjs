// Prints how fast the built application is in Chromium. With an address it measures the one served there.
import { spawn } from "node:child_process";
import { chromium } from "@playwright/test";
import { benchCounter } from "./bench/counter.mjs";
import { benchForms } from "./bench/forms.mjs";
import { benchHistory } from "./bench/history.mjs";
import { benchSheet } from "./bench/sheet.mjs";
import { benchStart } from "./bench/start.mjs";
import { findChromium } from "./chromium.mjs";

/** Builds the application if needed. */
const serve = async () => {
  // Gives a port from 20000 to 39999; a random 0.5, for example, gives 30000.
  const port = 20_000 + Math.floor(Math.random() * 20_000);
  // Standard output is piped because the wait below looks for the address in it; errors go
  // straight to this terminal.
  const server = spawn(process.execPath, ["scripts/start.mjs"], {
    env: { ...process.env, PORT: port },
    stdio: ["ignore", "pipe", "inherit"],
  });
  process.on("exit", () => server.kill());
  const address = `http://localhost:${port}`;
  // Whichever comes first settles the promise: the address in the output, or the server's end.
  // Later calls have no effect, so killing the server at the end rejects nothing.
  await new Promise((resolve, reject) => {
    server.stdout.on("data", (text) => String(text).includes(address) && resolve());
    server.on("exit", () => reject(new Error("The application could not be served.")));
  });
  return address;
};

const address = process.argv[2] ?? (await serve());
const browser = await chromium.launch({ executablePath: findChromium() });
/**
 * Keeps one decimal for fractions below ten: 3.14 becomes 3.1, while 3 stays 3 and 42.6 becomes
 * 43.
 */
const rounded = (value) => value.toFixed(value < 10 && !Number.isInteger(value) ? 1 : 0);
const print = (what, processor, figure, work) =>
  console.log(what.padEnd(50), processor.padEnd(11), figure.padStart(8), (work ?? "").padStart(12));

print("Median of several runs", "Processor", "Time", "of it busy");
for (const bench of [benchStart, benchForms, benchCounter, benchSheet, benchHistory]) {
  // Awaiting each benchmark before the next keeps them from competing for the processor.
  for (const { what, slowdown = 1, value, unit = "ms", work } of await bench(browser, address)) {
    const processor = slowdown === 1 ? "full speed" : `1/${slowdown} speed`;
    print(what, processor, `${rounded(value)} ${unit}`, work && `${rounded(work)} ms`);
  }
}
await browser.close();
// The running server would keep this process alive; exiting also fires the handler that kills it.
process.exit();
