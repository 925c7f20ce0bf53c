// The score sheet with the most fields: opened from the tab bar, and typed in.
import { median, openApplication, timeToFrame } from "./browser.mjs";
import { storedGame } from "./games.mjs";

const name = "It's a Wonderful World: Corruption & Ascension";
const rows = 12;

export const benchSheet = async (browser, address) => {
  const { page, slowDown } = await openApplication(browser, address);
  const game = storedGame(0, { numberOfPlayers: 7, turns: 0 });
  for (const player of game.players) player.scores = [...Array(rows).fill(""), 0];
  await page.evaluate((stored) => localStorage.setItem(`pentarvo:${stored.id}`, JSON.stringify(stored)), {
    ...game,
    counter: name,
    settings: { ...game.settings, gameNameValue: name },
  });
  await page.goto(`${address}/settings`);
  const tab = (label) => page.getByRole("tab", { name: label });
  await tab("Counter").waitFor();
  // The sheets' code is loaded by then, as it is when players have filled in a form.
  await page.waitForTimeout(3000);
  const isDrawn = () => document.querySelectorAll("input").length >= 84;
  const opened = await timeToFrame(page, "pointerup", () => tab("Counter").tap(), isDrawn);

  const measured = [{ what: "A score sheet of 84 fields opened", value: opened }];
  for (const slowdown of [1, 4]) {
    await slowDown(slowdown);
    const keystrokes = [];
    for (const field of (await page.locator("input").all()).slice(0, 9)) {
      await field.focus();
      keystrokes.push(await timeToFrame(page, "keydown", () => page.keyboard.press("7")));
    }
    measured.push({ what: "A digit typed in it", slowdown, value: median(keystrokes) });
  }
  await page.context().close();
  return measured;
};
