// What the measurements share: a phone with stored games, and the time from an event to the painted answer.
import { longHistory } from "./games.mjs";

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Runs in the page: when the first frame has been painted in which `isThere` holds. */
export const untilPainted = (isThere) =>
  new Promise((resolve) => {
    const look = () => {
      if (!isThere()) return requestAnimationFrame(look);
      // The first task after this frame, before what waits already.
      scheduler.postTask(() => resolve(performance.now()), { priority: "user-blocking" });
    };
    requestAnimationFrame(look);
  });

/**
 * Opens the application on a phone of its own, with its first settings changed as given and so many games in
 * the history. `slowDown` leaves the page one part in so many of the processor.
 */
export const openApplication = async (browser, address, { games = 0, settings = {} } = {}) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "en-GB",
    serviceWorkers: "block",
  });
  const page = await context.newPage();
  const opened = async () => {
    await page.goto(address);
    await page.getByRole("tab").first().waitFor();
  };
  await opened();
  await page.evaluate(
    ([changed, stored]) => {
      const change = (key, values) => {
        const record = JSON.parse(localStorage.getItem(`pentarvo:${key}`));
        localStorage.setItem(`pentarvo:${key}`, JSON.stringify({ ...record, ...values }));
      };
      change("counterSettings", changed);
      change("globalSettings", { tutorial: false, tooltips: { charts: false, history: false } });
      for (const game of stored) localStorage.setItem(`pentarvo:${game.id}`, JSON.stringify(game));
    },
    [settings, longHistory(games)],
  );
  await opened();
  const session = await context.newCDPSession(page);
  return { page, session, slowDown: (rate) => session.send("Emulation.setCPUThrottlingRate", { rate }) };
};

/** Milliseconds from the event that `act` causes to the first painted frame in which `isThere` holds. */
export const timeToFrame = async (page, eventType, act, isThere = () => true) => {
  await page.evaluate(
    `window.answered = new Promise((resolve) => {
      const painted = ${untilPainted};
      const begin = ({ timeStamp }) => painted(${isThere}).then((end) => resolve(end - timeStamp));
      addEventListener("${eventType}", begin, { capture: true, once: true });
    }), undefined`,
  );
  await act();
  return page.evaluate(() => window.answered);
};
