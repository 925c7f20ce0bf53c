// Measures the counter with twelve players of almost 200 turns each, at a quarter of the processor's speed.

const numberOfPlayers = 12;
/**
 * One colour for each player, so there have to be as many as numberOfPlayers says.
 */
const colors = "red orange yellow green teal blue purple pink brown black gray white".split(" ");

/**
 * Each player's score grows by their place in the row: the first ends at 189, the twelfth at 189 ×
 * 12 = 2268. The rankings run the other way, from 12 down to 1, to agree with that.
 */
const longGame = () => ({
  id: "bench",
  counter: "",
  createdAt: new Date().toUTCString(),
  updatedAt: new Date().toUTCString(),
  duration: 1,
  isStatusTimestamp: Date.now(),
  numberOfPlayers,
  status: true,
  players: colors.map((color, index) => ({
    name: color,
    uuid: color,
    position: index + 1,
    color,
    scores: Array.from({ length: 190 }, (_, turn) => turn * (index + 1)),
    ranking: numberOfPlayers - index,
    time: 0,
    cardOrientation: "0deg",
    points: 0,
    isLastActivePlayer: false,
  })),
});

/** Runs in the page: presses a button and waits until its effect is painted. */
const press = async (label) => {
  // Matches the start of a label, so the text may go on after it.
  const buttonOf = (start) =>
    [...document.querySelectorAll("[role=button]")].find((one) => one.ariaLabel?.startsWith(start));
  // Tells whether an element holds exactly one player's points button.
  const isCardOfOne = (element) =>
    [...element.querySelectorAll("[role=button]")].filter((one) => one.ariaLabel?.startsWith("0 points"))
      .length === 1;
  const cards = [...document.querySelectorAll("[role=button]")]
    .filter((one) => one.ariaLabel?.startsWith("0 points"))
    .map((one) => {
      // Climbs as long as the parent still holds a single points button, and so ends at the
      // largest element that belongs to one player. This needs two or more players: with one, the
      // climb would run past the top of the document.
      let card = one;
      while (isCardOfOne(card.parentElement)) card = card.parentElement;
      return card;
    });

  // A set, so many changes within one card count once. Changes outside the cards are entered as
  // undefined, which is taken out before counting.
  const redrawn = new Set();
  const observer = new MutationObserver((changes) => {
    for (const { target } of changes) redrawn.add(cards.find((card) => card.contains(target)));
  });
  observer.observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
  const start = performance.now();
  buttonOf(label).click();
  // The frame callback runs before the browser paints. The message posted from it arrives as a
  // task of its own, normally after that frame, so the time includes layout and paint.
  await new Promise((resolve) => {
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = resolve;
      port2.postMessage(0);
    });
  });
  const time = performance.now() - start;
  observer.disconnect();
  redrawn.delete(undefined);
  return { time, cards: redrawn.size };
};

/**
 * Sorts the given array in place. Of nine values it takes the fifth; of an even number, the upper
 * of the middle two.
 */
const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Gives rows of a name and a figure. `address` is where the built application is served. */
export const benchCounter = async (browser, address) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "en-GB",
  });
  const page = await context.newPage();
  await page.goto(`${address}/settings`);
  await page.getByRole("tab").first().waitFor();
  // Needs the first visit, because it builds on the settings the application has stored by then.
  // The second visit, to the counter, starts from what is written here.
  await page.evaluate((game) => {
    const settings = JSON.parse(localStorage.getItem("pentarvo:counterSettings"));
    const preferences = JSON.parse(localStorage.getItem("pentarvo:globalSettings"));
    const played = { ...settings, durationCalculationValue: false, clockValue: "continuousStopwatch" };
    localStorage.setItem("pentarvo:bench", JSON.stringify({ ...game, settings: played }));
    localStorage.setItem("pentarvo:globalSettings", JSON.stringify({ ...preferences, tutorial: false }));
  }, longGame());
  await page.goto(`${address}/counter`);
  // The card of a player from the stored game shows that this game was opened, not an empty
  // counter.
  await page.getByRole("button", { name: "0 points red" }).first().waitFor();

  const session = await context.newCDPSession(page);
  // Slowed only from here on, so loading the page doesn't take four times as long.
  await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  const taps = [];
  for (let tap = 0; tap < 9; tap++) taps.push(await page.evaluate(press, "+1 points\nred"));
  const turns = [];
  for (let turn = 0; turn < 9; turn++) turns.push(await page.evaluate(press, "0 points\nblue"));

  // The metric is a running total in seconds, so only the difference of two readings says
  // something; the factor makes it milliseconds.
  const taskTime = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return 1000 * metrics.find(({ name }) => name === "TaskDuration").value;
  };
  await session.send("Performance.enable");
  await page.getByRole("button", { name: /score teal$/ }).tap();
  // Keeps the work of the tap itself out of the first reading.
  await page.waitForTimeout(2000);
  const before = await taskTime();
  await page.waitForTimeout(5000);
  // Work per second over five seconds: from 400 to 500 ms makes 20 ms a tick, for a clock that
  // ticks once a second. Whatever else the page does meanwhile is counted with it.
  const tick = ((await taskTime()) - before) / 5;

  await context.close();
  return [
    ["Tap on a points button, painted (ms)", median(taps.map(({ time }) => time))],
    ["Cards redrawn by that tap", Math.max(...taps.map(({ cards }) => cards))],
    ["Turn added, stored and painted (ms)", median(turns.map(({ time }) => time))],
    ["One tick of a clock (ms)", tick],
  ];
};
