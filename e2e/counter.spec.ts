/*
 * Plays the counter in a browser as friends around a table would, and checks the scores, places
 * and questions they see. A test usually stores a game, opens the counter on it, presses by
 * finger, pen, mouse or key, and reads the score back from the card. Points wait on the card
 * before they count, and meanwhile a second button shows the sum, so two buttons of one name mean
 * points that are still pending. Where the wait itself matters, the test installs the page's clock
 * before the page opens, stops it, and lets time pass by hand.
 */
import type { Locator, Page } from "@playwright/test";
import {
  defaultCounterSettings,
  defaultGlobalSettingsForModernOS,
  SLUGS_TOOLTIP_TUTORIAL,
} from "@/core/constants";
import { en } from "@/translations/en";
import {
  answer,
  atOnce,
  button,
  card,
  drag,
  expect,
  finger,
  gameOf,
  hold,
  names,
  openWith,
  points,
  pullDown,
  score,
  secondTapIsOver,
  startGame,
  stored,
  tab,
  test,
} from "./player";

test("friends play a whole game", async ({ page }) => {
  await openWith(page, "/", {
    counterSettings: { ...defaultCounterSettings, delayBeforeAddingPointsValue: 10 },
  });
  await button(page, "Standard").tap();
  await page.getByPlaceholder("1 2 3 4 5 6 or 6").fill("sun moon");
  await startGame(page, ["Ada", "Ben", "Cleo"]);

  // The two taps gather into one pending sum, 5 + 1, whose button is then called +6; tapping that
  // one makes the sum count without the wait.
  await points(page, "+5", "Ada").tap();
  await points(page, "+1", "Ada").tap();
  await points(page, "+6", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("6");

  await points(page, "-10", "Ben").tap();
  // The pending sum of a minus stands before the button that made it, hence the first; for a plus
  // it is the last. The other button of that name would take off 10 more.
  await points(page, "-10", "Ben").first().tap();
  await expect(score(page, "Ben")).toHaveText("-10");
  // On a score that isn't zero, X asks first; Yes brings Ben from -10 back to 0.
  await points(page, "X", "Ben").tap();
  await answer(page, "Yes");
  await expect(score(page, "Ben")).toHaveText("0");

  const hundreds = button(page, /^\+\d00 points Cleo$/);
  // The hundreds appear while +1 is held down, so the hold has to last until their button is
  // there.
  await hold(points(page, "+1", "Cleo"), hundreds);
  await hundreds.tap();
  await expect(score(page, "Cleo")).toHaveText(/^\d00$/);

  const colorOf = (player: string) =>
    score(page, player)
      .locator("div")
      .evaluate((text) => getComputedStyle(text).color);
  // At 6 for Ada, 0 for Ben and some hundreds for Cleo, hers is the score with a colour of its
  // own.
  expect(await colorOf("Ada")).toBe(await colorOf("Ben"));
  expect(await colorOf("Cleo")).not.toBe(await colorOf("Ben"));

  const topOf = async (player: string) => (await score(page, player).boundingBox())!.y;
  // The cards take a moment to change places, so the first comparison is repeated until it holds.
  // Once Cleo is above Ada, Ada's place above Ben can be read directly.
  await expect.poll(async () => (await topOf("Cleo")) < (await topOf("Ada"))).toBe(true);
  expect(await topOf("Ada")).toBeLessThan(await topOf("Ben"));

  const ada = card(page, "Ada");
  await ada.getByRole("button", { name: "display dice" }).tap();
  await expect(ada).toContainText(/sun|moon/);
  // One button goes through the views: it now shows the face that was thrown, and its name already
  // announces the ranking as the next view.
  await expect(ada.getByRole("button", { name: /^(sun|moon) display ranking$/ })).toBeVisible();
  await points(page, "+10", "Ada").tap();
  await points(page, "+10", "Ada").last().tap();
  await button(page, "Points Ada").tap();
  // The card's texts are joined without a space: a 2, which fits her place behind Cleo, and then 6
  // + 10 = 16.
  await expect(ada).toContainText("216");

  await score(page, "Ada").tap();
  const clock = ada.getByRole("button", { name: /^\d+$/ });
  // Zero seconds don't match, so this waits until the stopwatch has really run.
  await expect(clock).toHaveText(/^0:0[1-9]$/);
  await ada.getByRole("button", { name: "stop stopwatch" }).tap();
  await clock.tap();
  await expect(score(page, "Ada")).toHaveText("16");
});

test("points entered just before the page is reloaded count", async ({ page }) => {
  await openWith(page, "/counter", stored(gameOf(4)));
  await points(page, "+10", "Dan").tap();
  // Two buttons prove that the points are still pending when the page is reloaded. Had they
  // counted already, the test would say nothing about the last moment.
  await expect(points(page, "+10", "Dan")).toHaveCount(2);
  await page.reload();
  await expect(score(page, "Dan")).toHaveText("10");
});

// A path that ends in a slash gets the id of the stored game appended; the others are opened as
// they are.
for (const { way, path, target } of [
  { way: "a new game", path: "/newGame", target: "Let's Start!" },
  { way: "a game played again", path: "/recreateGame/", target: "Let's Start Again!" },
  { way: "a game of the history", path: "/history", target: /Ada/ },
]) {
  test(`a double tap on the start of ${way} scores for nobody`, async ({ page }) => {
    const game = gameOf(5);
    // Installed before the page opens, so that the timers the page sets run on this clock.
    await page.clock.install();
    // A path that ends in a slash gets the id of the stored game appended; the others are opened
    // as they are.
    await openWith(page, path.endsWith("/") ? path + game.id : path, {
      ...stored(game, gameOf(5)),
      counterSettings: game.settings,
    });
    const { y } = (await button(page, target).last().boundingBox())!;
    // On a counting button, too, once the counter is there.
    const tap = () => page.touchscreen.tap(341, y + 11);
    // A card with pending points has no such button, so the number falls by one for each card that
    // was pressed.
    const untouchedCards = button(page, /^X points/);
    // Has to lie ahead of the page's time, as the clock can't be set back. From here on the page's
    // time stands still except in runFor.
    await page.clock.pauseAt(Date.now() + 60_000);
    await tap();
    // Makes sure that the counter has taken the place of the start button before the second tap
    // falls on the same spot.
    await expect(untouchedCards).toHaveCount(5);
    await tap();
    await expect(untouchedCards).toHaveCount(5);
    // No time has passed between the first two taps, so the second was ignored. After 400 ms a tap
    // at the same spot counts, and 5 untouched cards become 4.
    await page.clock.runFor(400);
    await tap();
    await expect(untouchedCards).toHaveCount(4);
  });
}

test("a double tap that closes a question scores for nobody", async ({ page }) => {
  await page.clock.install();
  await openWith(page, "/counter", stored(gameOf(5)));
  // Measured before the question opens: the same spot lies beside the dialog, where a tap closes
  // it, and on Ada's +5 once the dialog is gone.
  const { x, y } = (await points(page, "+5", "Ada").boundingBox())!;
  const tap = () => page.touchscreen.tap(x + 12, y + 12);
  const untouchedCards = button(page, /^X points/);
  await points(page, "X", "Cleo").tap();
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000);
  await tap();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await tap();
  await expect(untouchedCards).toHaveCount(5);
  const touch = await finger(page);
  // This touch begins right after the question closed and ends 400 ms later. It still scores
  // nothing, so what matters is when a press begins, not when it ends.
  await touch("touchStart", { x: x + 12, y: y + 12 });
  await page.clock.runFor(400);
  await touch("touchEnd");
  await expect(untouchedCards).toHaveCount(5);
  await tap();
  await expect(untouchedCards).toHaveCount(4);
});

