// From opening the page to the first painted frame with the tabs and the form of a new game.
import { median } from "./browser.mjs";
import { longHistory } from "./games.mjs";
import { openQuietPage } from "./quietPage.mjs";

const coldStarts = 3;
const warmStarts = 5;

/** Runs in the page before anything else. */
const watchForFirstScreen = () => {
  window.firstScreen = new Promise((resolve) => {
    const look = () => {
      if (!document.querySelector("[role=tab]") || !document.querySelector("input"))
        return requestAnimationFrame(look);
      const { port1, port2 } = new MessageChannel();
      // Comes after this frame was painted.
      port1.onmessage = () => resolve(performance.now());
      port2.postMessage(0);
    };
    requestAnimationFrame(look);
  });
};

const storeGames = (games) => {
  for (const game of games) localStorage.setItem(`pentarvo:${game.id}`, JSON.stringify(game));
};

/** Gives the time on the clock and the time that the page's main thread worked. */
const timeStart = async (page, address, slowdown) => {
  await page.send("Page.addScriptToEvaluateOnNewDocument", { source: `(${watchForFirstScreen})()` });
  await page.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  await page.send("Performance.enable", { timeDomain: "threadTicks" });
  await page.send("Page.navigate", { url: address });
  const clock = await page.run(() => window.firstScreen);
  const { metrics } = await page.send("Performance.getMetrics");
  return { clock, work: 1000 * metrics.find(({ name }) => name === "TaskDuration").value };
};

const timeStarts = async (root, address, slowdown, numberOfGames) => {
  const games = longHistory(numberOfGames);
  const cold = [];
  const warm = [];
  for (let start = 0; start < coldStarts; start++) {
    const { browserContextId } = await root.send("Target.createBrowserContext");
    const page = await openQuietPage(root, browserContextId);
    // Any file of the origin opens its storage without loading the application.
    await page.send("Page.navigate", { url: `${address}/manifest.webmanifest` });
    await page.run(() => new Promise((resolve) => setTimeout(resolve, 200)));
    await page.run(storeGames, games);
    cold.push(await timeStart(page, address, slowdown));
    if (start === coldStarts - 1) {
      await page.send("Emulation.setCPUThrottlingRate", { rate: 1 });
      await page.run(() => navigator.serviceWorker.ready.then(() => {}));
      for (let again = 0; again < warmStarts; again++) {
        const next = await openQuietPage(root, browserContextId);
        warm.push(await timeStart(next, address, slowdown));
        await next.close();
      }
    }
    await root.send("Target.disposeBrowserContext", { browserContextId });
  }
  const middle = (starts, kind) => median(starts.map((start) => start[kind]));
  return [cold, warm].map((starts) => ({ clock: middle(starts, "clock"), work: middle(starts, "work") }));
};

export const benchStart = async (browser, address) => {
  const root = await browser.newBrowserCDPSession();
  const rows = [];
  for (const slowdown of [1, 4])
    for (const numberOfGames of [0, 2000]) {
      const [cold, warm] = await timeStarts(root, address, slowdown, numberOfGames);
      rows.push({ slowdown, numberOfGames, cold, warm });
    }
  await root.detach();
  return rows;
};
