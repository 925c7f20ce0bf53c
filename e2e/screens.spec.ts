/*
 * Draws the application's screens in several sizes and color schemes and expects layoutFaults, run
 * inside the page, to report an empty list. Further tests cover a desktop window that shrinks
 * while typing, and a long Hindi name.
 */
import { layoutFaults } from "./layoutFaults";
import { button, expect, gameOf, openWith, score, stored, tab, test } from "./player";

/** What opens each screen, and a control that tells that it has been drawn. */
const screens = [
  { by: tab, name: "New Game", shows: "Let's Start!" },
  { by: tab, name: "Counter", shows: "-12345 score Dan" },
  { by: tab, name: "Charts", shows: /^Dan/ },
  { by: tab, name: "History", shows: /Rummy/ },
  { by: tab, name: "Settings", shows: "Right-Handed" },
  { by: button, name: "Players", shows: "12 up" },
  { by: button, name: "back", shows: "Right-Handed" },
  { by: button, name: "Settings", shows: "show Dice" },
];

for (const [width, height, colorScheme] of [
  [390, 844, "light"],
  [844, 390, "dark"],
  [820, 1180, "dark"],
  [1180, 820, "light"],
] as const) {
  test(`every screen fits ${width} x ${height} points, ${colorScheme}`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    await page.emulateMedia({ colorScheme });
    const game = gameOf(4, { counter: "Rummy" });
    // The last entry is the score shown, so the counter has to find room for -12345.
    for (const player of game.players) player.scores = [0, 250, -12345];
    await openWith(page, "/", stored(game));
    // The order matters: each step starts on the screen that the one before has opened, as with
    // "back" after "Players".
    for (const { by, name, shows } of screens) {
      await by(page, name).tap();
      await button(page, shows).waitFor();
      // Rows may still be growing into their places.
      await expect.poll(() => page.evaluate(layoutFaults), name).toEqual([]);
    }
  });
}

test.describe("at a desk", () => {
  // Without touch the browser context refuses tap, hence click below.
  test.use({ hasTouch: false, viewport: { width: 1280, height: 900 } });

  test("a window made lower while typing has no keyboard, and the cards fit it", async ({ page }) => {
    await openWith(page, "/", {});
    await page.getByPlaceholder(/^Number of Players/).fill("2");
    await page.getByPlaceholder("Player 2 Name?").fill("Ben");
    // Takes 300 points of height away while a field has the focus, much as a keyboard would.
    await page.setViewportSize({ width: 1280, height: 600 });
    await button(page, "Let's Start!").click();
    await expect(score(page, "Ben")).toBeInViewport({ ratio: 1 });
  });
});

test.describe("in Hindi", () => {
  test.use({ locale: "hi-IN" });

  test("a long name is never cut within a letter", async ({ page }) => {
    const game = gameOf(3);
    // Devanagari writes vowel signs and joined consonants as several code points, so a cut between
    // two of them can split a letter.
    game.players[0]!.name = "प्रियंका चोपड़ा जोनास";
    await openWith(page, "/counter", stored(game));
    await button(page, "प्रियंका चोपड़ा जोनास").waitFor();
    await expect.poll(() => page.evaluate(layoutFaults)).toEqual([]);
  });
});
