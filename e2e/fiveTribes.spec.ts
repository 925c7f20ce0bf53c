/*
 * Fills in a score sheet by taps and keys, and checks which field takes each number and the total.
 */
import { dbGames } from "@/core/catalogue/games";
import { expect, gameOf, openWith, stored, test, typeInto } from "./player";

test("a tap on a disc of a score sheet types there, and one beside the discs on the first", async ({
  page,
}) => {
  const { name, scores } = dbGames.find(({ slug }) => slug === "five-tribes-the-djinns-of-naqala")!;
  const game = gameOf(2, { counter: name.en });
  // Each player gets a copy, so that they don't share the catalogue's list.
  game.players = game.players.map((player) => ({ ...player, scores: [...scores] }));
  await openWith(page, "/counter", stored(game));

  const field = (label: string) => page.getByRole("textbox", { name: `${label}, Ada` });
  for (const [place, points] of ["4", "6", "8"].entries()) {
    await typeInto(field(`Djinns, ${place + 1}`), points);
  }
  await expect(field("Djinns, 2")).toHaveValue("6");

  // With a keyboard, the next number goes into the next disc.
  await page.keyboard.press("Tab");
  await page.keyboard.type("1");
  await page.keyboard.press("Tab");
  await expect(field("Palm Trees [3]")).toHaveValue("1");

  const { x, y, height } = (await field("Palaces [5]").boundingBox())!;
  // One and a half heights below the field's upper edge, at its left side: beside the discs, so
  // the first one takes the number.
  await page.touchscreen.tap(x, y + 1.5 * height);
  await page.keyboard.type("2");
  await expect(field("Palaces [5]")).toHaveValue("2");
  // Djinns 4 + 6 + 8 = 18, one palm tree at 3 and two palaces at 5 make 31.
  await expect(page.getByText("31", { exact: true })).toBeVisible();
});
