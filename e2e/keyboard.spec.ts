/*
 * Plays with the keyboard alone, from setting up a game to deleting it, and checks that the focus
 * can be seen and goes on where a player expects it. The tests walk with Tab, read the name of the
 * focused control in the page after each stop, and press a key once the wanted one is reached. On
 * the way every stop is also checked for being visible, so a walk fails at the first control that
 * hides the focus.
 */
import type { Page } from "@playwright/test";
import { button, expect, gameOf, openWith, score, stored, test } from "./player";

test.use({ hasTouch: false, viewport: { width: 1000, height: 900 } });

/** What has the focus, as a screen reader says it. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement as HTMLInputElement;
    // The body stands for no focus at all; its text would be that of the whole page.
    if (element === document.body) return "";
    // Only a missing label leads on to the placeholder, and only a missing placeholder to the
    // text.
    return element.ariaLabel ?? element.placeholder ?? element.textContent;
  });

/** Presses Tab until a control of this name has the focus; every stop on the way must be seen. */
async function tabTo(page: Page, name: string | RegExp, key = "Tab") {
  const isThere = async () => {
    // Texts on several lines are compared as one line, so a pattern can span them.
    const text = (await focused(page)).replaceAll("\n", " ");
    return typeof name === "string" ? text === name : name.test(text);
  };
  // If the focus is already there, no key is pressed. The limit of 80 stops turns a control that
  // Tab can't reach into a failure that names it, instead of an endless walk.
  for (let stops = 0; !(await isThere()); stops++) {
    expect(stops, `Tab stops before ${name}`).toBeLessThan(80);
    await page.keyboard.press(key);
    expect(await page.evaluate(isFocusSeen), `${await focused(page)} on the way to ${name}`).toBe(true);
  }
}

/**
 * Is sent to the page as source, so it may use only what the page has and nothing from this
 * module.
 */
const isFocusSeen = () => {
  const element = document.activeElement!;
  // From the last control the focus leaves the page, and comes back to the first.
  if (element === document.body) return true;
  // Input fields pass without an outline; other controls need one.
  const isOutlined = getComputedStyle(element).outlineStyle !== "none" || element instanceof HTMLInputElement;
  const isHidden = element.closest("[aria-hidden=true]") !== null;
  return isOutlined && !isHidden && element.checkVisibility({ opacityProperty: true });
};

/**
 * Walks forward from wherever the focus is, and past the last control it starts again at the
 * first.
 */
const press = async (page: Page, name: string | RegExp, key = "Enter") => {
  await tabTo(page, name);
  await page.keyboard.press(key);
};

test("a game on cards, from its set-up to its end, without a pointer", async ({ page }) => {
  await openWith(page, "/", {});
  await tabTo(page, /^Number of Players/);
  await page.keyboard.type("2");
  // The colour that is chosen closes its strip, and the name beside it is next.
  await press(page, "1 open color picker", "Space");
  await press(page, "1 teal");
  await tabTo(page, "Player 1 Name?");
  await page.keyboard.type("Ada");
  await page.keyboard.press("Tab");
  await tabTo(page, "Player 2 Name?");
  await page.keyboard.type("Ben");
  await tabTo(page, "Game Name?");
  await page.keyboard.type("Rummy");
  await press(page, "Let's Start!");

  await press(page, "+5 points Ben", "Space");
  await expect(score(page, "Ben")).toHaveText("5");
  await press(page, /^Game in progress/, "Space");
  await press(page, "Resume Game?");
  // What shows while a key could press it makes way for the mouse, which may press what lies under it.
  await tabTo(page, /^Game in progress/);
  await expect(page.getByText("Game in progress")).toBeVisible();
  // A press by mouse, which reaches the button although the notice was showing over it: 5 + 5 =
  // 10.
  await button(page, "+5 points Ben").click();
  await expect(page.getByText("Game in progress")).toHaveCount(0);
  await expect(score(page, "Ben")).toHaveText("10");

  await press(page, "History", "Space");
  await tabTo(page, /Rummy/);
  await page.keyboard.press("ContextMenu");
  await press(page, "qrcode");
  await expect(page.getByRole("dialog", { name: "Share this game" })).toBeVisible();
  await page.keyboard.press("Escape");
  // Closing the dialog gives the focus back to the game's row, where the next key opens its menu
  // again.
  await expect.poll(() => focused(page)).toMatch(/Rummy/);

  await page.keyboard.press("Shift+F10");
  await press(page, "modify");
  await tabTo(page, "Ada");
  await page.keyboard.type("Eve");
  await press(page, "back");
  await press(page, "Yes");
  await tabTo(page, /Rummy.*Eve/);

  await press(page, "enable games selection");
  await press(page, /Rummy/, "Space");
  await expect(button(page, /Rummy/)).toHaveAttribute("aria-pressed", "true");
  await press(page, "delete selected games");
  await expect(page.getByRole("dialog", { name: "Delete the Selected Game?" })).toBeVisible();
  await press(page, "Yes");
  await expect(button(page, /Rummy/)).toHaveCount(0);
});

