import { expect } from "@playwright/test";
import { dbGames } from "@/core/catalogue/games";
import { gameOf, openWith, stored, test } from "./player";

const slugs = process.env.GAMES!.split(",");
for (const game of dbGames.filter(({ slug }) => slugs.includes(slug))) {
  test(game.slug, async ({ page }) => {
    const record = gameOf(2, { counter: game.name.en });
    record.players = record.players.map((player) => ({ ...player, scores: [...game.scores] }));
    await openWith(page, "/counter", stored(record));
    const fields = page.getByRole("textbox", { name: /, Ada$/ });
    await fields.first().waitFor();
    const count = await fields.count();
    expect(count).toBe(game.scores.length - 1);
    let sum = 0;
    const names: string[] = [];
    const minus: number[] = [];
    for (let row = 0; row < count; row++) {
      const field = fields.nth(row);
      names.push((await field.getAttribute("aria-label"))!);
      await field.click();
      await page.keyboard.type("-12");
      const value = await field.inputValue();
      if (value === "-12") minus.push(row);
      sum += Number(value);
    }
    console.log(game.slug, sum, "minus:", minus.join(), names.map((n) => n.replace(", Ada", "")).join(" | "));
    await expect(page.getByText(String(sum).replace("-", "-"), { exact: true }).or(page.getByText(String(sum).replace("-", "−"), { exact: true })).first()).toBeVisible();
    await page.getByRole("button", { name: /clear all/i }).click();
    await page.getByRole("button", { name: /confirm|yes|ok|clear|delete/i }).last().click();
    await expect(fields.first()).toHaveValue("");
    await expect(fields.last()).toHaveValue("");
  });
}
