import { randomUUID } from "node:crypto";
import { test as base, expect, type Locator, type Page } from "@playwright/test";
import { defaultCounterSettings, defaultGlobalSettingsForModernOS, playersColors } from "@/core/constants";
import type { GameRecord } from "@/core/records";
import { makeGame, makePlayer } from "@/core/testing/games";

/** What the journeys have in common: players who look at the screen and touch it. */

export { expect };

/** A journey also fails when anything goes wrong that the players don't see. */
export const test = base.extend<{ noErrors: undefined }>({
  noErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on("pageerror", (error) => errors.push(error.message));
      page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
      await use(undefined);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

/* Devices that have been used before */

export const names = ["Ada", "Ben", "Cleo", "Dan", "Eve", "Finn", "Gus", "Hana", "Ivo", "Jo", "Kim", "Lou"];

/** The settings of players who have been through the tutorial and the tours. */
const preferences = {
  ...defaultGlobalSettingsForModernOS,
  tutorial: false,
  tooltips: { charts: false, history: false },
};

/** Opens the application with these records in storage, by their keys. */
export const openWith = async (page: Page, path: string, records: Record<string, unknown>) => {
  // Any text file gives access to the storage before the application has started.
  await page.goto("/sw.js");
  await page.evaluate(
    (entries) => {
      for (const [key, record] of entries) localStorage.setItem(`pentarvo:${key}`, JSON.stringify(record));
    },
    Object.entries({ globalSettings: preferences, ...records }),
  );
  await page.goto(path);
};

/** A game of the first names, to be stored; its time runs on while the application is closed. */
export const gameOf = (numberOfPlayers: number, game: Partial<GameRecord> = {}): GameRecord =>
  makeGame({
    id: randomUUID(),
    players: names
      .slice(0, numberOfPlayers)
      .map((name, index) =>
        makePlayer({ name, uuid: randomUUID(), position: index + 1, color: playersColors[index] }),
      ),
    isStatusTimestamp: Date.now(),
    settings: {
      ...defaultCounterSettings,
      durationCalculationValue: false,
      numberOfPlayersValue: numberOfPlayers,
    },
    ...game,
  });

/** Games under their keys in storage. */
export const stored = (...games: GameRecord[]) => Object.fromEntries(games.map((game) => [game.id, game]));

/* Touches */

export const tab = (page: Page, name: string) => page.getByRole("tab", { name });
export const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
export const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });

/** Taps a field and types, as the on-screen keyboard does. */
export const typeInto = async (field: Locator, text: string) => {
  await field.tap();
  await field.page().keyboard.type(text);
};

/** A new counter, or what a dialog lay over, takes no press at first. Playwright would try again, and scroll for it. */
export const secondTapIsOver = (page: Page) => page.waitForTimeout(500);

/** Answers a question, and waits until what its dialog lay over can be pressed. */
export const answer = async (page: Page, text: "Yes" | "No") => {
  await button(page, text).tap();
  await expect(button(page, text)).toHaveCount(0);
  await secondTapIsOver(page);
};

type Point = { x: number; y: number };

/** Sends the touches of one finger. */
export const finger = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  return (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: Point[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
};

/** Lets a gesture take no time, so that on a busy machine it doesn't become a long press. */
export const atOnce = async (page: Page, gesture: () => Promise<unknown>) => {
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 10_000);
  await gesture();
  await page.clock.resume();
};

/** Keeps a finger on it until something shows. */
export const hold = async (target: Locator, effect: Locator) => {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  const touch = await finger(target.page());
  await touch("touchStart", { x: x + width / 3, y: y + height / 2 });
  // Waits for it to stand still.
  await effect.scrollIntoViewIfNeeded();
  await touch("touchEnd");
};

/** Draws a finger down the screen, or up, and to the side. */
export const drag = async (page: Page, { x, y }: Point, distance: number, aside = 0) => {
  const touch = await finger(page);
  await touch("touchStart", { x, y });
  for (const part of [0.15, 0.5, 1])
    await touch("touchMove", { x: x + part * aside, y: y + part * distance });
  await touch("touchEnd");
};

export const pullDown = (page: Page) => drag(page, { x: 100, y: 100 }, 140);

/** A phone whose keyboard covers the lower part of the screen while a field has the focus. */
export const withKeyboard = (page: Page) =>
  page.addInitScript(() => {
    const isTyping = () => document.activeElement instanceof HTMLInputElement;
    Object.defineProperty(VisualViewport.prototype, "height", {
      get: () => innerHeight - (isTyping() ? 300 : 0),
    });
    addEventListener("focusin", () => visualViewport!.dispatchEvent(new Event("resize")));
  });

/** Above the keyboard's own bar, too. */
export const expectAboveKeyboard = async (field: Locator) => {
  const bar = (await field.page().getByText("Close", { exact: true }).boundingBox())!;
  await expect
    .poll(async () => {
      const { y, height } = (await field.boundingBox())!;
      return y + height;
    })
    .toBeLessThan(bar.y);
};

/* New games */

export const startGame = async (page: Page, players: string[]) => {
  await page.getByPlaceholder(/^Number of Players/).fill(`${players.length}`);
  for (const [index, name] of players.entries()) {
    await page.getByPlaceholder(`Player ${index + 1} Name?`).fill(name);
  }
  await button(page, "Let's Start!").tap();
  await secondTapIsOver(page);
};

/* The counter */

/** One of a player's counting buttons, such as "+5". */
export const points = (page: Page, text: string, player: string) => button(page, `${text} points ${player}`);
export const score = (page: Page, player: string) =>
  page.getByRole("button", { name: new RegExp(`^-?\\d+\\s+score ${player}$`) });
export const card = (page: Page, player: string) =>
  page
    .locator("div", { has: points(page, "+1", player) })
    .filter({ has: button(page, new RegExp(`^(Average )?(Points|Scores) ${player}$`)) })
    .last();
