/*
 * Checks that stored games outlive what other tabs and a full storage do to them. Two pages of one
 * context share the storage, so one can save or delete behind the other's back. Reloading or
 * opening a page anew shows what was really stored, rather than what a tab still remembers.
 */
import { answer, button, expect, gameOf, openWith, points, score, stored, tab, test } from "./player";

test("a clock left running in a tab that hears of nothing takes back no turn of another", async ({
  page,
  context,
}) => {
  // As the browser treats a tab that is asleep.
  await page.addInitScript(() => {
    // Added before the page's own scripts run, so this listener comes first and keeps the event
    // from theirs. The second tab is not affected.
    addEventListener("storage", (event) => event.stopImmediatePropagation(), { capture: true });
  });
  await openWith(page, "/counter", stored(gameOf(3)));
  await score(page, "Ada").tap();
  const clock = button(page, /^\d+$/);
  await expect(clock).toHaveText(/^0:0[1-9]$/);

  const other = await context.newPage();
  await other.goto("/counter");
  await points(other, "+5", "Ben").tap();
  await expect(score(other, "Ben")).toHaveText("5");
  const time = await clock.textContent();
  // Waits for the clock to tick on after Ben's turn, which gives the unknowing tab time to save
  // its older state over it.
  await expect(clock).not.toHaveText(time!);
  await other.reload();
  await expect(score(other, "Ben")).toHaveText("5");
});

test("a game deleted in one tab is gone from the history that waits in another", async ({
  page,
  context,
}) => {
  await openWith(page, "/history", stored(gameOf(2, { counter: "Old" }), gameOf(2, { counter: "Kept" })));
  await expect(button(page, /Old/)).toBeVisible();
  await tab(page, "Settings").tap();
  // The history is hidden but still there, so it must notice the deletion when it is shown again.
  await expect(button(page, /Old/)).toBeHidden();

  const other = await context.newPage();
  await other.goto("/history");
  await button(other, "enable games selection").tap();
  await button(other, /Old/).tap();
  await button(other, "delete selected games").tap();
  await answer(other, "Yes");
  await expect(button(other, /Old/)).toHaveCount(0);

  await tab(page, "History").tap();
  await expect(button(page, /Kept/)).toBeVisible();
  await expect(button(page, /Old/)).toHaveCount(0);
});

test("turns without room in the storage are kept once a game is deleted", async ({ page }) => {
  const [old, current] = [
    gameOf(2, { counter: "Old", updatedAt: "Mon, 01 Jan 2024 10:00:00 GMT" }),
    gameOf(3),
  ];
  await openWith(page, "/counter", stored(old, current));
  // The failed save is told to developers, too.
  page.removeAllListeners("console");
  await expect(score(page, "Ada")).toBeVisible();
  await page.evaluate(() => {
    // Tries 4,194,304 characters, then half as many, down to 1. Whatever fits stays, which leaves
    // next to no room for a save.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filler ${size}`, "x".repeat(size));
      } catch {}
    }
  });
  await points(page, "+10", "Ada").tap();
  await page.getByText("Unable to save games.").tap();

  await tab(page, "History").tap();
  await button(page, "enable games selection").tap();
  await button(page, /Old/).tap();
  await button(page, "delete selected games").tap();
  await answer(page, "Yes");
  await expect(button(page, /Old/)).toHaveCount(0);
  // Loads the page anew, so the 10 can only come from the storage: the turn was saved after the
  // deletion made room.
  await page.goto("/counter");
  await expect(score(page, "Ada")).toHaveText("10");
});
