// Strips that run along the lines of a score sheet, and shapes that look cut by hand.
import svgpath from "svgpath";
import { disc } from "./drawings.mjs";
import { motif, place, tint } from "./motifs.mjs";

const fill = (color, d) => `<path fill="${color}" d="${d}"/>`;
const times = (count, draw) => Array.from({ length: count }, (_, k) => draw(k)).join("");

/** Motifs in a row, each as high as the others and as far from the next. */
const row = (names, count, width, y, height, colors) =>
  times(count, (k) => {
    const m = motif(names[k % names.length]);
    const x = ((k + 0.5) * width) / count - (m.width * height) / 200;
    return place(m, x, y, height, tint(m.body, colors[k % colors.length]));
  });

/** The end of a sheet of paper, with foxes among firs. */
export const foxBorder = (height, edge) => {
  const rule = height * 0.08;
  const y = edge === "top" ? 0 : height - rule;
  return [
    fill("#e1e4e7", `M0 0H1153V${height}H0Z`),
    fill("#8b8887", `M0 ${y}H1153V${y + rule}H0Z`),
    row(["/fox", "/pine-tree"], 34, 1153, height * (edge === "top" ? 0.24 : 0.16), height * 0.6, [
      "#b9693a",
      "#9aa39a",
    ]),
  ].join("");
};

/** A ribbon on which a cat has walked. */
export const pawRibbon = (length, ribbon, print) => {
  const step = 45;
  const paw = motif("/paw-print");
  return (
    fill(ribbon, `M0 0H24V${length}H0Z`) +
    times(length / step, (k) => place(paw, k % 2 ? 1.5 : 5.5, k * step + 14, 17, tint(paw.body, print)))
  );
};

/** A vine that climbs in slight bends, with leaves on both sides and a blossom here and there. */
export const vine = (length) => {
  const bend = (y) => 23 + 3.5 * Math.sin((y / length) * Math.PI * 16);
  const stem = Array.from({ length: length / 8 + 1 }, (_, k) => `L${bend(k * 8).toFixed(1)} ${k * 8}`);
  const leaf = (y, k) => {
    const side = k % 2 ? 1 : -1;
    const size = 0.72 + ((k * 7) % 5) * 0.09;
    const color = ["#4f8a45", "#6fa052", "#3f7540"][k % 3];
    const turn = side * (52 + ((k * 11) % 4) * 9);
    return `<path transform="translate(${bend(y).toFixed(1)} ${y}) rotate(${turn}) scale(${size})" fill="${color}" d="M0 0C-7 -4 -8 -13 0 -20C8 -13 7 -4 0 0Z"/>`;
  };
  const blossom = (y, k) => {
    const x = bend(y) + (k % 2 ? 6 : -6);
    const petals = times(5, (p) => {
      const turn = (p * 2 * Math.PI) / 5;
      const [px, py] = [x + 2.6 * Math.sin(turn), y - 2.6 * Math.cos(turn)];
      return `M${(px - 2.2).toFixed(1)} ${py.toFixed(1)}a2.2 2.2 0 0 1 4.4 0a2.2 2.2 0 0 1-4.4 0Z`;
    });
    return fill("#d98aa5", petals) + fill("#f3d27a", `M${x - 1.5} ${y}a1.5 1.5 0 0 1 3 0a1.5 1.5 0 0 1-3 0Z`);
  };
  return [
    `<path fill="none" stroke="#6b6a3c" stroke-width="2.4" d="M23 0${stem.join("")}"/>`,
    times(length / 13, (k) => leaf(k * 13 + 8, k)),
    times(length / 128, (k) => blossom(k * 128 + 60, k)),
  ].join("");
};

/** Glazed bricks with rosettes, as on the gates of Babylon. */
export const rosettes = (width, height) => {
  const count = Math.round(width / height / 1.6);
  const step = width / count;
  const [middle, reach] = [height / 2, height * 0.36];
  return times(count, (k) => {
    const x = (k + 0.5) * step;
    const petals = times(8, (p) => {
      const turn = (p * Math.PI) / 4;
      const at = (angle, radius) =>
        `${(x + radius * Math.sin(angle)).toFixed(1)} ${(middle - radius * Math.cos(angle)).toFixed(1)}`;
      return `M${x.toFixed(1)} ${middle}Q${at(turn - 0.45, reach * 0.8)} ${at(turn, reach)}Q${at(turn + 0.45, reach * 0.8)} ${x.toFixed(1)} ${middle}Z`;
    });
    const bar = `M${(k * step - 1.5).toFixed(1)} ${height * 0.2}h3V${height * 0.8}h-3Z`;
    return fill("#b98a3e", petals) + fill("#7f9c6a", bar);
  });
};

