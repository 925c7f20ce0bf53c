// What a score sheet stands on: lands cut from paper, endpapers and walls, 100 high.
import { Resvg } from "@resvg/resvg-js";
import { formatHex, interpolate, wcagLuminance } from "culori";
import sharp from "sharp";
import { motif, place, svg, tint } from "./motifs.mjs";
import { randomFrom } from "./random.mjs";

const mix = (from, to, share) => formatHex(interpolate([from, to], "oklab")(share));

const randomFor = (name) =>
  randomFrom([...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7));

/** Sky lines: the height, from -1 to 1, at a place from 0 to 1. */
const lands = {
  level: () => () => 0,
  hills: (random) => {
    const waves = [1.1, 2.3, 3.9].map((f) => [f * (5 + random() * 2.5), random() * 7, 0.7 / f]);
    return (x) => waves.reduce((y, [f, start, size]) => y + size * Math.sin(x * f + start), 0);
  },
  peaks: (random) => {
    const points = Array.from({ length: 13 }, (_, i) => {
      const x = (i - 0.5 + (random() - 0.5) * 0.7) / 11;
      return [x, i % 2 ? 0.3 + random() * 0.6 : -0.2 - random() * 0.9];
    });
    return (x) => {
      const next = points.findIndex((point) => point[0] > x);
      const [[x0, y0], [x1, y1]] = points.slice(next - 1);
      return y0 + ((y1 - y0) * (x - x0)) / (x1 - x0);
    };
  },
  waves: (random) => {
    const start = random();
    return (x) => 0.4 - 0.8 * Math.abs(Math.sin((x * 8 + start) * Math.PI));
  },
};

const screens = {
  /**
   * Layers of cut paper, the far ones pale.
   * on: { 2: "/pine-tree + /cow 12 8" } stands 12 trees and cows, 8 high, on the third layer.
   */
  land({ land, sky, far, near, from = 30, to = 95, rough = 5, on = {} }, w, random) {
    let out = `<path fill="${sky}" d="M0 0H${w}V100H0Z"/>`;
    let behind = sky;
    for (const layer of [0, 1, 2, 3, 4]) {
      const color = mix(far, near, layer / 4);
      const line = lands[land](random);
      const y = (x) => from + (to - from) * (layer / 4) ** 1.1 + line(x) * rough * (layer === 4 ? 0.3 : 1);
      const [, names = "", count = 0, size] = on[layer]?.match(/^(.+) (\d+) ([\d.]+)$/) ?? [];
      const motifs = names.split(" + ");
      for (let k = 0; k < count; k++) {
        const m = motif(motifs[k % motifs.length]);
        const x = (k + 0.5 + (random() - 0.5) * 0.4) / count;
        const tall = size * (0.85 + random() * 0.3);
        const body = tint(m.body, mix(behind, color, 0.8));
        out += place(m, x * w - (m.width * tall) / 200, y(x) - tall * 0.96, tall, body);
      }
      const edge = Array.from({ length: 241 }, (_, k) => `L${(k / 240) * w} ${y(k / 240).toFixed(2)}`);
      out += `<path fill="${color}" d="M0 100${edge.join("")}V100Z"/>`;
      behind = color;
    }
    return out;
  },
  /** Motifs strewn evenly, tone on tone, as on an endpaper. */
  print({ print, far, near, size = 6 }, w, random) {
    const motifs = print.split(" + ").map(motif);
    let out = `<path fill="${far}" d="M0 0H${w}V100H0Z"/>`;
    for (let row = 0; row * size * 1.6 < 100 + size; row++)
      for (let column = 0; column * size * 2 < w + size; column++) {
        const m = motifs[(column + row * 2) % motifs.length];
        const tall = Math.min(size, (size * 100) / m.width);
        const turned = `<g transform="rotate(${(random() - 0.5) * 30})">${place(m, (m.width * tall) / -200, tall / -2, tall, tint(m.body, near))}</g>`;
        out += `<g transform="translate(${(column + (row % 2) / 2) * size * 2} ${row * size * 1.6})">${turned}</g>`;
      }
    return out;
  },
  /** Courses of cut stone. */
  wall({ wall: tall, far, near }, w, random) {
    let out = `<path fill="${near}" d="M0 0H${w}V100H0Z"/>`;
    for (let y = -tall / 2; y < 100; y += tall)
      for (let x = -random() * tall * 2, wide; x < w; x += wide) {
        wide = tall * (1.2 + random() * 1.3);
        const size = `width="${wide - tall * 0.05}" height="${tall * 0.95}" rx="${tall * 0.1}"`;
        out += `<rect x="${x}" y="${y}" ${size} fill="${mix(far, near, random() * 0.55)}"/>`;
      }
    return out;
  },
};

/** Fades into white paper on all sides. */
const faded = (body, w) => `
  <defs>
    <radialGradient id="fade"><stop offset=".6" stop-color="#fff"/><stop offset="1" stop-color="#000"/></radialGradient>
    <mask id="edge"><rect width="${w}" height="100" fill="url(#fade)"/></mask>
  </defs>
  <rect width="${w}" height="100" fill="#fff"/><g mask="url(#edge)">${body}</g>`;

const sizes = { stretched: [50, 1800], upright: [66, 1440], wide: [800, 200] };

/**
 * Square, for the sheet shows the middle strip and repeats the foot; slim where the sheet stretches it. Upright ones
 * stand behind the rows, wide ones in the bands above and below them.
 */
export async function drawScreen(name, screen) {
  const [width, height] = sizes[Object.keys(sizes).find((shape) => screen[shape])] ?? [100, 1440];
  const kind = Object.keys(screens).find((key) => key in screen);
  const body = screens[kind](screen, width, randomFor(name));
  const drawing = svg(width, 100, screen.faded ? faded(body, width) : body);
  const png = new Resvg(drawing, { fitTo: { mode: "height", value: height } }).render().asPng();
  return { jpeg: await sharp(png).jpeg({ quality: 90, mozjpeg: true }).toBuffer(), rest: await measure(png) };
}

/** The strongest contrast within a patch as large as a score cell, and the least contrast with text. */
async function measure(png) {
  const side = 96;
  const grey = await sharp(png).resize(side, side, { fit: "fill" }).greyscale().raw().toBuffer();
  const light = Array.from(
    grey,
    (v) => 0.05 + wcagLuminance({ mode: "rgb", r: v / 255, g: v / 255, b: v / 255 }),
  );
  let unrest = 1;
  for (let i = 0; i < side * (side - 8); i++) {
    if (i % side > side - 8) continue;
    const patch = [0, 2, 4, 6].flatMap((row) => light.slice(i + row * side, i + row * side + 8));
    unrest = Math.max(unrest, Math.max(...patch) / Math.min(...patch));
  }
  const contrast = `${(Math.min(...light) / 0.06).toFixed(1)} to black, ${(1.02 / Math.max(...light)).toFixed(1)} to white text`;
  return `unrest ${unrest.toFixed(2)}, contrast ${contrast}`;
}
