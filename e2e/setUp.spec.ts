/*
 * Covers the forms: starting a new game, changing or recreating a stored one, and scrolling and
 * focus while a phone's keyboard is open. The keyboard is simulated by withKeyboard, which makes
 * the visual viewport shorter while an input has the focus. Tests that guard against jumps note a
 * position first and compare it after the action, exactly where nothing may move and by polling
 * where a scroll takes time.
 */
import type { Page } from "@playwright/test";
import {
  answer,
  button,
  drag,
  expect,
  expectAboveKeyboard,
  gameOf,
  heading,
  hold,
  openWith,
  score,
  secondTapIsOver,
  startGame,
  stored,
  tab,
  test,
  typeInto,
  withKeyboard,
} from "./player";

test("three friends pick their game and start, however often they press", async ({ page }) => {
  await openWith(page, "/", {});
  await page.getByPlaceholder("Number of Players? (4)").fill("3");
  await expect(page.getByPlaceholder("Player 4 Name?")).toHaveCount(0);
  for (const [index, name] of ["Ada", "Ben", "Cleo"].entries()) {
    await page.getByPlaceholder(`Player ${index + 1} Name?`).fill(name);
  }
  await button(page, "Show explanations for this field.").first().tap();
  await button(page, "Agricola™").tap();
  await expect(page.getByPlaceholder("Game Name?")).toHaveValue("Agricola™");
  await secondTapIsOver(page);

  // The place is noted beforehand and pressed by coordinates. A second tap through the locator
  // would wait for a button that the first may already have taken off the screen.
  const launch = (await button(page, "Let's Start!").boundingBox())!;
  await page.touchscreen.tap(launch.x + 10, launch.y + 10);
  await page.touchscreen.tap(launch.x + 10, launch.y + 10);
  await expect(page).toHaveURL("/counter");

  await tab(page, "History").tap();
  // One card shows that the second press started no second game.
  await expect(button(page, /Agricola/)).toHaveCount(1);
  // Anyone may come first, but the order round the table has to stay: Ada, Cleo, Ben would match
  // none of the three.
  await expect(button(page, /Agricola/)).toContainText(/Ada.*Ben.*Cleo|Ben.*Cleo.*Ada|Cleo.*Ada.*Ben/);
});

test("a stored game is changed, then played again", async ({ page }) => {
  const game = gameOf(3, { counter: "Rummy" });
  // Gives the old game a score that tells it from its copy, where everybody starts at 0.
  game.players[1]!.scores = [0, 20];
  await openWith(page, "/history", stored(game));
  const card = button(page, /Rummy/);

  await hold(card, button(page, "modify"));
  await button(page, "modify").tap();
  await page.getByPlaceholder("Cleo").fill("Chloe");
  await button(page, "back").tap();
  await expect(page.getByText("Save Changes?")).toBeVisible();
  await answer(page, "Yes");
  await expect(card).toContainText("Chloe");

  await hold(card, button(page, "recreate"));
  await button(page, "recreate").tap();
  await expect(heading(page, "Recreate Game")).toBeVisible();
  await button(page, "Let's Start Again!").tap();
  for (const name of ["Ada", "Ben", "Chloe"]) await expect(score(page, name)).toHaveText("0");
  await tab(page, "History").tap();
  await expect(card).toHaveCount(2);
  // Both cards match Rummy by now, and a tap needs a single match; only the old game contains
  // Ben's 20.
  await card.filter({ hasText: "20" }).tap();
  await expect(score(page, "Ben")).toHaveText("20");
});

test("Enter in a field of a stored game focuses nothing in the history after it", async ({ page }) => {
  await openWith(page, "/", {});
  await startGame(page, ["Ada", "Ben"]);
  await tab(page, "History").tap();
  await hold(button(page, /Ada/), button(page, "modify"));
  await button(page, "modify").tap();
  await page.getByPlaceholder("Ada").tap();
  await page.keyboard.press("Enter");
  await page.goBack();
  await expect(page).toHaveURL("/history");
  // The check for no focus would pass at once, so a focus that is set late gets a second to show
  // itself.
  await page.waitForTimeout(1000);
  await expect(page.locator(":focus")).toHaveCount(0);
});

test("a scroll that begins on a field leaves it as it is", async ({ page }) => {
  await openWith(page, "/", {});
  const field = button(page, "Highest Score Wins");
  const { x, y } = (await field.boundingBox())!;
  await drag(page, { x: x + 10, y: y + 10 }, -100);
  // Half of the 100 points drawn is enough to tell that the form has scrolled.
  await expect.poll(async () => (await field.boundingBox())!.y).toBeLessThan(y - 50);
  // Had the drag switched the field, no button would bear this name any more and the tap would
  // find nothing.
  await field.tap();
  await expect(button(page, "Lowest Score Wins")).toBeVisible();
});

test("a browser that brings a field into view leaves the tabs where they are", async ({ page }) => {
  await openWith(page, "/", {});
  const { y } = (await tab(page, "Counter").boundingBox())!;
  // This scrolls every scrollable ancestor, not just the form, and so would shift the whole screen
  // if that could scroll.
  await page.getByPlaceholder("Player 1 Name?").evaluate((field) => field.scrollIntoView());
  expect((await tab(page, "Counter").boundingBox())!.y).toBe(y);
});

