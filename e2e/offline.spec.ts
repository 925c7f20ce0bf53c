/*
 * Checks that the service worker, allowed for this file, can serve the application by itself.
 */
import { expect, openWith, points, score, startGame, test } from "./player";

test.use({ serviceWorkers: "allow" });

test("once opened, it opens and counts without a network", async ({ page, context }) => {
  // Every file is fetched first.
  test.slow();
  await openWith(page, "/", {});
  // Resolves once a worker is active; without one, the offline reload would fail.
  await page.evaluate(() => navigator.serviceWorker.ready);
  await context.setOffline(true);
  await page.reload();
  await startGame(page, ["Ada", "Ben"]);
  await points(page, "+5", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("5");
});