/** A closed line that swings softly through points all round, as far from the middle as told. */
export const pebble = (reaches) => {
  const at = (k) => {
    const index = (k + reaches.length) % reaches.length;
    const turn = (index * 2 * Math.PI) / reaches.length;
    return [reaches[index] * Math.sin(turn), -reaches[index] * Math.cos(turn)];
  };
  const curves = reaches.map((_, k) => {
    const [before, point, next, after] = [at(k - 1), at(k), at(k + 1), at(k + 2)];
    const leave = point.map((place, axis) => place + (next[axis] - before[axis]) / 6);
    const arrive = next.map((place, axis) => place - (after[axis] - point[axis]) / 6);
    return `C${[leave, arrive, next]
      .flat()
      .map((place) => place.toFixed(2))
      .join(" ")}`;
  });
  return `M${at(0).join(" ")}${curves.join("")}Z`;
};

/** Even spread, yet the same at every run. */
const scatter = (k, step = 0.618) => (k * step) % 1;

/** A leaf from its stalk to its tip, at an angle from upright. */
function leaf(x, y, angle, length, breadth) {
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  const at = (along, aside) =>
    `${(x + sin * along + cos * aside).toFixed(1)} ${(y - cos * along + sin * aside).toFixed(1)}`;
  return `M${at(0, 0)}Q${at(length * 0.55, -breadth)} ${at(length, 0)}Q${at(length * 0.55, breadth)} ${at(0, 0)}Z`;
}

/** Leaves that spread from one root. */
const bush = (x, y, size, leaves = 7) =>
  times(leaves, (k) => {
    const angle = ((k + 0.5) / leaves - 0.5) * 2.7;
    return leaf(x, y, angle, size * (0.75 + 0.25 * Math.cos(angle)), size * 0.13);
  });

/** Bushes side by side along the lower edge of a strip, up to a height. */
const bushes = (width, height, count, size, shift = 0) =>
  times(count, (k) =>
    bush(((k + 0.5 + shift) * width) / count, height + 2, size * (0.7 + 0.3 * scatter(k + shift * 7))),
  );

/** The jungle's floor as a silhouette. */
export const jungleShadow = (width, height) =>
  `M0 ${height}V${height - 8}H${width}V${height}Z${bushes(width, height, 11, height)}${bushes(width, height, 8, height * 0.7, 0.4)}`;

/** The jungle's floor with its dwellers, in the lower part of a tall strip; only sprigs at its ends rise above that. */
export function jungleFloor(width, height) {
  const tall = height * 0.4;
  const dweller = (name, x, size) => place(motif(name), x * width, height - size * 0.94, size);
  const flower = (x, y, color) => {
    const petals = times(5, (k) => leaf(x, y, (k * 2 * Math.PI) / 5, 6, 2.6));
    return `${fill(color, petals)}<circle fill="#f6d777" cx="${x}" cy="${y}" r="1.6"/>`;
  };
  const sprigs = [3, width - 3].map((x) => bush(x, height, height * 0.54, 9)).join("");
  return [
    fill("#a9dcca", bushes(width, height, 12, tall)),
    fill("#6abfa4", sprigs + bushes(width, height, 10, tall * 0.85, 0.3)),
    dweller("lizard", 0.2, tall * 0.62),
    dweller("turtle", 0.69, tall * 0.5),
    fill("#3c9479", bushes(width, height, 15, tall * 0.55, 0.1)),
    ...[0.1, 0.43, 0.6, 0.88].map((x, k) =>
      flower(x * width, height - tall * (0.36 + 0.1 * (k % 2)), k % 2 ? "#f2a33c" : "#e2668f"),
    ),
    fill("#1f6451", bushes(width, height, 19, tall * 0.36, 0.2)),
  ].join("");
}

