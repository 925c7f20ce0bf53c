// A history of 2,000 games at a quarter of the processor's speed, and files of 500 games at the whole.
import { median, openApplication, timeToFrame } from "./browser.mjs";

/**
 * Milliseconds taken off each search time, so that the figure holds the work and not the waiting.
 * It has to equal the delay of the application's search field.
 */
const debounce = 200;

/** Runs in the page: how many frames show a gap as high as a card while the list runs past. */
const countBlankFrames = async () => {
  // Asked again in each frame, because the cards in the document can change while the list
  // scrolls.
  const cards = () =>
    [...document.querySelectorAll("[role=button]")].filter((one) => /Evening/.test(one.ariaLabel));
  // Climbs from the first card to the nearest ancestor that holds more than it shows and doesn't
  // let it spill out: the element that scrolls. It needs at least one card on the page.
  let list = cards()[0];
  while (list.scrollHeight <= list.clientHeight || getComputedStyle(list).overflowY === "visible")
    list = list.parentElement;
  const { top, bottom } = list.getBoundingClientRect();
  const cardHeight = cards()[0].offsetHeight;
  let frames = 0;
  let blank = 0;
  for (; frames < 120; frames++) {
    // Moves 60 pixels a frame, at most 7,200 over the 120 frames.
    list.scrollTop += 60;
    await new Promise(requestAnimationFrame);
    const edges = cards()
      .map((card) => card.getBoundingClientRect())
      .filter((card) => card.bottom > top && card.top < bottom)
      .sort((a, b) => a.top - b.top);
    // Walks down the visible cards and keeps the largest hole between them. With the list's top at
    // 100 and cards at 100 to 180 and 280 to 360, the gap is 100, more than a card of 80, so the
    // frame is blank. The hole under the last card is compared afterwards, and without the sorting
    // the gaps would mean nothing.
    let end = top;
    let gap = 0;
    for (const card of edges) {
      gap = Math.max(gap, card.top - end);
      end = card.bottom;
    }
    if (Math.max(gap, bottom - end) > cardHeight) blank += 1;
  }
  return (100 * blank) / frames;
};

const benchList = async (browser, address) => {
  const { page, slowDown } = await openApplication(browser, address, { games: 2000 });
  await slowDown(4);
  // Opacity is checked too, so a card that is still fully transparent doesn't end the measurement.
  const isCardThere = () =>
    [...document.querySelectorAll("[role=button]")].some(
      (card) => card.ariaLabel?.includes("Evening") && card.checkVisibility({ opacityProperty: true }),
    );
  const history = page.getByRole("tab", { name: "History" });
  const opened = await timeToFrame(page, "pointerup", () => history.tap(), isCardThere);

  const search = page.getByPlaceholder(/Search/);
  const searches = [];
  for (const wanted of [1234, 777, 1888, 345]) {
    // Starts each search from the whole list again; the half second outlasts the debounce.
    await search.fill("");
    await page.waitForTimeout(500);
    // Built as text because a function run in the page can't see `wanted`. The space after the
    // number keeps a longer number with the same first digits from matching.
    const isFound = `() => [...document.querySelectorAll("[role=button]")].some(
      (card) => card.ariaLabel?.includes("Evening ${wanted} ") && card.checkVisibility({ opacityProperty: true }))`;
    searches.push(
      (await timeToFrame(page, "input", () => search.fill(`evening ${wanted}`), isFound)) - debounce,
    );
  }
  await search.fill("");
  await page.waitForTimeout(1000);
  const blank = await page.evaluate(countBlankFrames);
  await page.context().close();
  return [
    { what: "The history's first cards of 2000", slowdown: 4, value: opened },
    { what: "A search's result after the debounce", slowdown: 4, value: median(searches) },
    { what: "Frames with a blank row while scrolling", slowdown: 4, value: blank, unit: "%" },
  ];
};

const benchFiles = async (browser, address) => {
  const { page } = await openApplication(browser, address, { games: 500 });
  await page.getByRole("tab", { name: "Settings" }).tap();
  const exporting = page.getByRole("button", { name: "Export" });
  await exporting.waitFor();
  // An export ends in a download and not in a frame, so it is timed here from the tap to the
  // browser's event.
  const begin = performance.now();
  const [download] = await Promise.all([page.waitForEvent("download"), exporting.tap()]);
  const exported = performance.now() - begin;

  // The wait for the chooser begins before the tap, so its event can't be missed. The file it then
  // gets is the one just exported.
  const [chooser] = await Promise.all([
    page.waitForEvent("filechooser"),
    page.getByRole("button", { name: "Import" }).tap(),
  ]);
  const isDone = () => document.body.textContent.includes("have been imported");
  const file = await download.path();
  const imported = await timeToFrame(page, "change", () => chooser.setFiles(file), isDone);
  await page.context().close();
  return [
    { what: "500 games exported", value: exported },
    { what: "500 games imported", value: imported },
  ];
};

/**
 * The two run one after the other, so neither page takes processor time from the other.
 */
export const benchHistory = async (browser, address) => [
  ...(await benchList(browser, address)),
  ...(await benchFiles(browser, address)),
];
