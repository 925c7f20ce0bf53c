import { test as base, expect, type Locator, type Page } from "@playwright/test";
import { defaultCounterSettings, defaultGlobalSettingsForModernOS, playersColors } from "@/core/constants";
import type { CounterSettings, GameRecord } from "@/core/records";
import { makeGame, makePlayer } from "@/core/testing/games";

/** What the journeys have in common: players who look at the screen and touch it. */

export { expect };

/** A journey also fails when anything goes wrong that the players don't see. */
export const test = base.extend<{ noErrors: void }>({
  noErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on("pageerror", (error) => errors.push(error.message));
      page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
      await use();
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
  // Any file gives access to the storage before the application has started.
  await page.goto("/favicon.ico");
  await page.evaluate(
    (stored) => {
      for (const [key, record] of stored) localStorage.setItem(`pentarvo:${key}`, JSON.stringify(record));
    },
    Object.entries({ globalSettings: preferences, ...records }),
  );
  await page.goto(path);
};

/** A running game of the first names, to be stored. */
export const gameOf = (
  numberOfPlayers: number,
  settings: Partial<CounterSettings> = {},
  game: Partial<GameRecord> = {},
): GameRecord =>
  makeGame({
    players: names
      .slice(0, numberOfPlayers)
      .map((name, index) => makePlayer({ name, uuid: name, position: index + 1, color: playersColors[index] })),
    isStatusTimestamp: Date.now(),
    settings: { ...defaultCounterSettings, ...settings },
    ...game,
  });

/* Touches */

export const tab = (page: Page, name: string) => page.getByRole("tab", { name });
export const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
export const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
export const answer = (page: Page, text: "Yes" | "No") => button(page, text).tap();

/** Keeps a finger on it until something shows. */
export const hold = async (target: Locator, effect: Locator) => {
  const { mouse } = target.page();
  await target.hover();
  await mouse.down();
  await effect.waitFor();
  await mouse.up();
};

/* The counter */

/** One of a player's counting buttons, such as "+5". */
export const points = (page: Page, text: string, player: string) => button(page, `${text} points ${player}`);
export const score = (page: Page, player: string) =>
  page.getByRole("button", { name: new RegExp(`^-?\\d+\\s+score ${player}$`) });