test("a game on its score sheet, picked, counted and paused without a pointer", async ({ page }) => {
  await openWith(page, "/", {});
  await tabTo(page, /^Number of Players/);
  await page.keyboard.type("2");
  await tabTo(page, "Game Name?");
  await press(page, "Show explanations for this field.");
  await expect(page.getByRole("dialog", { name: "Score sheets" })).toBeVisible();
  await tabTo(page, "7 Wonders Architects™");
  // The row's checkbox is the stop right after its name.
  await page.keyboard.press("Tab");
  await page.keyboard.press("Space");
  await expect(page.getByRole("checkbox", { name: "7 Wonders Architects™", checked: true })).toBeVisible();
  // Its row gives way to one among the favourites, where the focus goes on.
  await expect(button(page, "7 Wonders Architects™").first()).toBeFocused();
  await press(page, "Abyss™");
  await press(page, "Let's Start!");

  await tabTo(page, /, Player 1$/);
  await page.keyboard.type("12");
  await page.keyboard.press("Tab");
  await page.keyboard.type("3");
  // 12 + 3, the total of the sheet.
  await expect(page.getByText("15", { exact: true })).toBeVisible();

  const banner = page.getByText("Swipe down to stop the timer");
  await press(page, /^Game in progress/, "Space");
  // Without the banner the clock is stopped; it comes back when the game resumes.
  await expect(banner).toHaveCount(0);
  await press(page, "Resume Game?");
  await expect(banner).toBeVisible();
});

test("Tab goes through a long history game by game, down and up again", async ({ page }) => {
  // Each game is 1e8 ms, a little over a day, older than the one before, so they are listed by
  // number. The full stop keeps "Evening 1." from matching Evening 10.
  const games = Array.from({ length: 40 }, (_, index) =>
    gameOf(2, { counter: `Evening ${index}.`, updatedAt: new Date(1e12 - index * 1e8).toUTCString() }),
  );
  await openWith(page, "/history", stored(...games));
  await page.getByPlaceholder("Search in 40 Games").focus();
  const evenings = games.map(({ counter }) => counter);
  // The way back starts on the last game, so that one is left out: 40 stops down, 39 up.
  for (const [key, seen] of [
    ["Tab", evenings],
    ["Shift+Tab", evenings.toReversed().slice(1)],
  ] as const) {
    for (const evening of seen) {
      await page.keyboard.press(key);
      // The list draws its rows with the frames; no player is faster than they.
      await page.evaluate(() => new Promise(requestAnimationFrame));
      await expect.poll(() => focused(page)).toContain(evening);
    }
  }
});

test("a help icon clicked further up moves neither the form nor the place where the keys go on", async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 600 });
  await openWith(page, "/", {});
  await tabTo(page, "add a die");
  const top = page.getByPlaceholder(/^Number of Players/);
  await page.mouse.move(640, 250);
  // Scrolls up again and again until the top of the form is in view, as one turn of the wheel may
  // not be enough.
  await expect(async () => {
    await page.mouse.wheel(0, -1000);
    await expect(top).toBeInViewport({ timeout: 1000 });
  }).toPass();

  await button(page, "Show explanations for this field.").first().click();
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.keyboard.press("Escape");
  // The keys go on from the control that had the focus before the click, not from the icon.
  await expect(button(page, "add a die")).toBeFocused();
  // As long as a way back would take.
  await page.waitForTimeout(700);
  // The focus went back to a control further down, yet the form must not scroll there.
  await expect(top).toBeInViewport();
  await page.keyboard.press("Tab");
  await expect(page.getByPlaceholder("1 2 3 4 5 6 or 6")).toBeFocused();
});
