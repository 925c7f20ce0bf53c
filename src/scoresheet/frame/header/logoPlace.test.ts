/*
 * Checks where logoPlace puts a logo so that it stays clear of the clear icon. The cases measure
 * in units of the icon's reach, so they hold for whatever size the icon has. They cover a logo
 * that may stay centred, one that must move or shrink, and one whose look transforms the picture
 * as well.
 */
import { scale } from "@/theme";
import type { Look } from "../../style/specificStyle";
import { logoPlace, sizeClearIcon } from "./logoPlace";

const above: Look = { refreshButtonStyles: { justifyContent: "flex-start", paddingTop: scale(4) } };
const corner: Look = {
  refreshButtonStyles: {
    justifyContent: "flex-start",
    alignItems: "flex-start",
    paddingTop: scale(4),
    paddingLeft: scale(4),
  },
};
/**
 * How far the icon extends from the cell's edge, its padding included. The logo is 3 of these wide
 * and 2 high.
 */
const reach = sizeClearIcon + scale(4);
const logo = { width: 3 * reach, height: 2 * reach };

test.each([
  ["a high line has room for both", above, { width: 100, height: 10 * reach }],
  ["a corner stays free beside a round logo", corner, { width: 100, height: 2.5 * reach }],
])("%s: the logo stays in the middle", (_, look, cell) => {
  expect(logoPlace(look, cell, logo)).toEqual({ x: 0, y: 0, share: 1 });
});

// A centred logo in a line of 3.5 reaches starts at 0.75 and must go down by at least 0.25; in a
// line of 2 only 1 is left below the icon, so its share can be 0.5 at most.
test.each([
  ["moves below the icon", above, { width: 100, height: 3.5 * reach }],
  ["shrinks below it", above, { width: 100, height: 2 * reach }],
  ["is gone where there is no room below it", above, { width: 100, height: reach }],
  ["moves beside the icon in a low line", corner, { width: 4.5 * reach, height: 2 * reach }],
  ["shrinks beside it", corner, { width: 3 * reach, height: 2 * reach }],
])("the logo %s, and stays in its cell", (_, look, cell) => {
  const { x, y, share } = logoPlace(look, cell, logo);
  expect(share).toBeGreaterThanOrEqual(0);
  // Scaling keeps the middle in place, so the edge is the shifted middle less half the shrunk
  // width.
  const left = cell.width / 2 + x - (share * logo.width) / 2;
  const top = cell.height / 2 + y - (share * logo.height) / 2;
  // Being clear in one direction is enough, below the icon or beside it; the 0.01 allows for
  // rounding.
  expect(Math.max(left, top)).toBeGreaterThanOrEqual(reach - 0.01);
  if (look === above) expect(top + share * logo.height).toBeLessThanOrEqual(cell.height);
  else expect(left + share * logo.width).toBeLessThanOrEqual(cell.width);
});

test("a picture that its sheet has moved and shrunk itself stays clear of the icon and in its cell, too", () => {
  const moved = 6;
  const scaled = 0.8;
  const look: Look = {
    ...above,
    logoImageStyles: () => ({ transform: [{ translateY: moved }, { scale: scaled }] }),
  };
  for (const height of [3.5 * reach, 3 * reach, 2 * reach]) {
    const { y, share } = logoPlace(look, { width: 100, height }, logo);
    // The look's own shift sits inside the scaled box and shrinks with it: 6 points at a share of
    // 0.5 move the picture by 3.
    const middle = height / 2 + y + share * moved;
    // Both scales apply: at a share of 1 the picture is 1.6 reaches high, so the 1 reach left in
    // the lowest line allows 0.625 at most.
    const half = (share * scaled * logo.height) / 2;
    expect(middle - half).toBeGreaterThanOrEqual(reach - 0.01);
    expect(middle + half).toBeLessThanOrEqual(height);
  }
});
