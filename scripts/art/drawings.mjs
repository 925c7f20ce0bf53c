// Motifs that no set of icons has.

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

/** A rock with an opening from which stalactites hang. */
export const cave =
  "M0 69C2 52 10 46 15 36C20 22 28 10 40 5C48 1 58 0 66 6C76 12 82 24 87 37C91 48 98 54 100 69H76C77 56 74 46 67 41" +
  "L64 52L59 38L53 56L48 37L43 48L38 39C29 44 24 55 25 69Z";

/** Two arms that swell towards a flame between them. */
export const emberOrnament = [
  "pen 1 0,13 60,13,1.6 105,12,2.4 140,9,3.6 152,5,2.4 147,2.5,1.4",
  "pen 1 343,13 283,13,1.6 238,12,2.4 203,9,3.6 191,5,2.4 196,2.5,1.4",
  "M171.5 0C174 4 178 6 178 10C178 13 175 15 171.5 15C168 15 165 13 165 10C165 6 169 4 171.5 0Z",
].join(" ");

/** A flourish for the upper left corner of a page. */
export const emberCorner =
  "pen 2 0,7,1 62,7,2.5 84,9,5 94,15,3.5 91,22,2 pen 2 7,0,1 7,62,2.5 9,84,5 15,94,3.5 22,91,2 " +
  "pen 2 14,60,1 17,36,3 26,26,5 36,17,3 60,14,1 M30 30C40 30 48 36 52 52C36 48 30 40 30 30Z";

/** A line as if carved by hand, of that length. */
export function ragged(length, height) {
  let seed = 5;
  const random = () => {
    seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0;
    return seed / 2 ** 32;
  };
  const steps = Math.round(length / 9);
  const edge = (y) =>
    Array.from({ length: steps + 1 }, (_, k) => [(k * length) / steps, y + (random() - 0.5) * 4]);
  const points = [...edge(height * 0.25), ...edge(height * 0.75).reverse()];
  return `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join("L")}Z`;
}

const wax =
  '<path fill="#d98f3d" d="M4 52a8 8 0 0 1 8-8h26a8 8 0 0 1 8 8v48H4Z"/>' +
  '<path fill="#b56a26" d="M4 52a8 8 0 0 1 8-8h26a8 8 0 0 1 8 8v8c0 8-8 8-8 0c0-6-8-6-8 0v12c0 8-9 8-9 0v-9c0-6-8-6-8 0c0 8-9 8-9 0Z"/>';

export const candle = `${wax}<path fill="#e0522b" d="M25 0C30 12 40 18 38 28C37 36 31 40 25 40C19 40 13 36 12 28C11 20 21 14 25 0Z"/>`;

/** It has just gone out. */
export const smokingCandle = `${wax}<path fill="#75708a" d="M22 44V34C12 28 31 20 22 12C18 8 20 3 27 0C25 7 34 10 32 17C30 24 22 27 28 34V44Z"/>`;
