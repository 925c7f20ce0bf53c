// Typing in a form of twelve players, the list of games, and the way from there to the counter.
import { median, openApplication, timeToFrame } from "./browser.mjs";

/**
 * Typing and the list of games are timed with the processor slowed four times, the launches at its
 * own speed. That's why the slowdown is switched three times on the way, and why the two launch
 * rows name none.
 */
export const benchForms = async (browser, address) => {
  const { page, slowDown } = await openApplication(browser, address, {
    settings: { numberOfPlayersValue: 12 },
  });

  await slowDown(4);
  await page.getByPlaceholder("Player 6 Name?").focus();
  const keystrokes = [];
  // Each key press is timed by itself, so the median of ten letters drops a single slow one.
  for (const letter of "Maximilian") {
    keystrokes.push(await timeToFrame(page, "input", () => page.keyboard.press(letter)));
  }
  await slowDown(1);
  // Nobody fills a form faster; the counter's code is loaded meanwhile.
  await page.waitForTimeout(2000);

  // The first launch is reported alone and the median of the other four beside it, so a cost paid
  // once doesn't hide in the average.
  const launches = [];
  for (let launch = 0; launch < 5; launch++) {
    // Runs inside the page, so it can't use variables from here. A button that is in the document
    // but hidden doesn't count yet.
    const isCounterThere = () =>
      [...document.querySelectorAll("[role=button]")].some(
        (button) => button.ariaLabel?.startsWith("+1 points") && button.checkVisibility(),
      );
    const start = page.getByRole("button", { name: "Let's Start!" });
    launches.push(await timeToFrame(page, "pointerup", () => start.tap(), isCounterThere));
    // Going back to the form makes the next round a launch again; the start button has to be there
    // before it can be tapped.
    await page.getByRole("tab", { name: "New Game" }).tap();
    await start.waitFor();
    await page.waitForTimeout(700);
  }

  await slowDown(4);
  const lists = [];
  const picks = [];
  const areGamesThere = () => document.querySelector("[role=dialog] [role=checkbox]") !== null;
  // True as soon as any input holds the name, so the reset at the end of a round has to empty that
  // input. Otherwise the next pick would count as finished at once.
  const isGameThere = () => [...document.querySelectorAll("input")].some(({ value }) => value === "Abyss™");
  for (let pick = 0; pick < 5; pick++) {
    const list = page.getByRole("button", { name: "Show explanations for this field." }).first();
    lists.push(await timeToFrame(page, "pointerup", () => list.tap(), areGamesThere));
    // Someone has to find the game.
    await page.waitForTimeout(1500);
    const game = page.getByRole("button", { name: "Abyss™" });
    picks.push(await timeToFrame(page, "pointerup", () => game.tap(), isGameThere));
    await page.getByRole("button", { name: "reset settings" }).tap();
  }

  await page.context().close();
  return [
    { what: "A letter typed in a form of twelve players", slowdown: 4, value: median(keystrokes) },
    { what: "Launch to the counter's first frame", value: launches[0] },
    { what: "… and the next times", value: median(launches.slice(1)) },
    { what: "The list of games", slowdown: 4, value: median(lists) },
    { what: "A game picked from it", slowdown: 4, value: median(picks) },
  ];
};
