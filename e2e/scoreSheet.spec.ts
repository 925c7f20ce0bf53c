/*
 * Fills in the score sheets that certain games have in place of plain counting, and checks
 * entries, totals and focus. Most tests store a game whose counter names the sheet and whose
 * scores are blank or preset, then open the counter directly; the first one starts its game
 * through the form. Cells are found by accessible names made of row and player, such as "Blue
 * cards, Ada". Where the exact spot of a press matters, the tests measure a cell and press at
 * coordinates, since a locator's tap goes to the middle.
 */
import {
  answer,
  button,
  expect,
  expectAboveKeyboard,
  gameOf,
  openWith,
  pullDown,
  secondTapIsOver,
  startGame,
  stored,
  tab,
  test,
  typeInto,
  withKeyboard,
} from "./player";

test("friends count a published game on its own sheet", async ({ page }) => {
  await openWith(page, "/", {});
  // The name comes first, because startGame ends by pressing the launch button.
  await typeInto(page.getByPlaceholder(/^Game name/i), "7 Wonders Architects");
  await startGame(page, ["Ada", "Ben"]);

  const field = (row: string, player: string) => page.getByRole("textbox", { name: `${row}, ${player}` });
  const total = (text: string) => page.getByText(text, { exact: true });
  await typeInto(field("Blue cards", "Ada"), "12");
  await typeInto(field("Cat pawn", "Ada"), "3");
  await typeInto(field("Cat pawn", "Ben"), "40");
  // As a screen reader says them.
  for (const text of ["Total, Ada: 15", "Total, Ben: 40"])
    await expect(page.getByRole("img", { name: text })).toBeVisible();

  // The fields follow one another down a player's column.
  await field("Stages of your Wonder", "Ada").tap();
  await expect(field("Stages of your Wonder", "Ada")).toBeFocused();
  await page.keyboard.press("Tab");
  // Tab goes to Ada's next row, not across to Ben's field in the same row.
  await expect(field("Cat pawn", "Ada")).toBeFocused();

  await page.reload();
  await expect(field("Blue cards", "Ada")).toHaveValue("12");

  await tab(page, "History").tap();
  // Ben stands first with the higher total, although Ada was entered first.
  await expect(page.getByText("Ben (40), Ada (15)")).toBeVisible();
  await tab(page, "Counter").tap();

  await expect(page.getByText("Game in progress")).toBeVisible();
  // The banner comes in anew with its screen, and nobody pulls sooner.
  await secondTapIsOver(page);
  await pullDown(page);
  await expect(page.getByText("Game in progress")).toBeHidden();

  await button(page, "Clear all entries?").tap();
  await answer(page, "Yes");
  await expect(field("Blue cards", "Ada")).toHaveValue("");
  await expect(total("15")).toBeHidden();
  await expect(button(page, "Clear all entries?")).toBeHidden();
});

test("a score sheet that a weak network didn't bring comes a little later", async ({ context }) => {
  // A page of its own, as the browser reports the failure.
  const page = await context.newPage();
  // True until the first request for the sheet's script, which is aborted; later requests go
  // through. The test therefore fails the download exactly once.
  let isCutOff = true;
  await page.route(/ScoreSheet-.*\.js/, (route) => {
    if (!isCutOff) return route.continue();
    isCutOff = false;
    return route.abort();
  });
  const game = gameOf(2, { counter: "7 Wonders Architects" });
  game.players = game.players.map((player) => ({ ...player, scores: Array(6).fill("") }));
  await openWith(page, "/counter", stored(game));
  await expect(page.getByRole("textbox")).toHaveCount(10);
  // Without this the test would also pass if the pattern matched no request and nothing had been
  // cut off.
  expect(isCutOff).toBe(false);
});

test("guests of New York Slice tick their slices, and anchovies cost them points", async ({ page }) => {
  const game = gameOf(2, { counter: "New York Slice" });
  game.players = game.players.map((player) => ({ ...player, scores: [...Array(12).fill(""), 0] }));
  await openWith(page, "/counter", stored(game));

  const slice = (text: string) => page.getByRole("checkbox", { name: `${text}, Ada` });
  // 11 and 9 stay ticked, while the second tap on 3 takes its tick away again. With -4 typed
  // below, the total is 11 + 9 - 4 = 16.
  await slice("11").tap();
  await slice("3").tap();
  await slice("3").tap();
  await slice("9").tap();
  await typeInto(page.getByRole("textbox", { name: "Eaten − Collected, Ada" }), "-4");
  await expect(page.getByText("16", { exact: true })).toBeVisible();

  await page.reload();
  await expect(slice("11")).toBeChecked();
  await expect(slice("3")).not.toBeChecked();
  // The cards of seats that nobody has take no entries.
  await expect(page.getByRole("textbox")).toHaveCount(4);
});

