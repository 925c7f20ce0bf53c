// From opening the page to the first painted frame with the tabs and the form of a new game.
import { median, untilPainted } from "./browser.mjs";
import { longHistory } from "./games.mjs";
import { openQuietPage } from "./quietPage.mjs";

const runs = 3;

const isUsable = () => document.querySelector("[role=tab]") && document.querySelector("input");

const storeGames = (games) => {
  for (const game of games) localStorage.setItem(`pentarvo:${game.id}`, JSON.stringify(game));
};

/** Gives the time on the clock, and for how much of it the page's main thread was busy. */
const timeStart = async (page, address, slowdown) => {
  await page.send("Page.addScriptToEvaluateOnNewDocument", {
    source: `window.firstScreen = (${untilPainted})(${isUsable})`,
  });
  await page.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  await page.send("Performance.enable", { timeDomain: "threadTicks" });
  await page.send("Page.navigate", { url: address });
  const value = await page.run(() => window.firstScreen);
  const { metrics } = await page.send("Performance.getMetrics");
  return { value, work: 1000 * metrics.find(({ name }) => name === "TaskDuration").value };
};

/** The first starts are each on a new device; the later ones on the last of them, from its service worker. */
const timeStarts = async (root, address, slowdown, games) => {
  const first = [];
  const later = [];
  while (first.length < runs) {
    const { browserContextId } = await root.send("Target.createBrowserContext");
    const page = await openQuietPage(root, browserContextId);
    // Any file of the origin opens its storage without loading the application.
    await page.send("Page.navigate", { url: `${address}/manifest.webmanifest` });
    await page.run(storeGames, games);
    first.push(await timeStart(page, address, slowdown));
    if (first.length === runs) {
      await page.send("Emulation.setCPUThrottlingRate", { rate: 1 });
      await page.run(() => navigator.serviceWorker.ready.then(() => {}));
      while (later.length < runs) {
        const next = await openQuietPage(root, browserContextId);
        later.push(await timeStart(next, address, slowdown));
        await next.close();
      }
    }
    await root.send("Target.disposeBrowserContext", { browserContextId });
  }
  return [first, later].map((starts) => ({
    value: median(starts.map(({ value }) => value)),
    work: median(starts.map(({ work }) => work)),
  }));
};

export const benchStart = async (browser, address) => {
  const root = await browser.newBrowserCDPSession();
  const rows = [];
  for (const slowdown of [1, 4]) {
    for (const numberOfGames of [0, 2000]) {
      const [first, later] = await timeStarts(root, address, slowdown, longHistory(numberOfGames));
      const games = numberOfGames === 0 ? "no games" : `${numberOfGames} games`;
      rows.push({ what: `First screen, cold, ${games}`, slowdown, ...first });
      rows.push({ what: `First screen, from the service worker, ${games}`, slowdown, ...later });
    }
  }
  await root.detach();
  return rows;
};
