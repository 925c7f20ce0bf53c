type Page = {
  width: number;
  height: number;
  numberOfBoards: number;
  /** Of the bars around a board. */
  thickness: number;
};

/** How much of the page's height a board takes, so that those of three or four players stand in steps. */
const shareOfHeight = (numberOfBoards: number) => ({ 1: 1, 2: 1, 3: 0.27 })[numberOfBoards] ?? 0.211;

/**
 * Where the players' boards stand, without their bars: one or two across the whole page, more as a staircase from
 * the upper left to the lower right, on which neighbours share a bar. They shrink before one would leave the page.
 */
export function arrange({ width, height, numberOfBoards, thickness }: Page, proportion: number) {
  const isStaircase = numberOfBoards > 2;
  const bars = thickness * (isStaircase ? numberOfBoards + 1 : 2 * numberOfBoards);
  const heightBoard = Math.min(
    width / proportion,
    (height - bars) / numberOfBoards,
    shareOfHeight(numberOfBoards) * height,
  );
  const widthBoard = heightBoard * proportion;
  const free = { width: width - widthBoard, height: height - bars - numberOfBoards * heightBoard };
  const gap = isStaircase ? 0 : thickness + free.height / (numberOfBoards + 1);
  const first = isStaircase ? free.height / 2 : free.height / (numberOfBoards + 1);

  return Array.from({ length: numberOfBoards }, (_, index) => ({
    width: widthBoard,
    height: heightBoard,
    left: free.width * (isStaircase ? index / (numberOfBoards - 1) : 0.5),
    top: first + thickness + index * (heightBoard + thickness + gap),
  }));
}
