// The motifs that everything is drawn with, each 100 high.
import { existsSync, readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { Resvg } from "@resvg/resvg-js";
import { formatHex, oklch } from "culori";
import opentype from "opentype.js";
import svgpath from "svgpath";
import { disc } from "./drawings.mjs";

export const ink = "#2b1d12";

export const svg = (w, h, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}">${body}</svg>`;

/** The same drawing in one colour. */
export const tint = (body, color) =>
  body.replace(/(fill|stroke)="#[^"]*"/g, `$1="${color}"`).replace(/ (\w+-)?opacity="[^"]*"/g, "");

export const place = (m, x, y, height, body = m.body) =>
  `<g transform="translate(${x} ${y}) scale(${height / 100})">${body}</g>`;

const kept = {};
const once = (key, make) => {
  kept[key] ??= make();
  return kept[key];
};

const icons = (set) =>
  once(set, () => {
    const file = createRequire(import.meta.url).resolve(`@iconify-json/${set}/icons.json`);
    return JSON.parse(readFileSync(file)).icons;
  });
const figures = () => icons("fluent-emoji-flat");
const glyphs = () => icons("game-icons");

const font = (name) =>
  once(`font ${name}`, () => {
    const file = ["ttf", "otf"].map((type) => `assets/fonts/${name}.${type}`).find(existsSync);
    if (!file) throw new Error(`There is no face "${name}".`);
    return opentype.parse(new Uint8Array(readFileSync(file)).buffer);
  });

const bounds = (body) => new Resvg(svg(512, 512, body)).getBBox();

/** A screen colour as a printer's ink: strong ones calmer. */
const printed = (color) => {
  const { c, ...rest } = oklch(color);
  return formatHex({ ...rest, c: Math.min(c, 0.045 + c / 2) });
};

function figure(drawing) {
  const body = drawing.replace(/#[0-9a-f]{3,6}\b/gi, printed);
  const { x, y, width, height } = bounds(body);
  const k = 100 / height;
  return { k, width: width * k, body: `<g transform="scale(${k}) translate(${-x} ${-y})">${body}</g>` };
}

export function outline(path) {
  const { x, y, width, height } = bounds(`<path d="${path}"/>`);
  const k = 100 / height;
  const d = svgpath(path).translate(-x, -y).scale(k).round(3).toString();
  return { k: 1, width: width * k, d, body: `<path fill="${ink}" d="${d}"/>` };
}

/** Lines of lettering under one another, all equally wide; those parted by \n keep the size of their letters. */
function lettering(lines, face) {
  const letters = font(face);
  const written = (text, k) => {
    if ([...text].some((letter) => !letters.charToGlyphIndex(letter))) {
      throw new Error(`The face "${face}" can't write "${text}".`);
    }
    const left = letters.getAdvanceWidth(text, 100) / -2;
    const d = letters.getPath(text, left, k * 90, 100).toPathData(3);
    // Letters may come open, and would lack a piece of their rim.
    return `${d.replaceAll("M", "ZM").slice(1)}Z`;
  };
  let y = 0;
  let d = "";
  for (const line of lines) {
    const m = outline(line.split("\n").map(written).join(""));
    d += svgpath(m.d)
      .scale(100 / m.width)
      .translate(0, y);
    y += 1e4 / m.width + 4;
  }
  return outline(d);
}

/**
 * The stroke of a round pen from point to point, such as "pen 12 0,0 60,0 30,50": a disc on each point, and
 * a bar to the next, all turning one way. A third number changes the pen's width at its point.
 */
function stroke(text) {
  const [size, ...points] = text.trim().split(" ");
  const dots = points.map((point) => {
    const [x, y, width = size] = point.split(",").map(Number);
    return { x, y, r: width / 2 };
  });
  return dots.map(({ x, y, r }, k) => {
    const end = disc(x, y, r);
    const next = dots[k + 1];
    if (!next) return end;
    const length = Math.hypot(next.x - x, next.y - y);
    const [dx, dy] = [(next.x - x) / length, (next.y - y) / length];
    const corner = (dot, side) => `${dot.x + side * dy * dot.r} ${dot.y - side * dx * dot.r}`;
    return `${end}M${corner(dots[k], 1)}L${corner(next, 1)}L${corner(next, -1)}L${corner(dots[k], -1)}Z`;
  });
}
const ownPath = (text) => text.replace(/pen ([\d., -]+)/g, (_, points) => stroke(points).join(""));

/**
 * "ewe" is a coloured figure, "/wheat" a glyph, "Total|score@Alegreya-Bold" lettering; "M0 0H9…",
 * "pen 12 0,0 60,0" and "<path…/>" are drawings of our own.
 */
export const motif = (name) =>
  once(`motif ${name}`, () => {
    const [words, face] = name.split("@");
    if (face) return lettering(words.split("|"), face);
    if (/^(pen|M-?[\d.])/.test(name)) return outline(ownPath(name));
    if (name.startsWith("<")) return figure(name);
    const icon = name.startsWith("/") ? glyphs()[name.slice(1)] : figures()[name];
    if (!icon) throw new Error(`There is no motif "${name}".`);
    return name.startsWith("/") ? outline(icon.body.match(/ d="([^"]+)/)[1]) : figure(icon.body);
  });

/** The names of all figures and glyphs that hold a word. */
export const findMotifs = (word) =>
  [
    ...Object.keys(figures()).filter((name) => !/-(light|medium|dark)$/.test(name)),
    ...Object.keys(glyphs()).map((name) => `/${name}`),
  ].filter((name) => name.includes(word));