test("a card that changes places takes no press meant for another, and loses none of its own", async ({
  page,
}) => {
  const game = gameOf(4);
  await page.clock.install();
  await openWith(
    page,
    "/counter",
    stored({ ...game, settings: { ...game.settings, displayOrderValue: "ranking" } }),
  );
  // The place is kept as numbers, since Ada's card will leave it and Cleo's will arrive there.
  const { x, y } = (await points(page, "+5", "Ada").boundingBox())!;
  const place = { x: x + 12, y: y + 12 };
  const pending = (player: string) => points(page, "+5", player);
  const touch = await finger(page);
  await page.clock.pauseAt(Date.now() + 60_000);
  await points(page, "+10", "Cleo").tap();
  // Cleo's 10 points count once 3000 ms are over. The finger goes down on Ada's button 100 ms
  // earlier, so that the cards change places under it.
  await page.clock.runFor(2900);
  await touch("touchStart", place);
  await page.clock.runFor(100);
  await expect.poll(async () => (await pending("Cleo").boundingBox())!.y).toBe(y);
  // Cleo's card now lies under the finger, but the press began on Ada's and must stay hers: Ada's
  // +5 becomes pending.
  await touch("touchMove", { x: place.x + 1, y: place.y });
  await touch("touchEnd");
  await expect(pending("Ada")).toHaveCount(2);

  // Cleo's card has only just arrived here, so it ignores this tap. Dan's card is last before and
  // after the change and takes one at once; Cleo's does so 400 ms later.
  await page.touchscreen.tap(place.x, place.y);
  await pending("Dan").tap();
  await expect(pending("Dan")).toHaveCount(2);
  await expect(pending("Cleo")).toHaveCount(1);
  await page.clock.runFor(400);
  await page.touchscreen.tap(place.x, place.y);
  await expect(pending("Cleo")).toHaveCount(2);
});

