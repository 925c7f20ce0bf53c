import { answer, button, expect, openWith, startGame, test, typeInto } from "./player";

test("the crew of Skull King bids, and agrees on the cards of a round", async ({ page }) => {
  await openWith(page, "/", {});
  await typeInto(page.getByPlaceholder(/^Game name/i), "Skull King");
  await startGame(page, ["Ada", "Ben"]);
  const field = (label: string) => page.getByRole("textbox", { name: label, exact: true });
  const score = (text: string) => page.getByText(text, { exact: true });

  // A touch anywhere in a player's round leads to the bid, the next one to the tricks.
  const { x, y, height } = (await field("Round 1, Bid, Ada").boundingBox())!;
  for (const entry of ["0", "0"]) {
    await page.touchscreen.tap(x + 80, y + 2.4 * height);
    await page.keyboard.type(entry);
  }
  await expect(field("Round 1, Tricks, Ada")).toHaveValue("0");

  // A touch on a field leads there, whatever is entered already.
  await typeInto(field("Round 1, Bid, Ben"), "3");
  await typeInto(field("Round 1, Tricks, Ben"), "1");
  await typeInto(field("Round 1, Bonus points, Ben"), "-20");
  await typeInto(field("Round 1, Bid, Ben"), "2");
  await expect(field("Round 1, Tricks, Ben")).toHaveValue("1");
  await expect(score("-30")).toHaveCount(2);

  // Whoever bids nothing wins or loses by the cards dealt, which are typed once for all.
  await typeInto(field("Round 1, Cards"), "3");
  await typeInto(field("Round 2, Bid, Ben"), "0");
  await typeInto(field("Round 2, Tricks, Ben"), "0");
  await typeInto(field("Round 2, Cards"), "7");
  // The points, their total with the bonus, and the running total.
  await expect(score("30")).toHaveCount(3);
  await expect(score("70")).toHaveCount(2);
  await expect(score("40")).toHaveCount(1);

  await button(page, "Clear all entries?").tap();
  await answer(page, "Yes");
  await expect(field("Round 1, Cards")).toHaveValue("");
  await expect(score("30")).toHaveCount(0);
});