test("Yatzy players tap their dice in, and cross out what never came", async ({ page }) => {
  const game = gameOf(2, { counter: "Yatzy" });
  game.players = game.players.map((player) => ({ ...player, scores: Array(17).fill("") }));
  await openWith(page, "/counter", stored(game));

  const category = (text: string) => page.getByRole("button", { name: `${text}, Ada:` });
  const tapTimes = async (text: string, times: number) => {
    for (let count = 0; count < times; count++) await category(text).tap();
  };
  // Each tap adds one die: five sixes make 30, five fives 25 and four twos 8, which is 63 and just
  // earns the bonus. The second tap on Yatzy crosses it out with 0. With 17 for Chance the total
  // is 63 + 35 + 17 = 115.
  await tapTimes("Sixes", 5);
  await tapTimes("Fives", 5);
  await tapTimes("Twos", 4);
  await tapTimes("Yatzy", 2);
  await typeInto(page.getByRole("textbox", { name: "Chance, Ada" }), "17");
  await expect(category("Yatzy")).toHaveText("0");
  // 63 in the upper part bring a bonus of 35.
  await expect(page.getByText("115", { exact: true })).toBeVisible();

  // After four taps before, the seventh in all brings the cell round to empty. The upper part
  // falls to 55 and loses the bonus, so 55 + 17 = 72 remains.
  await tapTimes("Twos", 3);
  await expect(category("Twos")).toHaveText("");
  await expect(page.getByText("72", { exact: true })).toBeVisible();
});

test("a tap on either half of Redwood's double cell types there", async ({ page }) => {
  const game = gameOf(2, { counter: "Redwood" });
  game.players = game.players.map((player) => ({ ...player, scores: [...Array(10).fill(""), 0] }));
  await openWith(page, "/counter", stored(game));

  const photos = page.getByRole("textbox", { name: "Photos, Ada" });
  // One press near the top of the cell and one near its bottom. The second round expects "8", not
  // "68", so coming back to a filled cell has to replace its number.
  for (const [share, points] of [
    [0.1, "6"],
    [0.9, "8"],
  ] as const) {
    const { x, y, width, height } = (await photos.boundingBox())!;
    await page.touchscreen.tap(x + width / 2, y + share * height);
    await page.keyboard.type(points);
    await expect(photos).toHaveValue(points);
    // Moves the focus away, so that the next round enters the cell afresh.
    await page.getByRole("textbox", { name: "Sun, Ada" }).tap();
  }
  // Its neighbours keep their own fields.
  // Penalties are lost without a minus.
  const penalties = page.getByRole("textbox", { name: "Penalties 2, Ada" });
  // Photos still holds 8, so a penalty of 3 gives 5 even before the field shows its minus. That
  // appears when the field is left. Typing 12 then replaces -3, and 8 - 12 = -4.
  await typeInto(penalties, "3");
  await expect(page.getByText("5", { exact: true })).toBeVisible();
  await page.getByRole("textbox", { name: "Sun, Ada" }).tap();
  await expect(penalties).toHaveValue("-3");
  await typeInto(penalties, "12");
  await expect(page.getByText("-4", { exact: true })).toBeVisible();
});

