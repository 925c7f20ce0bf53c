// Motifs that no set of icons has.
import svgpath from "svgpath";

/** An equals sign of two straight bars. */
export const equals = (width, height, bar) =>
  `M0 0H${width}V${bar}H0ZM0 ${height - bar}H${width}V${height}H0Z`;

const steps = (from, to, count) =>
  Array.from({ length: count }, (_, k) => from + (to - from) * (k / (count - 1)));
const shrubs = (from, to, y, count) =>
  steps(from, to, count).map(
    (x, k) => `M${x - 4.5} ${y}a4.5 4.5 0 0 1 9 0v${k % 2 ? 2 : 6}a4.5 4.5 0 0 1-9 0Z`,
  );
const doors = (from, to, y, count) => steps(from, to, count).map((x) => `M${x - 4} ${y}v-7a4 4 0 0 1 8 0v7Z`);

/** The terraces of Babylon. */
export const hangingGardens = [
  ["#d8b07a", ["M2 80V57H18V35H34V13H66V35H82V57H98V80Z"]],
  ["#94683f", [...doors(20, 80, 80, 4), ...doors(35, 65, 57, 3), "M46 35v-7a4 4 0 0 1 8 0v7Z"]],
  ["#4f8a45", [...shrubs(5, 95, 57, 14), ...shrubs(21, 79, 35, 9), ...shrubs(37, 63, 12, 5)]],
]
  .map(([color, paths]) => `<path fill="${color}" d="${paths.join("")}"/>`)
  .join("");

/** A flame with two eyes. */
export const wisp =
  "M52 0C56 22 90 38 90 66C90 87 72 100 50 100C28 100 10 87 10 66C10 48 22 42 28 28C33 36 36 38 40 38C46 26 44 12 52 0Z" +
  "M33 68a5 9 0 0 0 10 0a5 9 0 0 0-10 0ZM57 68a5 9 0 0 0 10 0a5 9 0 0 0-10 0Z";

export const eye =
  "M0 38.5C22-12.8 78-12.8 100 38.5C78 89.8 22 89.8 0 38.5Z" +
  "M24 38.5a26 26 0 0 0 52 0a26 26 0 0 0-52 0ZM34 38.5a16 16 0 0 1 32 0a16 16 0 0 1-32 0Z";

const posts = [4, 11.5, 19, 26.5, 34].map((x, k) => `pen 2.2 ${x},${[7.5, 3.5, 2, 3.5, 7.5][k]} ${x},14`);

/** A bridge with a railing, as in old Edo. */
export const edoBridge =
  `pen 1.6 1,10 8,5 19,3 30,5 37,10 ${posts.join(" ")} pen 3.6 2,18 8,13.5 19,11 30,13.5 36,18 ` +
  "pen 2.6 11.5,13 11.5,23 pen 2.6 26.5,13 26.5,23";

/** A capital sigma that is a snake, with its head below. */
export const snakeSigma =
  "pen 13 84,24,2 87,17,5 86,10,8 79,7,11 68,7 17,7 10,10 10,17 45,45 47,50 45,55 10,83 10,90 17,93 62,93 " +
  "M60 93C64 82 76 80 87 85C95 89 95 96 87 99C76 103 64 102 60 93ZM77 89.5a3.2 3.2 0 0 0 6.4 0a3.2 3.2 0 0 0-6.4 0Z";

/** Two strokes of a loaded brush. */
export const brushEquals = "pen 6 3,4,5 16,3,7 32,4,6.5 45,3,3 pen 6 2,17,3 14,18,7 30,17,6.5 44,18,5";

const bristles = (y) =>
  [5, 1, 0, 3, 10].map(
    (from, k) => `pen 4.5 ${from},${y + k * 4} ${97 - ((from * 7) % 13)},${y + k * 4 - 1}`,
  );

/** Two strokes of a dry brush, with specks of paint. */
export const paintEquals = [
  ...bristles(5),
  ...bristles(36),
  ...["7,27,3", "24,29,2", "61,26,2.6", "83,28,3.4", "94,25,2", "15,55,2.2", "90,54,2.8", "99,46,2"].map(
    (dot) => `pen 2 ${dot}`,
  ),
].join(" ");

const rosette = (path, count) =>
  Array.from({ length: count }, (_, k) => svgpath(path).rotate((k * 360) / count)).join("");

/** Blossoms seen from above, their petals notched. */
export const cherryBlossom =
  rosette("M0-13C-16-18-24-34-16-46L-6-50 0-43 6-50 16-46C24-34 16-18 0-13Z", 5) +
  "M-7 0a7 7 0 0 0 14 0a7 7 0 0 0-14 0Z";
export const dogwood = rosette(
  "M0-4C-16-10-34-30-26-42Q-16-50-5-48L0-40 5-48Q16-50 26-42C34-30 16-10 0-4Z",
  4,
);

/** A leaf from its right half, point by point from the tip to the stalk. */
const mirrored = (points) =>
  `M${[...points, ...points.toReversed().map(([x, y]) => [-x, y])].map((point) => point.join(" ")).join("L")}Z`;

export const mapleLeaf = mirrored([
  [0, 0],
  [10, 18],
  [20, 12],
  [16, 37],
  [28, 24],
  [31, 31],
  [45, 29],
  [41, 43],
  [48, 47],
  [28, 63],
  [31, 72],
  [3, 69],
  [3, 100],
]);

export const tulipTreeLeaf = mirrored([
  [0, 12],
  [24, 0],
  [30, 9],
  [31, 28],
  [45, 40],
  [46, 50],
  [38, 66],
  [14, 78],
  [3, 77],
  [3, 100],
]);

const twigs = [22, 44, 66, 88, 110, 132, 154].map((x, k) => {
  const side = k % 2 ? 1 : -1;
  return `M${x} 0C${x + 2} ${side * 9} ${x + 12} ${side * 11} ${x + 24} ${side * 9}C${x + 20} ${side * 1} ${x + 10} 0 ${x} 0Z`;
});
const branch = `M8 0L178-0.5V0.5ZM176 0a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0Z${twigs.join("")}`;

/** Two branches that grow apart from a blossom. */
export const branches = `${branch}${svgpath(branch).scale(-1, 1)}${svgpath(dogwood).scale(0.2)}`;
