// Motifs that no set of icons has.
import svgpath from "svgpath";
import { randomFrom } from "./random.mjs";

/** An equals sign of two straight bars. */
export const equals = (width, height, bar) =>
  `M0 0H${width}V${bar}H0ZM0 ${height - bar}H${width}V${height}H0Z`;

/** Its inner corners lie at the share `inner` of its reach. */
export const star = (points, inner, reach = 100, clockwise = true) => {
  const corners = Array.from({ length: 2 * points }, (_, k) => {
    const radius = reach * (k % 2 ? inner : 1);
    const turn = ((clockwise ? k : -k) * Math.PI) / points;
    return `${(radius * Math.sin(turn)).toFixed(2)} ${(-radius * Math.cos(turn)).toFixed(2)}`;
  });
  return `M${corners.join("L")}Z`;
};

/** A star with a fine line drawn inside its edge. */
export const ruledStar = star(5, 0.42) + star(5, 0.42, 80, false) + star(5, 0.42, 72);

const leaf = (x, y, turn, size) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" fill="${turn > 0 ? "#5b8f4a" : "#79a857"}" ` +
  `d="M0 0C-14 -8 -16 -30 0 -46C16 -30 14 -8 0 0Z"/>`;

/** A tall sprig: two leaves and a bud above older leaves. */
export const teaSprig = [
  `<path fill="#4c7a3b" d="M33 30H37V160H33Z"/>`,
  ...[150, 115, 80].flatMap((y) => [leaf(35, y, 50, 0.95), leaf(35, y - 14, -50, 0.95)]),
  leaf(35, 48, 0, 1),
].join("");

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

/** Three steps, with a tree on the highest. */
export const terraces = "M0 100V80H18V60H36V42H46V30a16 16 0 1 1 8 0V42H64V60H82V80H100V100Z";

export const emptySquare = "M0 0H100V100H0ZM16 16V84H84V16Z";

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

