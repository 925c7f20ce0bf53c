/*
 * Checks arrange with one to four boards on four page sizes, walking down each page to see that
 * every board starts below the one before.
 */
import { arrange } from "./arrangement";

const proportion = 1.51;
const thickness = 4;

test.each([
  [390, 720],
  [360, 480],
  [820, 1060],
  [455, 540],
])("the boards of all players lie on a page of %i x %i, legible and none over another", (width, height) => {
  for (const numberOfBoards of [1, 2, 3, 4]) {
    // Four boards on 360 x 480 would be about 174 wide, so they are held at 260 and the page grows
    // to about 709.
    const page = arrange({ width, height, numberOfBoards, thickness }, proportion);
    // The first height at which a board may start, with room for the bar above it.
    let free = thickness;
    for (const board of page.boards) {
      expect(board.width).toBeGreaterThanOrEqual(260);
      expect(board.top).toBeGreaterThanOrEqual(free - 0.01);
      expect(board.left).toBeGreaterThanOrEqual(-0.01);
      expect(board.left + board.width).toBeLessThanOrEqual(width + 0.01);
      free = board.top + board.height + thickness;
    }
    expect(free).toBeLessThanOrEqual(page.height + 0.01);
  }
});
