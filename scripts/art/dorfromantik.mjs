// The pieces of Dorfromantik, for one colour on a rim.

/** A fir of three tiers. */
const fir = (x, top, width, height) => {
  const right = [
    [0.3, 0.32],
    [0.16, 0.32],
    [0.41, 0.6],
    [0.22, 0.6],
    [0.5, 0.88],
    [0.09, 0.88],
    [0.09, 1],
  ].map(([dx, dy]) => [dx * width, top + dy * height]);
  const left = right.toReversed().map(([dx, y]) => [-dx, y]);
  return `M${[[0, top], ...right, ...left].map(([dx, y]) => `${x + dx} ${y}`).join("L")}Z`;
};
export const firs = fir(62, 0, 62, 100) + fir(17, 34, 38, 62);

const kernels = [20, 41, 62].map(
  (y) => `M47 ${y + 18}V${y}L22 ${y - 18}V${y}ZM55 ${y + 18}V${y}L80 ${y - 18}V${y}Z`,
);
/** An ear cut with straight scissors. */
export const ear = `M51 0L64 16L51 34L38 16Z${kernels.join("")}M47 84H55V100H47Z`;

export const cottage =
  "M50 0L69 17V6H84V30L100 44L91 54L86 50V98H60V66H40V98H14V50L9 54L0 44ZM24 60V76H34V60ZM66 60V76H76V60Z";

/** Under a roof with raised eaves. */
export const teahouse =
  "M50 0C56 10 70 17 86 19L80 31H74V42C82 46 91 48 100 49L93 62H86V90H61V68H39V90H14V62H7L0 49C9 48 18 46 26 42V31H20L14 19C30 17 44 10 50 0ZM38 31V42H62V31Z";

export const stream =
  "M22 0C62 16 56 32 30 47C2 63-6 80 10 100H72C48 86 52 72 64 60C88 38 76 12 50 0Z" +
  "M44 22C50 26 50 32 44 37C56 34 58 24 44 22ZM26 66C20 74 20 84 28 91C26 82 26 74 34 66Z";

export const windingRoad =
  "M58 0H76C104 16 102 36 70 50C52 58 56 74 82 100H8C2 70 18 52 44 42C72 31 78 16 58 0Z" +
  "M77 14C80 22 75 30 66 36L70 41C82 34 87 24 83 13ZM56 42C46 47 40 53 37 60L43 62C46 56 51 51 59 47ZM35 68C34 76 35 84 38 92H45C41 84 40 76 41 69Z";

const sixths = (from) => [0, 60, 120, 180, 240, 300].map((angle) => from + angle);

/** Six tiles round an empty place. */
export const ringOfTiles = sixths(0)
  .map((angle) => {
    const at = (turn, radius) => [
      radius * Math.cos((turn * Math.PI) / 180),
      radius * Math.sin((turn * Math.PI) / 180),
    ];
    const [x, y] = at(angle, 34);
    const corners = sixths(30).map((turn) => at(turn, 16.5));
    return `M${corners.map(([dx, dy]) => `${50 + x + dx} ${50 + y + dy}`).join("L")}Z`;
  })
  .join("");

export const threePointedCrown = "M0 6L25 30L50 0L75 30L100 6V69H0Z";

export const bubble = "M43 0A43 42 0 1 1 38 84L18 100L20 77A43 42 0 0 1 43 0Z";

/** A tile with a tick. */
export const task = "M41.5 0L83 24V76L41.5 100L0 76V24ZM16 52L36 73L68 36L59 28L35 56L24 44Z";

export const pennant = "M0 0H9V5C22 0 34 12 53 4V48C34 56 22 44 9 49V86H0ZM-5 91H14V100H-5Z";

/** A square drawn by hand. */
export const box =
  "M1 1.2C5 0.3 11 0.2 15.5 0.8C16.2 5 16 10 15.3 14.4C11 15.2 5 15.1 0.7 14.3C-0.1 10 0.1 5 1 1.2Z" +
  "M2.2 2.3C1.6 6 1.6 9.5 2.1 13C6 13.6 10.5 13.6 14 13.1C14.5 9.5 14.6 6 14.2 2.2C10 1.7 6 1.7 2.2 2.3Z";
export const tick = "pen 13 6,46 36,80,15 94,6,11";
export const underline = "pen 7 4,9 30,11,9 64,8,8 96,10,6";
