/*
 * Exercises what can be done with games that are already in storage: search, open, chart, share by
 * QR code, select, delete, export and import. Most tests start from the same four records, which
 * openWith puts into local storage before the application loads. Playwright gives each test a
 * fresh browser context, so a deletion in one test leaves the others their four games.
 */
import type { Locator } from "@playwright/test";
import { answer, button, expect, gameOf, heading, hold, openWith, score, stored, tab, test } from "./player";

/**
 * The number of scores decides the number of players. Each gets the entries 0, 5 and their own
 * score, so Hearts with 31, 26, 44 gives Cleo [0, 5, 44].
 */
const played = (counter: string, ...scores: number[]) => {
  const game = gameOf(scores.length, { counter, status: false, duration: 3_600_000 });
  for (const [index, player] of game.players.entries()) player.scores = [0, 5, scores[index]!];
  return game;
};

const games = stored(
  played("Rummy", 120, 80),
  played("Hearts", 31, 26, 44),
  played("Darts", 501, 487),
  played("", 7, 9),
);

test("an old game is found, opened, shared and charted", async ({ page }) => {
  await openWith(page, "/history", games);
  // Ada is the first name in every stored game, so this matches all four cards. The locator is
  // looked up anew on each use: once the search leaves one card, it stands for that card alone, as
  // hold and tap need.
  const cards = button(page, /Ada \(/);
  await expect(cards).toHaveCount(4);
  await page.getByPlaceholder("Search in 4 Games").fill("heart");
  await expect(cards).toHaveCount(1);

  await hold(cards, button(page, "qrcode"));
  await button(page, "qrcode").tap();
  await expect(page.getByText("On the other device")).toBeVisible();
  await page.getByText("On the other device").tap();
  await expect(page.getByText("On the other device")).toHaveCount(0);

  await cards.tap();
  await expect(score(page, "Cleo")).toHaveText("44");
  await tab(page, "Charts").tap();
  await expect(heading(page, "Scores")).toBeVisible();
  await expect(button(page, "Cleo 44")).toBeVisible();
  await button(page, "switch data").tap();
  await expect(heading(page, "Points")).toBeVisible();
  // The points are the step from the entry before: 44 - 5 = 39.
  await expect(button(page, "Cleo 39")).toBeVisible();
});

test("a card left turned over lies on its front again before one comes back", async ({ page }) => {
  await openWith(page, "/history", games);
  // A lookup by role would pass over an element hidden from assistive technology; one by label
  // still finds it while another tab is shown.
  const qrCode = page.getByLabel("qrcode", { exact: true });
  await hold(button(page, /Rummy/), qrCode);
  await expect(qrCode).toHaveAttribute("tabindex", "0");
  await tab(page, "Settings").tap();
  await expect(qrCode).toHaveAttribute("tabindex", "-1");
  await tab(page, "History").tap();
  await expect(page.getByPlaceholder("Search in 4 Games")).toBeVisible();
});

for (const [width, height] of [
  [360, 640],
  [640, 360],
] as const) {
  test(`twelve players' code keeps its size on ${width} x ${height} points`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    await openWith(page, "/history", stored(played("Rummy", ...Array(12).fill(-12345))));
    const card = button(page, /Rummy/);
    await hold(card, button(page, "qrcode"));
    await button(page, "qrcode").tap();
    const dialog = page.getByRole("dialog");
    const boxOf = async (target: Locator) => (await target.boundingBox())!;
    // The dialog may still be growing when it first appears, so its size is polled.
    await expect.poll(async () => (await boxOf(dialog.locator("svg").last())).height).toBeGreaterThan(250);
    const hint = dialog.getByText("On the other device");
    // On the ancestor axis [1] is the nearest match, here the closest element around the hint that
    // has a tabindex.
    const frame = await boxOf(hint.locator("xpath=ancestor::*[@tabindex][1]"));
    const { y, height: heightOfHint } = await boxOf(hint);
    expect(y + heightOfHint).toBeLessThan(frame.y + frame.height);
  });
}

test("where the browser has no camera for the scanner, it says where to allow it", async ({ page }) => {
  await openWith(page, "/history", games);
  await button(page, "Import a game").tap();
  await button(page, "Allow").tap();
  await expect(page.getByText("in your browser's settings")).toBeVisible();
});

test("chosen games are deleted, the others stay", async ({ page }) => {
  await openWith(page, "/history", games);
  await button(page, "enable games selection").tap();
  await button(page, /Rummy/).tap();
  await button(page, /Darts/).tap();
  await button(page, "delete selected games").tap();
  await answer(page, "Yes");
  await expect(page.getByText("2 games deleted")).toBeVisible();
  // openWith wrote the records once, not at every load, so the reload shows what the deletion left
  // in storage: 4 - 2 = 2 games.
  await page.reload();
  await expect(button(page, /Hearts/)).toBeVisible();
  await expect(button(page, /Ada \(/)).toHaveCount(2);
});

test("all games move to another device in one file", async ({ page }) => {
  await openWith(page, "/settings", games);
  // Listening has to begin before the tap, or the event could pass unnoticed. The same holds for
  // the file chooser below.
  const download = page.waitForEvent("download");
  await button(page, "Export").tap();
  const file = await (await download).path();
  await button(page, "Delete").tap();
  await answer(page, "Yes");
  await tab(page, "History").tap();
  await expect(page.getByText("No game played.")).toBeVisible();

  await tab(page, "Settings").tap();
  const picker = page.waitForEvent("filechooser");
  await button(page, "Import").tap();
  await (await picker).setFiles(file);
  await page.getByText("The games have been imported.").tap();
  await tab(page, "History").tap();
  await expect(button(page, /Ada \(/)).toHaveCount(4);
  await button(page, /Darts/).tap();
  await expect(score(page, "Ada")).toHaveText("501");
});