/** A vine along a beam, with grapes of both colours. */
export function vineyard(width, height) {
  const middle = height * 0.42;
  const bend = (x) => middle + height * 0.13 * Math.sin((x / width) * Math.PI * 22);
  const stem = times(width / 6 + 2, (k) => `L${k * 6} ${bend(k * 6).toFixed(1)}`);
  const hung = (name, k, size, color) => {
    const x = (k * width) / 22;
    const m = motif(name);
    return place(
      m,
      x - (m.width * size) / 200,
      bend(x) - size * 0.18,
      size,
      color ? tint(m.body, color) : m.body,
    );
  };
  const leaves = times(22, (k) => hung("/vine-leaf", k + 0.5, height * 0.66, k % 3 ? "#7f9a4a" : "#a8743a"));
  const grapes = times(22, (k) => hung("/grapes", k, height * 0.7, ["#7b2b4f", "#b9a545"][k % 2]));
  return [
    fill("#f6e2c4", `M0 0H${width}V${height}H0Z`),
    fill("#8d3b1f", `M0 0H${width}V${height * 0.06}H0ZM0 ${height * 0.94}H${width}V${height}H0Z`),
    `<path fill="none" stroke="#72451f" stroke-width="${height * 0.06}" d="M0 ${middle}${stem}"/>`,
    leaves,
    grapes,
  ].join("");
}

/** Rings of wire that hold a pad together, each in a hole of its paper. */
export function spirals(width, height) {
  const count = 18;
  return times(count, (k) => {
    const x = ((k + 0.5) * width) / count;
    const wire = (shift, color, weight) =>
      `<path fill="none" stroke="${color}" stroke-width="${weight}" stroke-linecap="round" ` +
      `d="M${x + shift} ${height * 0.74}C${x + shift + 4} ${height * 0.5} ${x + shift + 7} ${height * 0.08} ${x + shift} ${height * 0.07}` +
      `C${x + shift - 6} ${height * 0.06} ${x + shift - 7} ${height * 0.22} ${x + shift - 6} ${height * 0.34}"/>`;
    const ring = (shift) =>
      wire(shift, "#4b5157", 5.4) + wire(shift, "#aab1b7", 3.6) + wire(shift - 0.5, "#eef1f3", 1.2);
    return `<ellipse fill="#2d3136" cx="${x}" cy="${height * 0.75}" rx="9" ry="6.5"/>${ring(-4.5)}${ring(4.5)}`;
  });
}

/** A ribbon with round ends along a smooth line through points, each of them x, y and the ribbon's width there. */
function ribbon(points) {
  const edge = (side) =>
    points.map(([x, y, width], k) => {
      const [before, after] = [points[k - 1] ?? points[k], points[k + 1] ?? points[k]];
      const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
      const reach = (side * width) / 2 / Math.hypot(dx, dy);
      return [x + reach * dy, y - reach * dx];
    });
  const curves = (dots) =>
    dots.slice(1).map((end, k) => {
      const [start, before, after] = [dots[k], dots[k - 1] ?? dots[k], dots[k + 2] ?? end];
      const leaving = start.map((value, i) => value + (end[i] - before[i]) / 6);
      const arriving = end.map((value, i) => value - (after[i] - start[i]) / 6);
      return `C${[...leaving, ...arriving, ...end].map((value) => value.toFixed(1)).join(" ")}`;
    });
  const round = ([x, y], [, , width]) => `A${width / 2} ${width / 2} 0 0 1 ${x} ${y}`;
  const [there, back] = [edge(1), edge(-1).reverse()];
  return [
    `M${there[0].join(" ")}`,
    ...curves(there),
    round(back[0], points.at(-1)),
    ...curves(back),
    `${round(there[0], points[0])}Z`,
  ].join("");
}

/** A scroll that ends in a curl, with tendrils along it; mirrored where it stands on the right. */
export function scrollwork(isMirrored = false) {
  const curl = (cx, cy, radius, from, turns) =>
    Array.from({ length: 10 }, (_, k) => {
      const angle = from - (k / 9) * turns * 2 * Math.PI;
      const reach = radius * (1 - k / 12);
      return [cx + reach * Math.cos(angle), cy + reach * Math.sin(angle), 9 - k / 2];
    });
  const drawing = [
    ribbon([[0, 62, 2], [60, 58, 4], [130, 64, 7], [200, 72, 9], ...curl(250, 38, 30, Math.PI / 2, 1.1)]),
    ribbon([[200, 72, 8], ...curl(176, 36, 22, Math.PI * 0.35, 1.05)]),
    ribbon([
      [130, 64, 6],
      [120, 80, 7],
      [100, 92, 8],
      [78, 88, 6],
      [74, 76, 4],
    ]),
    ribbon([
      [118, 62, 6],
      [104, 42, 7],
      [84, 34, 7],
      [70, 42, 4],
    ]),
    disc(27, 40, 7),
  ].join("");
  return isMirrored ? svgpath(drawing).scale(-1, 1).toString() : drawing;
}