test("turns entered in two tabs of the browser all count", async ({ page, context }) => {
  await openWith(page, "/counter", stored(gameOf(3)));
  // A page of the same context shares the storage with the first, as a second tab does.
  const other = await context.newPage();
  await other.goto("/counter");
  await points(other, "+5", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("5");
  await points(page, "+10", "Ben").tap();
  await expect(score(other, "Ben")).toHaveText("10");
  // Both scores have to come out of the storage now, which shows that neither tab saved its own
  // turn over the other's.
  await page.reload();
  await expect(score(page, "Ada")).toHaveText("5");
  await expect(score(page, "Ben")).toHaveText("10");
});

test("two windows that show the same game leave it running for each other", async ({ page, context }) => {
  const game = gameOf(3);
  // With this setting the first press in each window asks whether to go on, which the loop below
  // answers.
  const settings = { ...game.settings, durationCalculationValue: true };
  await openWith(page, "/counter", stored({ ...game, settings }));
  const other = await context.newPage();
  await other.goto("/counter");
  for (const window of [page, other]) {
    // This press only raises the question. Its 5 points are not entered, or Ada would have 15
    // instead of 10 in the end.
    await points(window, "+5", "Ada").tap();
    await answer(window, "Yes");
    await secondTapIsOver(window);
  }
  // The windows take turns, so a window that had paused the game for the other would raise the
  // question again and the score would stay away.
  for (const [window, player] of [
    [page, "Ada"],
    [other, "Ben"],
    [page, "Cleo"],
  ] as const) {
    await points(window, "+10", player).tap();
    await expect(score(window, player)).toHaveText("10");
  }
});

test.describe("on a phone, whose browser zooms", () => {
  test.use({ isMobile: true });

  test("two players press at the same moment, slide apart, and both count", async ({ page }) => {
    await openWith(page, "/counter", stored(gameOf(3)));
    const [upper, lower] = await Promise.all(
      [points(page, "+5", "Ada"), points(page, "+10", "Cleo")].map((target) => target.boundingBox()),
    );
    // Playwright's own touchscreen taps with one finger, so two fingers at once need the browser's
    // debugging protocol.
    const session = await page.context().newCDPSession(page);
    const touch = (
      type: "touchStart" | "touchMove" | "touchEnd",
      ...touchPoints: { x: number; y: number }[]
    ) =>
      session.send("Input.dispatchTouchEvent", {
        type,
        touchPoints: touchPoints.map((point, id) => ({ ...point, id })),
      });
    // The upper finger goes up and the lower one down by the distance, so at 15 they are 30 pixels
    // further apart than at the start, much like the gesture that zooms.
    const apart = (distance: number) => [
      { x: upper!.x + 10, y: upper!.y + 20 - distance },
      { x: lower!.x + 10, y: lower!.y + 15 + distance },
    ];
    await atOnce(page, async () => {
      await touch("touchStart", ...apart(0));
      for (const distance of [5, 10, 15]) await touch("touchMove", ...apart(distance));
      // Without any points, the event says that both fingers have left the screen.
      await touch("touchEnd");
    });
    await expect(score(page, "Ada")).toHaveText("5");
    await expect(score(page, "Cleo")).toHaveText("10");
  });
});

// Each slide goes 16 pixels the way the list can't scroll: three cards fit on the screen, twelve
// scroll up and down.
for (const { direction, players, down, aside } of [
  { direction: "upright where all cards are seen", players: 3, down: 16, aside: 0 },
  { direction: "sideways on a list that scrolls", players: 12, down: 0, aside: 16 },
]) {
  test(`a tap that slides ${direction} counts`, async ({ page }) => {
    await openWith(page, "/counter", stored(gameOf(players)));
    const { x, y } = (await points(page, "+5", "Ada").boundingBox())!;
    await atOnce(page, () => drag(page, { x: x + 12, y: y + 12 }, down, aside));
    await expect(score(page, "Ada")).toHaveText("5");
  });
}

test("a pull that begins on a large button only pauses the game", async ({ page }) => {
  await page.setViewportSize({ width: 1024, height: 1366 });
  await openWith(page, "/counter", stored(gameOf(2)));
  const { x, y, height } = (await points(page, "+5", "Ada").boundingBox())!;
  // The pull starts 4 pixels below the button's upper edge and goes down 84, so it ends at 88.
  // Only on a button higher than that does it begin and end on the same one, as a press would.
  expect(height).toBeGreaterThan(90);
  await drag(page, { x: x + 50, y: y + 4 }, 84);
  // The pull itself must not press the button, which would ask this question at once; the tap
  // after it does.
  await expect(page.getByText("Resume Game?")).toHaveCount(0);
  await points(page, "+5", "Ada").tap();
  await expect(page.getByText("Resume Game?")).toBeVisible();
});

for (const { device, sendsTouches, sendsClick } of [
  { device: "a tablet", sendsTouches: true, sendsClick: false },
  { device: "a laptop", sendsTouches: false, sendsClick: true },
  { device: "a tablet that adds a click", sendsTouches: true, sendsClick: true },
]) {
  test(`the pen of ${device} counts once`, async ({ page }) => {
    await openWith(page, "/counter", stored(gameOf(3)));
    // The function runs in the page and can't see the test's variables, so both flags are handed
    // over as an argument. The first button is the counting one, since the pending sum comes after
    // it.
    const press = () =>
      points(page, "+5", "Ada")
        .first()
        .evaluate(
          (target, { sendsTouches, sendsClick }) => {
            const options = { bubbles: true, cancelable: true, detail: 1 };
            const pointer = (type: string) =>
              target.dispatchEvent(new PointerEvent(type, { ...options, pointerType: "pen" }));
            const touch = (type: string) => {
              if (!sendsTouches) return;
              const changedTouches = [new Touch({ identifier: 1, target })];
              // When a touch ends, it is no longer among the touches on the screen, but is still
              // named as the one that changed.
              const touches = type === "touchend" ? [] : changedTouches;
              target.dispatchEvent(new TouchEvent(type, { ...options, touches, changedTouches }));
            };
            pointer("pointerdown");
            touch("touchstart");
            pointer("pointerup");
            touch("touchend");
            // Browsers send a click as a pointer event, too, after the pointer and the touch have
            // ended.
            if (sendsClick) pointer("click");
          },
          { sendsTouches, sendsClick },
        );
    await press();
    await press();
    // Two presses of 5 make 10; a press that counted both as touch and as click would lead to
    // more.
    await expect(score(page, "Ada")).toHaveText("10");
  });
}

test("a pull pauses the game, and a press or another pull resumes it", async ({ page }) => {
  await openWith(page, "/counter", stored(gameOf(2)));
  await expect(score(page, "Ada")).toBeVisible();
  await pullDown(page);
  await points(page, "+5", "Ada").tap();
  await expect(page.getByText("Resume Game?")).toBeVisible();
  // No leaves the game paused, so it is the next pull that resumes it, and the tap after that
  // counts.
  await answer(page, "No");
  await pullDown(page);
  await points(page, "+5", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("5");
});

test.describe("with a mouse", () => {
  test.use({ hasTouch: false });

  // Moves in five steps, so that the page sees the mouse on its way down and not just at its end.
  const drawDown = async (page: Page, on: Locator) => {
    const { x, y } = (await on.boundingBox())!;
    await page.mouse.move(x + 5, y + 5);
    await page.mouse.down();
    await page.mouse.move(x + 5, y + 140, { steps: 5 });
    await page.mouse.up();
  };

  test("a drag pauses the game, from a button, a field or a name, and does nothing else", async ({
    page,
  }) => {
    await openWith(page, "/counter", stored(gameOf(2)));
    await drawDown(page, points(page, "+1", "Ada"));
    await points(page, "+1", "Ada").click();
    await expect(page.getByText("Resume Game?")).toBeVisible();
    // Neither the drag nor the click that raised the question may have scored.
    await expect(score(page, "Ada")).toHaveText("0");

    const game = gameOf(2, { counter: "Redwood", updatedAt: new Date().toUTCString() });
    game.players = game.players.map((player) => ({ ...player, scores: [...Array(10).fill(""), 0] }));
    await openWith(page, "/counter", stored(game));
    const banner = page.getByText("Swipe down to stop the timer");
    const field = page.getByRole("textbox", { name: "Animals, Ada" });
    for (const start of [page.getByText("Ada", { exact: true }), field]) {
      await expect(banner).toBeVisible();
      await drawDown(page, start);
      await expect(banner).toHaveCount(0);
      // A drag across text would normally mark it; the selection has to stay empty.
      expect(await page.evaluate(() => `${getSelection()}`)).toBe("");
      // A second drag resumes the game, so that the next round starts with the banner showing
      // again.
      await drawDown(page, field);
    }
    await field.click();
    await page.keyboard.type("4");
    await expect(field).toHaveValue("4");
  });

  test("a press whose release went to a menu is no drag, and the next click counts", async ({ page }) => {
    await openWith(page, "/counter", stored(gameOf(2)));
    const { x, y } = (await score(page, "Ada").boundingBox())!;
    // Only the press is sent and no release. The mouse then moves with no button down, which must
    // not be taken for a drag.
    await score(page, "Ada").dispatchEvent("pointerdown", {
      pointerType: "mouse",
      buttons: 1,
      clientX: x,
      clientY: y,
    });
    await page.mouse.move(x, y + 140, { steps: 5 });
    await points(page, "+1", "Ada").click();
    await expect(score(page, "Ada")).toHaveText("1");
  });
});

test("keys stay within a question, and go on where they were", async ({ page }) => {
  await openWith(page, "/counter", stored(gameOf(2, { status: false })));
  // On a paused game the first Enter only asks. Ada has 5 and not 10 at the end, as only the Enter
  // after the answer scores.
  await points(page, "+5", "Ada").press("Enter");
  await expect(page.getByRole("dialog")).toBeFocused();
  for (const name of ["close modal", "Yes"]) {
    await page.keyboard.press("Tab");
    await expect(button(page, name)).toBeFocused();
  }
  await page.keyboard.press("Enter");
  // The focus returns to the button that raised the question, so the same key can simply be
  // pressed again.
  await expect(points(page, "+5", "Ada")).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(score(page, "Ada")).toHaveText("5");
});

test("twelve players scroll down to the last card and the tabs", async ({ page }) => {
  await openWith(page, "/counter", stored(gameOf(12)));
  await expect(score(page, "Ada")).toBeInViewport({ ratio: 1 });
  await expect(tab(page, "Settings")).not.toBeInViewport();
  await tab(page, "Settings").scrollIntoViewIfNeeded();
  await expect(score(page, "Lou")).toBeInViewport({ ratio: 1 });
});

test("five players sit around the device lying on its side", async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await openWith(page, "/counter", stored(gameOf(5)));
  const seat = async (player: string) => {
    const { x, y } = (await score(page, player).boundingBox())!;
    // Rounded, so that fractions of a pixel don't make equal places differ.
    return { x: Math.round(x), y: Math.round(y) };
  };
  const [ada, ben, cleo, dan, eve] = await Promise.all(names.slice(0, 5).map(seat));
  // Ada and Ben share the upper row, Eve sits below Ada and Cleo below Ben. Dan is lowest, between
  // Eve and Cleo.
  expect([ben!.y, cleo!.x, eve!.x, eve!.y]).toEqual([ada!.y, ben!.x, ada!.x, cleo!.y]);
  expect(dan!.y).toBeGreaterThan(eve!.y);
  expect(dan!.x).toBeGreaterThan(eve!.x);
  expect(dan!.x).toBeLessThan(cleo!.x);
});

test("newcomers learn it from the tutorial, which leaves no trace", async ({ page }) => {
  await page.goto("/");
  await button(page, "First Random Player").tap();
  await startGame(page, ["Ada", "Ben", "Cleo"]);
  await button(page, "Exit the tutorial?").tap();
  await answer(page, "No");
  await secondTapIsOver(page);
  // Goes through the steps in the order of the constant. The 10 points have to be entered and then
  // confirmed in earlier steps than the one that reads the score.
  for (const slug of Object.values(SLUGS_TOOLTIP_TUTORIAL)) {
    // Line breaks and runs of spaces become single spaces, as in the name the browser gives the
    // button.
    const tooltip = button(page, en.Tutorial[slug].replace(/\s+/g, " "));
    await expect(tooltip).toBeInViewport({ ratio: 1 });
    // Ada's card is the one to try things out on.
    if (slug === "enterPointsDelay") await points(page, "+10", "Ada").tap();
    if (slug === "addPointsImmediately") await points(page, "+10", "Ada").last().tap();
    if (slug === "addZeroPoints") await expect(score(page, "Ada")).toHaveText("10");
    await tooltip.tap();
  }
  // The 10 points from the tutorial are gone again.
  await expect(score(page, "Ada")).toHaveText("0");
  await page.reload();
  await points(page, "+1", "Ben").tap();
  await expect(page.getByText("Resume Game?")).toBeVisible();
});

for (const { what, lastActive } of [
  { what: "below the screen", lastActive: 6 },
  { what: "nowhere yet", lastActive: -1 },
]) {
  test(`the tutorial goes on when the last turn was ${what}`, async ({ page }) => {
    const game = gameOf(8);
    // An index of -1 fits nobody, so no player is marked; 6 marks the seventh of eight.
    for (const [index, player] of game.players.entries()) player.isLastActivePlayer = index === lastActive;
    await openWith(page, "/counter", { ...stored(game), globalSettings: defaultGlobalSettingsForModernOS });
    for (const slug of Object.values(SLUGS_TOOLTIP_TUTORIAL).slice(0, 10)) {
      const tooltip = button(page, en.Tutorial[slug].replace(/\s+/g, " "));
      await expect(tooltip).toBeInViewport({ ratio: 1 });
      // The list may still be scrolling, and a tap would have to wait for it.
      await tooltip.press("Enter");
    }
  });
}