const around = (count, draw) => Array.from({ length: count }, (_, k) => draw((360 * k) / count)).join("");
export const disc = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0a${r} ${r} 0 0 1 ${-2 * r} 0Z`;

/** A bench beside a tree. */
export const parkBench =
  "M0 56H62V69H0ZM-4 78H70V85H-4ZM4 85H11V100H4ZM54 85H61V100H54ZM94 40H104L107 100H91Z" +
  disc(99, 20, 20) +
  disc(84, 33, 16) +
  disc(114, 33, 16);

/** A flower from above. */
export function bloom(petals, color, heart) {
  const petal = `<ellipse fill="${color}" cx="50" cy="22" rx="${120 / petals}" ry="22"`;
  const crown = around(petals, (turn) => `${petal} transform="rotate(${turn} 50 50)"/>`);
  return `${crown}<circle fill="${heart}" cx="50" cy="50" r="14"/>`;
}

/** A square with cut corners; four wedges in it point at its middle. */
export const cutSquare =
  "M18 0H82L100 18V82L82 100H18L0 82V18ZM20 8L8 20V80L20 92H80L92 80V20L80 8Z" +
  "M22 16H78L50 44ZM22 84L50 56L78 84ZM16 22L44 50L16 78ZM84 22V78L56 50Z";

/** An oblong coin of old Edo, hammered and stamped. */
export const koban =
  '<rect fill="#dca93f" width="56" height="100" rx="28"/>' +
  `<path fill="#a36f22" d="${disc(28, 16, 7)}${disc(28, 84, 7)}M14 32H42V36H14ZM10 46H46V50H10ZM14 60H42V64H14Z"/>`;

/** Two logs, one on the other. */
export const logs = [
  [10, 0],
  [0, 34],
]
  .map(
    ([x, y]) =>
      `<path fill="#8a5a30" d="M${x + 14} ${y}H${x + 84}a8 15 0 0 1 0 30H${x + 14}Z"/>` +
      `<ellipse fill="#e2b77d" cx="${x + 14}" cy="${y + 15}" rx="13" ry="15"/>` +
      `<ellipse fill="#a9743f" cx="${x + 14}" cy="${y + 15}" rx="6" ry="7"/>`,
  )
  .join("");

/** A round coin with a square hole. */
export const holedCoin = `${disc(50, 50, 50)}M36 36V64H64V36Z`;

/** A long fish with an eye and a gill. */
export const slimFish =
  "M0 25C14 8 32 0 50 2C66 4 78 13 84 21L100 4C95 18 95 34 100 48L84 31C76 40 62 49 46 49C28 49 10 40 0 25Z" +
  "M14 22a3.5 3.5 0 0 0 7 0a3.5 3.5 0 0 0-7 0ZM31 10C37 19 37 31 31 40L34 41C41 31 41 19 34 9Z";

/** A long thin pipe with a small bowl. */
export const longPipe =
  "M0 12H22V19C22 29 0 29 0 19Z pen 9 11,26 12,35 18,41 28,40,8 95,6,7 pen 11 80,14 96,5.5,9";

/** A town house with a tiled roof and a lattice. */
export const townHouse =
  "M24 0H76V7H24ZM26 10H74C78 24 88 33 100 37V45H0V37C12 33 22 24 26 10ZM9 49H91V56H9ZM9 56H17V100H9ZM83 56H91V100H83Z" +
  "M22 61H28V100H22ZM33 61H39V100H33ZM44 61H50V100H44ZM55 61H78V100H55Z";

/** A lady in a wide-sleeved robe, pins in her hair. */
export const ladyInRobe =
  `${disc(39, 15, 10)}${disc(39, 3.5, 5)}pen 2 22,2 56,10 pen 2 56,2 22,10 ` +
  "M31 27H47L74 52L62 68L53 60L54 62H24L25 60L16 68L4 52ZM24 65H54V74H24ZM23 77H55L66 110H12Z";

/** A band of leaves, from one diamond to the next. */
export const leafBand =
  "M0 23H200V26H0Z M100 8L112 24.5L100 41L88 24.5Z" +
  [20, 45, 70]
    .map((x) =>
      [1, -1]
        .map((side) => {
          const y = (dy) => 24.5 - side * dy;
          const leaf = (at, way) =>
            `M${at} ${y(2)}Q${at + way * 6} ${y(22)} ${at + way * 24} ${y(20)}Q${at + way * 18} ${y(2)} ${at} ${y(2)}Z`;
          return leaf(x - 12, 1) + leaf(212 - x, -1);
        })
        .join(""),
    )
    .join("");

/** Five round petals, to stand a glyph on. */
export const blossom = `${disc(50, 50, 28)}${around(5, (turn) => {
  const angle = ((turn - 90) * Math.PI) / 180;
  return disc(50 + 28 * Math.cos(angle), 50 + 28 * Math.sin(angle), 24);
})}`;

/** A capital sigma that is a snake, with its head below. */
export const snakeSigma =
  "pen 13 84,24,2 87,17,5 86,10,8 79,7,11 68,7 17,7 10,10 10,17 45,45 47,50 45,55 10,83 10,90 17,93 62,93 " +
  "M60 93C64 82 76 80 87 85C95 89 95 96 87 99C76 103 64 102 60 93ZM77 89.5a3.2 3.2 0 0 0 6.4 0a3.2 3.2 0 0 0-6.4 0Z";

export const lyingBone =
  "M18 20a18 18 0 1 1 32 0Q113 26 176 20a18 18 0 1 1 32 0a18 18 0 1 1 0 36a18 18 0 1 1-32 0Q113 50 50 56a18 18 0 1 1-32 0a18 18 0 1 1 0-36Z";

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

const scale = (x, y) =>
  `M${x} ${y}C${x + 3} ${y + 3} ${x + 3} ${y + 7} ${x} ${y + 10}C${x + 8} ${y + 10} ${x + 8} ${y} ${x} ${y}Z`;

/** A carp with scales. */
export const carp = [
  "M0 35C10 17 24 9 40 7C48 0 60 0 68 5L64 12C70 15 75 20 80 25C86 18 92 13 100 11C96 24 96 40 100 53C91 51 85 45 80 39",
  "C72 48 63 54 53 56L57 64C50 66 42 64 37 58C25 57 12 51 4 42L0 45C-2 41-2 38 0 35Z",
  "M12 30a4 4 0 0 0 8 0a4 4 0 0 0-8 0ZM27 16C34 26 34 40 27 50C31 50 33 49 34 48C40 38 40 27 34 16C32 15 29 15 27 16Z",
  ...[
    [44, 20],
    [44, 36],
    [55, 13],
    [55, 28],
    [55, 43],
    [66, 20],
    [66, 35],
  ].map(([x, y]) => scale(x, y)),
].join("");

/** A butterfly seen from above, with spotted wings. */
export const butterfly =
  "M47 24C38 8 18-4 2 2C-4 18 4 42 20 50C8 54 6 70 14 82C22 96 40 92 46 74C47 82 48 88 50 92C52 88 53 82 54 74" +
  "C60 92 78 96 86 82C94 70 92 54 80 50C96 42 104 18 98 2C82-4 62 8 53 24L62 6L59 5L50 22L41 5L38 6Z" +
  "M14 18a8 8 0 0 1 16 0a8 8 0 0 1-16 0ZM70 18a8 8 0 0 1 16 0a8 8 0 0 1-16 0Z" +
  "M21 70a6.5 6.5 0 0 1 13 0a6.5 6.5 0 0 1-13 0ZM66 70a6.5 6.5 0 0 1 13 0a6.5 6.5 0 0 1-13 0Z";

/** A fox's head from the front. */
export const foxHead =
  "M8 0L34 20C44 17 56 17 66 20L92 0C102 24 100 44 92 56C84 74 66 84 56 94C53 97 47 97 44 94C34 84 16 74 8 56" +
  "C0 44-2 24 8 0ZM24 40C26 50 34 54 42 52C40 44 32 40 24 40ZM76 40C68 40 60 44 58 52C66 54 74 50 76 40Z" +
  "M11 54C18 68 32 76 41 85C42 72 28 60 11 54ZM89 54C72 60 58 72 59 85C68 76 82 68 89 54Z";

const cardsInGrid = Array.from({ length: 9 }, (_, card) => ({
  x: (card % 3) * 25,
  y: Math.floor(card / 3) * 33,
}));
const cardAt = ({ x, y }) =>
  `M${x + 3} ${y}h17a3 3 0 0 1 3 3v24a3 3 0 0 1-3 3h-17a3 3 0 0 1-3-3v-24a3 3 0 0 1 3-3Z`;

/** One of nine cards that lie in three rows, counted from 0. */
export const cardOfNine = (place) => {
  const others = cardsInGrid.filter((_, card) => card !== place).map(cardAt);
  return (
    '<path fill="#2f5573" d="M0-6h73a6 6 0 0 1 6 6v96a6 6 0 0 1-6 6h-73a6 6 0 0 1-6-6v-96a6 6 0 0 1 6-6Z"/>' +
    `<path fill="#7da3bf" d="${others.join("")}"/><path fill="#ffd35c" d="${cardAt(cardsInGrid[place])}"/>`
  );
};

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
  const random = randomFrom(5);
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

/** Round, with hollows in rows. */
export const waffle =
  "M0 50a50 50 0 0 1 100 0a50 50 0 0 1-100 0Z" +
  [0, 1, 2, 3]
    .flatMap((row) => [0, 1, 2, 3].map((column) => [13 + column * 19.5, 13 + row * 19.5]))
    .filter(([x, y]) => Math.hypot(x - 42.2, y - 42.2) < 40)
    .map(([x, y]) => `M${x} ${y}V${y + 15.5}H${x + 15.5}V${y}Z`)
    .join("");

const windows = (columns, lines, x, y, right, down) =>
  Array.from({ length: columns * lines }, (_, k) => {
    const [left, top] = [x + (k % columns) * right, y + Math.floor(k / columns) * down];
    return `M${left} ${top}v8h8v-8Z`;
  }).join("");

/** Blocks of flats. */
export const towerBlocks = `M0 0H52V34H92V100H0Z${windows(2, 6, 11, 10, 21, 14)}${windows(2, 4, 59, 44, 15, 14)}`;

/** Low and sloping, as the first tombs of Egypt. */
export const mastaba = "M22 0H158L180 76H0ZM76 76H104V34H76ZM12 52H64V46H14ZM116 46V52H168L166 46Z";

export const brick = "M9 0H111a9 9 0 0 1 9 9V61a9 9 0 0 1-9 9H9a9 9 0 0 1-9-9V9a9 9 0 0 1 9-9Z";

const gull = (x, y, size) =>
  `M${x} ${y + 12 * size}c${10 * size} ${-14 * size} ${28 * size} ${-14 * size} ${40 * size} ${2 * size}` +
  `c${12 * size} ${-16 * size} ${30 * size} ${-16 * size} ${40 * size} ${-2 * size}` +
  `c${-14 * size} ${-6 * size} ${-30 * size} ${-4 * size} ${-40 * size} ${12 * size}` +
  `c${-10 * size} ${-16 * size} ${-26 * size} ${-18 * size} ${-40 * size} ${-12 * size}Z`;

/** Two of them, far away. */
export const gulls = gull(0, 22, 1) + gull(62, 0, 0.7);

/** A bank of clouds. */
export const cloudBank =
  "M12 39C0 38-4 23 10 20C11 6 29 3 36 12C43-5 72-2 73 14C88 7 103 20 99 31C97 37 92 39 87 39Z";

/** Open to the left. */
export const crescent = "M0 7A50 50 0 1 1 0 93A46 46 0 0 0 0 7Z";

const heart = (x, y) => `M${x} ${y}c-4-8-13-9-15-2c-2 7 6 13 15 20c9-7 17-13 15-20c-2-7-11-6-15 2Z`;

/** A skull with hearts for eyes. */
export const lovelySkull =
  "M50 0C78 0 96 18 96 42C96 54 91 62 84 67C81 70 81 74 81 79C80 86 74 90 67 90H33C26 90 20 86 19 79C19 74 19 70 16 67" +
  `C9 62 4 54 4 42C4 18 22 0 50 0Z${heart(32, 36)}${heart(68, 36)}M50 58L43 70H57ZM40 78V90H43V78ZM57 78V90H60V78Z`;

/** It leads to the horizon. */
export const road = "M32 0H68L100 100H0ZM48 6L47 22H53L52 6ZM46 34L45 54H55L54 34ZM44 66L42 92H58L56 66Z";

const hole = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 0 0 ${2 * r} 0a${r} ${r} 0 0 0 ${-2 * r} 0Z`;

