/*
 * Gives frameSize windows and device traits, and expects its width from the table and its height
 * always equal to the window's.
 */
import { frameSize } from "./frame";

const mouse = { hasTouch: false, isPortraitLocked: false };
const touch = { hasTouch: true, isPortraitLocked: false };
const lockedTouch = { hasTouch: true, isPortraitLocked: true };

// Upright frames take 0.7 of the height: 900 gives 630 and 820 gives 574, while a window 500 wide
// is already narrower. At a height of 390 even a locked phone keeps its 844.
test.each([
  ["a phone", { width: 390, height: 844 }, touch, 390],
  ["a phone on its side", { width: 844, height: 390 }, touch, 844],
  ["a phone on its side, on a score sheet", { width: 844, height: 390 }, lockedTouch, 844],
  ["a tablet on its side", { width: 1180, height: 820 }, touch, 1180],
  ["a tablet on its side, on a score sheet", { width: 1180, height: 820 }, lockedTouch, 574],
  ["a desktop window", { width: 1440, height: 900 }, mouse, 630],
  ["a narrow desktop window", { width: 500, height: 900 }, mouse, 500],
])("%s", (_, window, device, width) => {
  expect(frameSize(window, device)).toEqual({ width, height: window.height });
});
