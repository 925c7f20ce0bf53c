// The counter with twelve players of almost 200 turns each, at a quarter of the processor's speed.
import { median, openApplication, timeToFrame } from "./browser.mjs";
import { storedGame } from "./games.mjs";

/** Runs in the page: counts the player cards in which anything changes, from now on. */
const watchCards = () => {
  // The label must begin with the zero, so a button for 10 points does not match. Buttons without
  // a label are skipped.
  const zeros = [...document.querySelectorAll("[role=button]")].filter((button) =>
    button.ariaLabel?.startsWith("0 points"),
  );
  const isCardOfOne = (element) => zeros.filter((zero) => element.contains(zero)).length === 1;
  const cards = zeros.map((zero) => {
    let card = zero;
    // Climbs to the largest element that still holds a single zero button, which is taken as that
    // player's card. At least two such buttons must exist, or the climb would run past the root of
    // the document and fail.
    while (isCardOfOne(card.parentElement)) card = card.parentElement;
    return card;
  });
  // A set counts a card once however often it changes; on window, a later evaluate can read it.
  window.redrawn = new Set();
  new MutationObserver((changes) => {
    for (const { target } of changes) {
      const card = cards.findIndex((one) => one.contains(target));
      if (card !== -1) window.redrawn.add(card);
    }
  }).observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
};

export const benchCounter = async (browser, address) => {
  const { page, session, slowDown } = await openApplication(browser, address);
  // The game is stored before the counter's page is opened, so that it is there when that page
  // loads.
  await page.evaluate(
    (game) => localStorage.setItem(`pentarvo:${game.id}`, JSON.stringify(game)),
    storedGame(0, { numberOfPlayers: 12, turns: 180, status: true }),
  );
  await page.goto(`${address}/counter`);
  const button = (points, color) => page.getByRole("button", { name: `${points} points ${color}` });
  await button("0", "red").first().waitFor();

  // Slowed down only now, so loading runs at full speed.
  await slowDown(4);
  const press = (points, color) => timeToFrame(page, "pointerup", () => button(points, color).first().tap());
  const taps = [];
  await page.evaluate(watchCards);
  for (let tap = 0; tap < 9; tap++) taps.push(await press("+1", "red"));
  // Read before the turns are entered, so it covers the nine taps for red alone.
  const redrawn = await page.evaluate(() => window.redrawn.size);
  const turns = [];
  for (let turn = 0; turn < 9; turn++) turns.push(await press("0", "blue"));

  // The metric is a running total in seconds, so callers subtract two readings; the factor turns
  // it into milliseconds.
  const workedSoFar = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return 1000 * metrics.find(({ name }) => name === "TaskDuration").value;
  };
  // Thread ticks count processor time, not time spent waiting.
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  const ticks = 5;
  await page.getByRole("button", { name: /score teal$/ }).tap();
  // The points entered above have become a turn by then; at rest the page is idle.
  await page.waitForTimeout(4000);
  const before = await workedSoFar();
  await page.waitForTimeout(1000 * ticks);
  // Averages over the five seconds: 150 ms of work between the readings would give 30 ms a tick.
  const tick = ((await workedSoFar()) - before) / ticks;

  await page.context().close();
  return [
    { what: "A tap on a points button", slowdown: 4, value: median(taps) },
    { what: "… redraws", slowdown: 4, value: redrawn, unit: redrawn === 1 ? "card" : "cards" },
    { what: "A turn added and stored", slowdown: 4, value: median(turns) },
    { what: "A clock's tick (processor time)", slowdown: 4, value: tick },
  ];
};