export const pepperoni = `M0 50a50 50 0 0 1 100 0a50 50 0 0 1-100 0Z${[
  [30, 32, 8],
  [62, 24, 5],
  [76, 50, 8],
  [48, 54, 6],
  [26, 66, 5],
  [56, 78, 8],
]
  .map((speck) => hole(...speck))
  .join("")}`;

export const anchovy = `M0 24C14 4 52 0 78 20L100 3C95 17 95 31 100 45L78 28C52 48 14 44 0 24Z${hole(17, 21, 3.6)}`;

const mummyCase =
  "M20 0C32 0 38 8 38 19C38 27 40 30 40 38C40 55 34 70 31 80H9C6 70 0 55 0 38C0 30 2 27 2 19C2 8 8 0 20 0Z";

/** The painted case of an Egyptian king. */
export const mummy = [
  ["#d9a13b", mummyCase],
  ["#3f74a8", "M2 19C2 8 8 0 20 0S38 8 38 19C38 27 40 30 40 38H0C0 30 2 27 2 19Z"],
  ["#f0c169", "M20 5a9 11 0 0 1 9 11c0 7-4 12-9 12s-9-5-9-12a9 11 0 0 1 9-11Z"],
  ["#5a3a1c", "M14 15h4v2h-4ZM22 15h4v2h-4ZM18.5 26h3v10h-3Z"],
  ["#b5443a", "M3 48H37L36 53H4ZM7 66H33L32 71H8Z"],
  ["#3f74a8", "M5 57H35L34 62H6Z"],
]
  .map(([color, d]) => `<path fill="${color}" d="${d}"/>`)
  .join("");

/** A boat of the Nile, with its stern and its bow bent up. */
export const barge = [
  ["#a8672f", "M0 8C8 10 13 18 17 30H83C87 18 91 8 100 2C98 20 94 34 84 46H18C8 38 2 24 0 8Z"],
  ["#7a4520", "M14 38H89C88 41 86 44 84 46H18C16 44 15 41 14 38Z"],
  ["#2f7f8f", "M30 6H72V26H30Z"],
  ["#f0c169", "M30 6H72V11H30ZM36 14H42V26H36ZM48 14H54V26H48ZM60 14H66V26H60Z"],
]
  .map(([color, d]) => `<path fill="${color}" d="${d}"/>`)
  .join("");