test("the last field comes above a phone's keyboard", async ({ page }) => {
  await withKeyboard(page);
  await openWith(page, "/defaultPlayers", {});
  const last = page.getByPlaceholder("Player 12 Name?");
  await last.tap();
  await expectAboveKeyboard(last);
});

test("the keyboard's arrows lead to every field, and the form's header stays", async ({ page }) => {
  await withKeyboard(page);
  await openWith(page, "/", {});
  const header = heading(page, "New Game");
  const { y } = (await header.boundingBox())!;
  const first = page.getByPlaceholder(/^Number of Players/);
  const last = page.getByPlaceholder("1 2 3 4 5 6 or 6");
  await first.tap();
  for (const [arrow, end] of [
    ["down", last],
    ["up", first],
  ] as const) {
    // Goes on until the arrow is disabled, so the end of the form has to disable it or the loop
    // won't stop.
    while (await button(page, arrow).isEnabled()) await button(page, arrow).tap();
    await expect(end).toBeFocused();
    await expectAboveKeyboard(end);
    expect((await header.boundingBox())!.y).toBe(y);
  }
});

// Each way moves the form's content down by a different kind of input, until the field drops out
// below.
for (const { way, scroll } of [
  { way: "a finger", scroll: (page: Page) => drag(page, { x: 195, y: 200 }, 600) },
  { way: "the wheel", scroll: (page: Page) => page.mouse.wheel(0, -600) },
  { way: "Page Up", scroll: (page: Page) => page.keyboard.press("PageUp") },
]) {
  test(`a form stays where ${way} scrolls it, though a field below has the focus`, async ({ page }) => {
    await openWith(page, "/defaultSettings", {});
    const field = page.getByPlaceholder("-10", { exact: true });
    // So low that the form comes up a little for it.
    await field.evaluate((element) => element.scrollIntoView({ block: "end" }));
    const top = async () => (await field.boundingBox())!.y;
    const low = await top();
    await field.tap();
    // Shows that the focus has moved the form up before the scroll begins; otherwise the test
    // could miss a form that returns to its field.
    await expect.poll(top).toBeLessThan(low);
    await page.mouse.move(195, 200);
    // Browsers drop a turn of the wheel just before the form stands still.
    await expect(async () => {
      // Scrolls again in each attempt until the field is out of view, so one lost turn of the
      // wheel doesn't fail the test.
      await scroll(page);
      await expect(field).not.toBeInViewport({ timeout: 1000 });
    }).toPass();
    // As long as a way back would take.
    await page.waitForTimeout(700);
    await expect(field).not.toBeInViewport();
  });
}

test("a letter typed right after the keyboard's arrow doesn't keep its field under the keyboard", async ({
  page,
}) => {
  await withKeyboard(page);
  await openWith(page, "/", {});
  await page.getByPlaceholder("Game Name?").tap();
  const last = page.getByPlaceholder("1 2 3 4 5 6 or 6");
  await expect(button(page, "down")).toBeVisible();
  // Asks for the focus itself, not whether the arrow is still enabled, so the letter follows as
  // soon as the field has it.
  while (!(await last.evaluate((field) => field === document.activeElement)))
    await button(page, "down").tap();
  await page.keyboard.type("1");
  await expectAboveKeyboard(last);
});

test("a launch from the keyboard drops what is refused; one that starts leaves the form at its top", async ({
  page,
}) => {
  await withKeyboard(page);
  await openWith(page, "/", {});
  const count = page.getByPlaceholder(/^Number of Players/);
  // One above the limit of 12, so the launch is refused: the field is emptied, the message goes
  // and the form stays open.
  await typeInto(count, "13");
  await expect(page.getByRole("alert")).toHaveText("Cannot exceed 12.");
  await button(page, "Let's Start!").first().tap();
  await expect(count).toHaveValue("");
  await expect(page.getByRole("alert")).toHaveCount(0);
  await expect(heading(page, "New Game")).toBeVisible();

  await page.getByPlaceholder("1 2 3 4 5 6 or 6").tap();
  // Makes sure that the form has really scrolled down; otherwise finding it at its top after the
  // launch would prove nothing.
  await expect(count).not.toBeInViewport();
  await button(page, "Let's Start!").first().tap();
  await expect(page).toHaveURL("/counter");
  await secondTapIsOver(page);
  await tab(page, "New Game").tap();
  await expect(count).toBeInViewport();
});

test("high contrast leaves the players' colours as they are", async ({ page }) => {
  await page.emulateMedia({ forcedColors: "active" });
  await openWith(page, "/newGame", {});
  const ofFirstPlayer = page.getByRole("button", { name: /^1\s/ });
  await ofFirstPlayer.first().tap();
  const colours = () =>
    ofFirstPlayer.evaluateAll((buttons) => {
      // With forced colors a browser replaces backgrounds by its system color unless the page opts
      // out, which would leave fewer different ones. Colors with transparency are reported as
      // rgba( and so are not counted.
      const shown = buttons.map((element) => getComputedStyle(element).backgroundColor);
      return new Set(shown.filter((colour) => colour.startsWith("rgb("))).size;
    });
  await expect.poll(colours).toBe(11);
});
