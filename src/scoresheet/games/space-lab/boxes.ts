/** A player's board; all places on it are in its own measure. */
export const board = { width: 151, height: 100 };

export type Box = { x: number; y: number; width: number; height: number };

type CellBox = Box & { cell: number };

type Row = {
  /** What it counts, among the texts for rows. */
  word: "Rockets" | "Experiments" | "Missions" | "OtherPoints";
  boxes: CellBox[];
  /** Without room for them before the boxes. */
  hasSignsInside?: boolean;
  sum: CellBox;
};

const height = 18;
const lastColumn = { x: 127, width: 19, height };
const three = (firstCell: number, y: number) =>
  [21, 56, 91].map((x, index) => ({ cell: firstCell + index, x, y, width: 17, height }));

export const rows: Row[] = [
  { word: "Rockets", boxes: three(0, 5), sum: { cell: 3, y: 5, ...lastColumn } },
  {
    word: "Experiments",
    boxes: [4, 5, 6, 7, 8, 9, 10].map((cell, index) => ({
      cell,
      x: 5 + index * 17.2,
      y: 29,
      width: 15.8,
      height,
    })),
    hasSignsInside: true,
    sum: { cell: 11, y: 29, ...lastColumn },
  },
  { word: "Missions", boxes: three(12, 53), sum: { cell: 15, y: 53, ...lastColumn } },
  {
    word: "OtherPoints",
    boxes: [{ cell: 16, x: 82, y: 77, width: 19, height }],
    sum: { cell: 17, x: 112, y: 77, width: 34, height },
  },
];

export const nameBox: Box = { x: 5, y: 77, width: 56, height };
