import type { Browser, Page } from "@playwright/test";
import type { CatalogueGame } from "@/core/catalogue/entry";
import { dbGames } from "@/core/catalogue/games";
import type { ScoreCells } from "@/core/records";
import { gameOf, openWith, stored, test } from "../../e2e/player";

/**
 * `npm run gallery` draws every score sheet; these choose among them:
 * GAMES=akropolis,abyss SIZES=390x844,820x1180 MODES=light,dark PLAYERS=2,most RUNNING=1 EMPTY=1 DPR=2
 */
const chosen = (name: string, byDefault: string) => (process.env[name] ?? byDefault).split(",");

const slugs = process.env.GAMES?.split(",");
const games = dbGames.filter(({ slug, available }) => (slugs ? slugs.includes(slug) : available));

/** Points as a game could leave them: two digits mostly, and one cell still open. */
function filled({ scores, totalCell }: CatalogueGame, seat: number): ScoreCells {
  const cells: ScoreCells = scores.map((cell, index) => (cell === "" ? (index * 7 + seat * 5) % 24 : cell));
  if (seat === 0) cells[0] = "";
  cells[totalCell] = 87 + seat * 9;
  return cells;
}

/** One page for each kind of screen: a browser keeps what it has loaded before. */
const pages = new Map<string, Promise<Page>>();

async function openPage(browser: Browser, baseURL: string | undefined, size: string, mode: string) {
  const [width = 390, height = 844] = size.split("x").map(Number);
  const page = await browser.newPage({
    baseURL,
    viewport: null,
    colorScheme: mode as "light" | "dark",
    serviceWorkers: "block",
  });
  // A viewport of Playwright's would replace the browser's own scale.
  const session = await page.context().newCDPSession(page);
  const metrics = { width, height, deviceScaleFactor: 0, mobile: false };
  await session.send("Emulation.setDeviceMetricsOverride", metrics);
  page.on("pageerror", (error) => console.error(page.url(), error.message));
  return page;
}

for (const game of games) {
  for (const size of chosen("SIZES", "390x844")) {
    for (const mode of chosen("MODES", "light,dark")) {
      const most = game.numberOfPlayersMax;
      const counts: number[] = chosen("PLAYERS", "most").map((count: string) =>
        Math.min(most, Number(count) || most),
      );
      for (const players of new Set(counts)) {
        test(`${game.slug} ${players} ${size} ${mode}`, async ({ browser, baseURL }) => {
          const screen = `${size} ${mode}`;
          const opened = pages.get(screen) ?? openPage(browser, baseURL, size, mode);
          pages.set(screen, opened);
          const page = await opened;
          const record = gameOf(players, { counter: game.name.en, status: Boolean(process.env.RUNNING) });
          const cellsOf = (seat: number) => (process.env.EMPTY ? [...game.scores] : filled(game, seat));
          record.players = record.players.map((player, seat) => ({ ...player, scores: cellsOf(seat) }));
          // Without the sheet before, once its page can save it no more.
          await page.goto("/sw.js");
          await page.evaluate(() => localStorage.clear());
          await openWith(page, "/counter", stored(record));
          await page.getByRole("textbox").first().waitFor();
          // Faces and pictures come at their first use.
          await page.waitForLoadState("networkidle");
          await page.evaluate(() => document.fonts.ready);
          await page.waitForTimeout(300);
          await page.screenshot({ path: `gallery/${game.slug}-${players}-${size}-${mode}.png` });
        });
      }
    }
  }
}
