import { expect, type Page, test } from "@playwright/test";
import { defaultCounterSettings, defaultGlobalSettings, playersColors } from "@/core/constants";
import type { CounterSettings, GameRecord } from "@/core/records";
import { makeGame, makePlayer } from "@/core/testing/games";

const names = ["Ada", "Ben", "Cleo", "Dan", "Eve", "Finn", "Gus", "Hana", "Ivo", "Jo", "Kim", "Lou"];

/** Opens the counter on a fresh game of the first names. */
const play = async (page: Page, numberOfPlayers: number, settings: Partial<CounterSettings> = {}) => {
  const players = names
    .slice(0, numberOfPlayers)
    .map((name, index) => makePlayer({ name, uuid: name, position: index + 1, color: playersColors[index] }));
  const game = makeGame({
    players,
    isStatusTimestamp: Date.now(),
    settings: { ...defaultCounterSettings, durationCalculationValue: false, ...settings },
  });
  await page.goto("/settings");
  await page.evaluate(
    ([stored, preferences]) => {
      localStorage.setItem("pentarvo:game", stored!);
      localStorage.setItem("pentarvo:globalSettings", preferences!);
    },
    [JSON.stringify(game), JSON.stringify({ ...defaultGlobalSettings, tutorial: false })],
  );
  await page.goto("/counter");
};

const storedGame = async (page: Page): Promise<GameRecord> =>
  JSON.parse((await page.evaluate(() => localStorage.getItem("pentarvo:game"))) ?? "{}");

const button = (page: Page, label: string, player: string) =>
  page.getByRole("button", { name: `${label} points ${player}`, exact: true }).first();
const score = (page: Page, player: string) =>
  page.getByRole("button", { name: new RegExp(`^-?\\d+\\s+score ${player}$`) });
const sayYes = (page: Page) => page.getByRole("button", { name: "Yes" }).tap();

test("friends play a game", async ({ page }) => {
  await play(page, 3);
  await button(page, "+5", "Ada").tap();
  await button(page, "+1", "Ada").tap();
  await button(page, "+6", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("6");

  await button(page, "-10", "Ben").tap();
  await expect(score(page, "Ben")).toHaveText("-10", { timeout: 5000 });
  await button(page, "X", "Ben").tap();
  await sayYes(page);
  await expect(score(page, "Ben")).toHaveText("0");

  const held = (await button(page, "+1", "Cleo").boundingBox())!;
  await page.mouse.move(held.x + held.width / 2, held.y + held.height / 2);
  await page.mouse.down();
  await button(page, "+200", "Cleo").waitFor();
  await page.mouse.up();
  await button(page, "+200", "Cleo").tap();
  await expect(score(page, "Cleo")).toHaveText("200");
  expect((await storedGame(page)).players.map(({ ranking }) => ranking)).toEqual([2, 3, 1]);
});

test("points entered just before the page is reloaded count", async ({ page }) => {
  await play(page, 4);
  await button(page, "+10", "Dan").tap();
  await page.reload();
  await expect(score(page, "Dan")).toHaveText("10");
});

test("a pull pauses the game, and the next press asks to resume it", async ({ page }) => {
  await play(page, 2);
  await button(page, "+5", "Ada").waitFor();
  await page.mouse.move(100, 100);
  for (let turn = 0; turn < 6; turn++) await page.mouse.wheel(0, -100);
  await expect.poll(async () => (await storedGame(page)).status).toBe(false);
  await button(page, "+5", "Ada").tap();
  await sayYes(page);
  await button(page, "+5", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("5", { timeout: 5000 });
});

test("twelve players scroll to the tab bar; five sit around the device lying on its side", async ({
  page,
}) => {
  await play(page, 12);
  const settingsTab = page.getByRole("tab", { name: "Settings" });
  await expect(settingsTab).not.toBeInViewport();
  await settingsTab.scrollIntoViewIfNeeded();
  await expect(score(page, "Lou")).toBeInViewport({ ratio: 1 });

  await page.setViewportSize({ width: 844, height: 390 });
  await play(page, 5);
  const place = async (player: string) => {
    const { x, y } = (await score(page, player).boundingBox())!;
    return { x: Math.round(x), y: Math.round(y) };
  };
  const [ada, ben, cleo, dan, eve] = await Promise.all(names.slice(0, 5).map(place));
  expect([ben!.y, cleo!.x, eve!.x, eve!.y]).toEqual([ada!.y, ben!.x, ada!.x, cleo!.y]);
  expect(dan!.y).toBeGreaterThan(eve!.y);
  expect(dan!.x).toBeGreaterThan(eve!.x);
  expect(dan!.x).toBeLessThan(cleo!.x);
});
