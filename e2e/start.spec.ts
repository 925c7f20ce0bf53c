import {
  defaultCounterSettings,
  defaultGlobalSettings,
  defaultGlobalSettingsForModernOS,
} from "@/core/constants";
import {
  answer,
  button,
  expect,
  gameOf,
  heading,
  openWith,
  points,
  score,
  startGame,
  tab,
  test,
} from "./player";

test("the first start opens on a new game, and every address opens its screen", async ({ page }) => {
  await page.goto("/");
  await expect(heading(page, "New Game")).toBeVisible();
  await expect(page.getByRole("tab")).toHaveText(["New Game", "Counter", "Charts", "History", "Settings"]);
  await expect(tab(page, "Counter")).toBeDisabled();

  const screens = {
    "/counter": "No game in progress.",
    "/charts": "No game in progress.",
    "/history": "No game played.",
    "/settings": "Haptic Feedback",
    "/defaultPlayers": "Players",
    "/defaultSettings": "Ranking Criterion",
    "/nowhere": "New Game",
  };
  for (const [address, text] of Object.entries(screens)) {
    await page.goto(address);
    await expect(page.getByText(text, { exact: true }).first(), address).toBeVisible();
  }
});

test("a font that a weak network never brings keeps nobody waiting", async ({ page }) => {
  await page.route(/Geist-Bold/, () => {});
  await page.goto("/");
  await expect(heading(page, "New Game")).toBeVisible();
});

test("a game of the first version is still there, and can be played on", async ({ page }) => {
  const { charts, handedness, vibration } = defaultGlobalSettings;
  const { gameNameValue, numberOfPlayersValue, rankingCriterionValue, ...later } = defaultCounterSettings;
  const { delayBeforeAddingPointsValue, multiplierFactorLongPressValue, showRankingValue } = later;
  const counterSettings = {
    ...{ gameNameValue, numberOfPlayersValue, rankingCriterionValue },
    ...{ delayBeforeAddingPointsValue, multiplierFactorLongPressValue, showRankingValue },
  };
  const game = gameOf(2);
  game.players[1]!.scores = [0, 7];
  await openWith(page, "/history", {
    version: "1.0.0",
    globalSettings: {
      charts,
      handedness,
      vibration,
      mode: "light",
      backgroundName: "Leaves",
      fieldsVisible: {},
    },
    counterSettings,
    [game.id]: { ...game, settings: counterSettings },
    broken: "not a game",
  });
  await button(page, /Ben \(7\), Ada/).tap();
  await points(page, "+5", "Ada").tap();
  await answer(page, "Yes");
  await points(page, "+5", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("5");
});

test("preferences, default players and default settings outlast a restart", async ({ page }) => {
  await page.goto("/settings");
  await button(page, "Right-Handed").tap();
  await button(page, "Players").tap();
  await page.getByPlaceholder("Player 1 Name?").fill("Zoe");
  await button(page, "back").tap();
  await button(page, "Settings").tap();
  await page.getByPlaceholder("4", { exact: true }).fill("3");
  await button(page, "Highest Score Wins").tap();
  await tab(page, "New Game").tap();
  await expect(page.getByPlaceholder("Number of Players? (3)")).toBeVisible();
  await expect(button(page, "Lowest Score Wins")).toBeVisible();

  await page.reload();
  await expect(page.getByPlaceholder("Number of Players? (3)")).toBeVisible();
  await expect(page.getByPlaceholder("Zoe")).toBeVisible();
  await expect(page.getByPlaceholder("Player 3 Name?")).toBeVisible();
  await expect(page.getByPlaceholder("Player 4 Name?")).toHaveCount(0);
  await expect(button(page, "Lowest Score Wins")).toBeVisible();
  await tab(page, "Settings").tap();
  await expect(button(page, "Left-Handed")).toBeVisible();
});

test("the colours follow the system until a mode is chosen", async ({ page }) => {
  await page.emulateMedia({ colorScheme: "dark" });
  await page.goto("/settings");
  const background = () =>
    button(page, "Right-Handed").evaluate(() => {
      const layers = document.elementsFromPoint(3, innerHeight / 2).map((layer) => getComputedStyle(layer));
      const solid = layers.find(({ backgroundColor }) => /^rgb\(/.test(backgroundColor));
      return Math.max(...solid!.backgroundColor.match(/\d+/g)!.map(Number)) < 128 ? "dark" : "light";
    });
  await expect.poll(background).toBe("dark");
  await page.emulateMedia({ colorScheme: "light" });
  await expect.poll(background).toBe("light");
  await button(page, "System").tap();
  await button(page, "Light").tap();
  await expect.poll(background).toBe("dark");
});

test("a browser that blocks site data plays on without storing, and says so once", async ({ page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, "localStorage", {
      get: () => {
        throw new DOMException("Access is denied for this document.", "SecurityError");
      },
    }),
  );
  await page.goto("/");
  await page.getByText("Unable to save games.").tap();
  await startGame(page, ["Ada", "Ben"]);
  // Newcomers are welcomed by the tutorial.
  await button(page, "Exit the tutorial?").tap();
  await answer(page, "Yes");
  await points(page, "+5", "Ada").tap();
  await expect(score(page, "Ada")).toHaveText("5");
  await expect(page.getByText("Unable to save games.")).toHaveCount(0);
});

test("a dialog leaves the focus and the way back as they were", async ({ page }) => {
  await openWith(page, "/settings", {});
  const info = button(page, "display information");
  await info.press("Enter");
  await expect(page.getByRole("dialog")).toBeFocused();
  await page.goBack();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(info).toBeFocused();
  await page.goBack();
  await expect(page).toHaveURL("/sw.js");
});

for (const { system, mode, ground } of [
  { system: "dark", mode: "system", ground: "rgb(38, 38, 38)" },
  { system: "light", mode: "dark", ground: "rgb(38, 38, 38)" },
  { system: "dark", mode: "light", ground: "rgb(250, 250, 250)" },
] as const) {
  test(`until it is drawn, the ground shows: system ${system}, chosen ${mode}`, async ({ page }) => {
    await page.emulateMedia({ colorScheme: system });
    await openWith(page, "/", { globalSettings: { ...defaultGlobalSettingsForModernOS, mode } });
    await expect(page.locator("body")).toHaveCSS("background-color", ground);
  });
}
