// Typing in a form of twelve players, and the way from there to the counter.
import { median, openApplication, timeToFrame } from "./browser.mjs";

export const benchForms = async (browser, address) => {
  const { page, slowDown } = await openApplication(browser, address, {
    settings: { numberOfPlayersValue: 12 },
  });

  await slowDown(4);
  await page.getByPlaceholder("Player 6 Name?").focus();
  const keystrokes = [];
  for (const letter of "Maximilian") {
    keystrokes.push(await timeToFrame(page, "input", () => page.keyboard.press(letter)));
  }
  await slowDown(1);

  const launches = [];
  for (let launch = 0; launch < 5; launch++) {
    const isCounterThere = () =>
      [...document.querySelectorAll("[role=button]")].some(
        (button) => button.ariaLabel?.startsWith("+1 points") && button.checkVisibility(),
      );
    const start = page.getByRole("button", { name: "Let's Start!" });
    launches.push(await timeToFrame(page, "pointerup", () => start.tap(), isCounterThere));
    await page.getByRole("tab", { name: "New Game" }).tap();
    await start.waitFor();
    await page.waitForTimeout(700);
  }

  await page.context().close();
  return [
    ["A letter typed among twelve players", 4, median(keystrokes)],
    ["Launch to the counter's first frame", 1, launches[0]],
    ["… and the next times", 1, median(launches.slice(1))],
  ];
};
