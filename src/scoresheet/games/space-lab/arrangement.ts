type Page = {
  width: number;
  height: number;
  numberOfBoards: number;
  /** Of the bars around a board. */
  thickness: number;
};

/** A narrower board's digits are hard to read: the page is scrolled instead. */
const narrowest = 260;
/** Of the page's width: less than all of it, so that a staircase has steps. */
const widestStep = 0.86;

/**
 * Where the players' boards stand, without their bars, and the height that they need: one or two across the whole
 * page, more as a staircase from the upper left to the lower right, on which neighbours share a bar.
 */
export function arrange({ width, height, numberOfBoards, thickness }: Page, proportion: number) {
  const isStaircase = numberOfBoards > 2;
  const bars = thickness * (isStaircase ? numberOfBoards + 1 : 2 * numberOfBoards);
  const widthFree = isStaircase ? widestStep * width : width;
  const widthBoard = Math.max(
    narrowest,
    Math.min(widthFree, ((height - bars) / numberOfBoards) * proportion),
  );
  const heightBoard = widthBoard / proportion;
  const heightNeeded = bars + numberOfBoards * heightBoard;
  const free = { width: width - widthBoard, height: Math.max(0, height - heightNeeded) };
  const gap = isStaircase ? 0 : thickness + free.height / (numberOfBoards + 1);
  const first = isStaircase ? free.height / 2 : free.height / (numberOfBoards + 1);

  const boards = Array.from({ length: numberOfBoards }, (_, index) => ({
    width: widthBoard,
    height: heightBoard,
    left: free.width * (isStaircase ? index / (numberOfBoards - 1) : 0.5),
    top: first + thickness + index * (heightBoard + thickness + gap),
  }));
  return { boards, height: Math.max(height, heightNeeded) };
}
