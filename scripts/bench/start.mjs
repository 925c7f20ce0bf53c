// From opening the page to the first frame with the tabs and the form's launch button.
import { gameRecords, median, openDevice, slowDown } from "./browser.mjs";
import { longHistory } from "./games.mjs";

const runs = 5;

/** Runs in the page before anything else. */
const awaitFirstScreen = () => {
  const look = () => {
    if (!document.querySelector("[role=tab]") || !document.querySelector("[role=textbox], input"))
      return requestAnimationFrame(look);
    // This frame is painted before the next message arrives.
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      window.firstScreen = performance.now();
    };
    port2.postMessage(0);
  };
  requestAnimationFrame(look);
};

const timeStart = async (context, address, rate) => {
  const page = await context.newPage();
  await page.addInitScript(awaitFirstScreen);
  await slowDown(page, rate);
  await page.goto(address, { waitUntil: "commit" });
  const time = await (await page.waitForFunction(() => window.firstScreen)).jsonValue();
  return { page, time };
};

const becomeOffline = (page) =>
  page.evaluate(async () => {
    await navigator.serviceWorker.ready;
  });

const timeStarts = async (browser, address, records, rate) => {
  const cold = [];
  const warm = [];
  for (let run = 0; run < 3; run++) {
    const context = await openDevice(browser, address, records);
    const { page, time } = await timeStart(context, address, rate);
    cold.push(time);
    if (run === 2) {
      await becomeOffline(page);
      await page.close();
      for (let again = 0; again < runs; again++) {
        const start = await timeStart(context, address, rate);
        warm.push(start.time);
        await start.page.close();
      }
    }
    await context.close();
  }
  return { cold: median(cold), warm: median(warm) };
};

export const benchStart = async (browser, address) => {
  const rows = [];
  for (const rate of [1, 4])
    for (const numberOfGames of [0, 2000]) {
      const records = gameRecords(longHistory(numberOfGames));
      const { cold, warm } = await timeStarts(browser, address, records, rate);
      rows.push([rate, numberOfGames, cold, warm]);
    }
  return rows;
};
