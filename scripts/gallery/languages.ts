/*
 * Registers one test for each pair of language and size, which photographs the application on a
 * single page. It goes through the main screens with a stored game first, then the tutorial, then
 * the score sheets of a few games, and storage is emptied before each of the latter. Texts that
 * are cut off are printed and don't fail the test, so the output has to be read. The pictures land
 * in gallery/, named by language, size and screen.
 */
import type { Page } from "@playwright/test";
import { dbGames } from "@/core/catalogue/games";
import { defaultGlobalSettingsForModernOS } from "@/core/constants";
import type { GameRecord } from "@/core/records";
import { layoutFaults } from "../../e2e/layoutFaults";
import { gameOf, openWith, stored, test } from "../../e2e/player";

/**
 * `LANGUAGES=de,ja npm run gallery` draws the screens in these languages, and prints what doesn't fit;
 * SIZES=360x640,412x915 as well
 */
const chosen = (name: string, byDefault: string) => (process.env[name] ?? byDefault).split(",");

/**
 * Games whose entries bring scores to fill a sheet with. A slug that isn't in the catalogue is
 * left out silently.
 */
const published = dbGames.filter(({ slug }) => ["earth", "lowlands", "a-feast-for-odin"].includes(slug));

/**
 * Tabs are taken by their place, counted from 0, because their labels change with the language.
 */
const openTab = (place: number) => (page: Page) => page.getByRole("tab").nth(place).tap();

/** How each screen is reached; the long ones are drawn to their ends. */
const screens: { name: string; open: (page: Page) => Promise<unknown>; height?: number }[] = [
  { name: "counter", open: openTab(1) },
  { name: "charts", open: openTab(2) },
  { name: "history", open: openTab(3) },
  { name: "newGame", open: openTab(0), height: 1100 },
  { name: "settings", open: openTab(4), height: 1100 },
  { name: "defaultSettings", open: (page) => page.goto("/defaultSettings"), height: 1700 },
];

for (const language of chosen("LANGUAGES", "")) {
  // Two languages and two sizes make four tests.
  for (const size of chosen("SIZES", "360x640,412x915")) {
    test(`${language} ${size}`, async ({ browser, baseURL }) => {
      test.setTimeout(240_000);
      // "412x915" becomes 412 and 915; the defaults step in only when a part is missing.
      const [width = 360, height = 640] = size.split("x").map(Number);
      const page = await browser.newPage({
        baseURL,
        viewport: { width, height },
        locale: language,
        hasTouch: true,
        serviceWorkers: "block",
      });
      // Every picture goes through here, so each screen gets half a second to settle and has its
      // texts checked before it is taken.
      const draw = async (name: string) => {
        await page.waitForTimeout(500);
        // Another language changes nothing but the length of the texts.
        const cutTexts = (await page.evaluate(layoutFaults)).filter((fault) => fault.endsWith(": cut"));
        for (const text of cutTexts) console.log(`${language} ${size} ${name}: ${text}`);
        await page.screenshot({ path: `gallery/${language}-${size}-${name}.png` });
      };

      // In milliseconds: two hours and five minutes, so the texts for hours and minutes both have
      // something to show.
      const game = gameOf(3, { duration: 7_500_000 });
      for (const player of game.players) player.scores = [0, 12, 7];
      await openWith(page, "/", stored(game));
      await page.getByRole("tab").first().waitFor();
      // Screens without a height of their own take that of the chosen size. The viewport is set
      // before the screen is opened, so it is laid out at that height from the start.
      for (const { name, open, height: wholeHeight = height } of screens) {
        await page.setViewportSize({ width, height: wholeHeight });
        await open(page);
        await draw(name);
      }
      // The last screens were drawn taller; what follows is seen at the phone's height again.
      await page.setViewportSize({ width, height });

      // Empties the storage first, or the game before would still be there beside the new one.
      // Entries in `settings` replace those of the same name from the record.
      const openAnew = async (record: GameRecord, settings = {}) => {
        await page.evaluate(() => localStorage.clear());
        await openWith(page, "/counter", { ...stored(record), ...settings });
        await page.getByRole("tab").first().waitFor();
        await page.waitForLoadState("networkidle");
      };
      await openAnew(gameOf(3), { globalSettings: { ...defaultGlobalSettingsForModernOS, tutorial: true } });
      await draw("tutorial");

      for (const { name, scores } of published) {
        const onSheet = gameOf(4, { counter: name.en });
        // Copied for each player, so that they don't share the catalogue's own array.
        for (const player of onSheet.players) player.scores = [...scores];
        await openAnew(onSheet);
        await page.getByRole("textbox").first().waitFor();
        await draw(name.en);
      }
      await page.close();
    });
  }
}
