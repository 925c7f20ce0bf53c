// Strips that run along the lines of a score sheet, and shapes that look cut by hand.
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