test("a number is corrected wherever its cell is tapped, and however often", async ({ page }) => {
  const game = gameOf(2, { counter: "Abyss" });
  game.players = game.players.map((player) => ({ ...player, scores: [12, "", "", "", 12] }));
  await openWith(page, "/counter", stored(game));

  const locations = page.getByRole("textbox", { name: "Locations, Ada" });
  // Measured once for both rounds, so the cell must not move while the test runs.
  const { x, y, width, height } = (await locations.boundingBox())!;
  const left = [x + 3, y + height / 2] as const;
  const middle = [x + width / 2, y + height / 2] as const;
  const tap = (place: readonly [number, number]) => page.touchscreen.tap(...place);
  const click = (place: readonly [number, number]) => page.mouse.click(...place, { delay: 80 });
  // No hand is faster from the field to the keys.
  const reachForKeys = () => page.waitForTimeout(100);

  // The first round uses touch and the second the mouse, which starts from the 9 that the first
  // one left. In both, the first press at the cell's edge must let 34 replace the old number.
  for (const press of [tap, click]) {
    await press(left);
    await reachForKeys();
    await page.keyboard.type("34");
    await expect(locations).toHaveValue("34");
    await press(left);
    // A second press in the same cell, right after the first. The two Backspaces clear 34 only if
    // the caret stands behind it or the number is selected; with the caret in front they would
    // remove nothing, and 934 would result.
    await press(middle);
    await reachForKeys();
    await page.keyboard.press("Backspace");
    await page.keyboard.press("Backspace");
    await page.keyboard.type("9");
    await expect(locations).toHaveValue("9");
    await page.getByRole("textbox", { name: "Lords, Ada" }).tap();
  }
});

test("every number typed with Tab between reaches its row", async ({ page }) => {
  const game = gameOf(2, { counter: "Agricola" });
  game.players = game.players.map((player) => ({ ...player, scores: Array(31).fill("") }));
  await openWith(page, "/counter", stored(game));

  const field = (row: string) => page.getByRole("textbox", { name: `${row}, Ada` });
  await field("Fields").tap();
  // Nothing waits between the keys, so a focus that moved late would put a digit into the wrong
  // row. 2 goes to Fields, 1 to Pastures and 4 to Grain.
  for (const count of ["2", "1", "4"]) {
    await page.keyboard.type(count);
    await page.keyboard.press("Tab");
  }
  await expect(field("Pastures")).toHaveValue("1");
  await expect(field("Grain")).toHaveValue("4");
});

test("a press low in a cell of Agricola counts in that row, not in the next", async ({ page }) => {
  const game = gameOf(2, { counter: "Agricola" });
  game.players = game.players.map((player) => ({ ...player, scores: Array(31).fill("") }));
  await openWith(page, "/counter", stored(game));

  const fields = page.getByRole("textbox", { name: "Fields, Ada" });
  const { x, y, width, height } = (await fields.boundingBox())!;
  // Browsers move a finger's tap to a field nearby, but not a mouse's click.
  await page.mouse.click(x + width / 2, y + 1.1 * height);
  await page.keyboard.type("4");
  await expect(fields).toHaveValue("4");
});

test("on a low phone a long sheet shows its totals, and the field that is typed in", async ({ page }) => {
  // It installs an init script, which works only for pages loaded afterwards, so it has to come
  // before openWith.
  await withKeyboard(page);
  await page.setViewportSize({ width: 360, height: 640 });
  const game = gameOf(2, { counter: "Fantasy Realms", status: true });
  game.players = game.players.map((player) => ({ ...player, scores: [...Array(25).fill(""), 87] }));
  await openWith(page, "/counter", stored(game));

  const total = page.getByText("87", { exact: true }).first();
  await total.waitFor();
  // The wheel turns whatever lies under the pointer, so the pointer is first put over the rows.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 1000);
  // What lies over the rows is no part of them.
  const isSeen = (text: Element) => {
    const { left, bottom } = text.getBoundingClientRect();
    // Looks just inside the text's lower left corner. Outside the viewport this gives null, which
    // contains answers with false.
    const onTop = document.elementFromPoint(left + 2, bottom - 2);
    let rows = text.parentElement!;
    // Climbs to the nearest ancestor that can scroll. There has to be one, or the loop would run
    // past the root and throw.
    while (!/auto|scroll/.test(getComputedStyle(rows).overflowY)) rows = rows.parentElement!;
    return rows.contains(onTop);
  };
  await expect.poll(() => total.evaluate(isSeen)).toBe(true);

  const name = page.getByText("Ada", { exact: true }).first();
  // The name's place before any field has the focus; it must be exactly the same after the
  // keyboard and its arrows have been used.
  const { y } = (await name.boundingBox())!;
  const last = page.getByRole("textbox", { name: /, Ada$/ }).last();
  await last.tap();
  await expectAboveKeyboard(last);
  // Browsers would scroll the whole screen to bring a field into view.
  await button(page, "down").tap();
  await button(page, "up").tap();
  expect((await name.boundingBox())!.y).toBe(y);
});
