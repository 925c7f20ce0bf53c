// What every measurement shares: pages with stored records, a slower processor, painted frames, medians.

export const phone = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: "en-GB",
  colorScheme: "light",
};

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** A device of its own: nothing cached, and only these records in storage. */
export const openDevice = (browser, address, records = {}) =>
  browser.newContext({
    ...phone,
    storageState: {
      cookies: [],
      origins: [
        {
          origin: new URL(address).origin,
          localStorage: Object.entries(records).map(([key, value]) => ({
            name: `pentarvo:${key}`,
            value: JSON.stringify(value),
          })),
        },
      ],
    },
  });

export const gameRecords = (games) => Object.fromEntries(games.map((game) => [game.id, game]));

/** `rate` 4 leaves the page a quarter of the processor. */
export const slowDown = async (page, rate) => {
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate });
  return session;
};
