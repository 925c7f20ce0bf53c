import { arrange } from "./arrangement";

const proportion = 1.51;
const thickness = 4;

test.each([
  [390, 720],
  [360, 520],
  [820, 1060],
  [1280, 580],
])("the boards of all players lie on a page of %i x %i, none over another", (width, height) => {
  for (const numberOfBoards of [1, 2, 3, 4]) {
    const boards = arrange({ width, height, numberOfBoards, thickness }, proportion);
    let free = thickness;
    for (const board of boards) {
      expect(board.top).toBeGreaterThanOrEqual(free - 0.01);
      expect(board.left).toBeGreaterThanOrEqual(-0.01);
      expect(board.left + board.width).toBeLessThanOrEqual(width + 0.01);
      free = board.top + board.height + thickness;
    }
    expect(free).toBeLessThanOrEqual(height + 0.01);
  }
});
