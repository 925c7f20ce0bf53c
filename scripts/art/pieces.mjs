// Pictures and paths for the cells of a score sheet: motifs alone, side by side, or on a token.
import { wcagLuminance } from "culori";
import svgpath from "svgpath";
import { ink, motif, outline, place, svg, tint } from "./motifs.mjs";

const cream = "#fffaf0";

const tokens = {
  hex: "M0 50L29 0H86L115 50L86 100H29Z",
  hexUp: "M43 0L87 25V75L43 100L0 75V25Z",
  disc: "M0 50a50 50 0 0 1 100 0a50 50 0 0 1-100 0Z",
  square: "M14 0H86a14 14 0 0 1 14 14V86a14 14 0 0 1-14 14H14a14 14 0 0 1-14-14V14a14 14 0 0 1 14-14Z",
  card: "M12 0H58a12 12 0 0 1 12 12V88a12 12 0 0 1-12 12H12a12 12 0 0 1-12-12V12a12 12 0 0 1 12-12Z",
  dome: "M0 100V33a33 33 0 0 1 66 0V100Z",
  plate: "M14 0H133a14 14 0 0 1 14 14V86a14 14 0 0 1-14 14H14a14 14 0 0 1-14-14V14a14 14 0 0 1 14-14Z",
};
/** The height at which a motif fits into a token. */
const inside = (token, m) => Math.min(66, (68 * token.width) / m.width);

/** "cat", "/wheat #a67c2d" or "hex #b5443a /barracks". */
function piece(text) {
  const [, shape, color, name, tone] = text.match(/^(?:(\w+) (#\w+) )?(.+?)(?: (#\w+))?$/s);
  const m = motif(name);
  if (!shape) return tone ? { ...m, body: tint(m.body, tone), bare: m.d && wcagLuminance(tone) > 0.4 } : m;
  const token = outline(tokens[shape]);
  const tall = inside(token, m);
  const x = (token.width - (m.width * tall) / 100) / 2;
  const on = place(m, x, (100 - tall) / 2, tall, m.d ? tint(m.body, tone ?? cream) : m.body);
  return { ...token, edge: token.body, body: tint(token.body, color) + on };
}

/** A picture as a part of another. */
const inset = (names, x, y, w, h) =>
  `<g transform="translate(${x} ${y})">${picture(names, w, h).replace("<svg", `<svg width="${w}" height="${h}"`)}</g>`;

/**
 * Each piece is punched from card: a cream rim and a hairline of ink round it. Pale lettering stays bare.
 * "80% cat" leaves a margin, for sheets that draw the picture larger than its cell; "cat over fish" stands
 * beside two rows.
 */
export function picture(what, w, h) {
  const stories = what.split(" over ");
  if (stories.length > 1) {
    const tall = h / stories.length;
    return svg(w, h, stories.map((names, k) => inset(names, 0, k * tall, w, tall)).join(""));
  }
  const [, percent, names] = what.match(/^(\d+)% (.+)$/s) ?? [];
  if (percent) {
    const k = percent / 100;
    return svg(w, h, inset(names, (w * (1 - k)) / 2, (h * (1 - k)) / 2, w * k, h * k));
  }
  const pieces = what.split(" + ").map(piece);
  const rim = Math.min(w, h, 140) / 22;
  const gaps = (pieces.length - 1) * rim * 1.6;
  const width = pieces.reduce((sum, p) => sum + p.width / 100, 0);
  const tall = Math.min(h - 2.7 * rim, (w - 2.7 * rim - gaps) / width);
  let x = (w - width * tall - gaps) / 2;
  let out = "";
  for (const p of pieces) {
    const edge = (color, size, opacity) =>
      `<g stroke="${color}" stroke-width="${(200 * size) / tall / p.k}" stroke-linejoin="round" opacity="${opacity}">` +
      `${tint(p.edge ?? p.body, color)}</g>`;
    const card = p.bare ? "" : edge(ink, rim * 1.3, 0.4) + edge(cream, rim, 1);
    out += place(p, x, (h - tall) / 2, tall, card + p.body);
    x += (p.width * tall) / 100 + rim * 1.6;
  }
  return svg(w, h, out);
}

/**
 * For one fill: "/meal", "Σ@Alegreya-Bold", "plate /chest", a frame with a motif in it, or "disc - 1@Geist-Bold", a
 * token with a letter cut out.
 */
function glyph(text) {
  const [shape, name, letter] = text.split(" ");
  if (!tokens[shape]) return motif(text);
  const { d, width } = outline(tokens[shape]);
  const centred = (path, from, kx, ky) =>
    svgpath(path)
      .translate(-from / 2, -50)
      .scale(kx, ky)
      .translate(width / 2, 50);
  // Mirrored, an edge runs against the other one and leaves a hole.
  if (letter) {
    const m = motif(letter);
    return outline(centred(d, width, -1, 1) + centred(m.d, m.width, 0.68, 0.68));
  }
  const frame = d + centred(d, width, 14 / width - 1, 0.86);
  if (!name) return outline(frame);
  const m = motif(name);
  const k = inside({ width }, m) / 100;
  return outline(frame + centred(m.d, m.width, k, k));
}

/** One outline that touches all four edges of its box: the gaps give way first, then the proportions. */
export function path(what, w, h) {
  const glyphs = what.split(" + ").map(glyph);
  const width = glyphs.reduce((sum, m) => sum + m.width, 0);
  const gap = Math.min(40, Math.max(6, ((100 * w) / h - width) / (glyphs.length - 1)));
  let x = 0;
  let d = "";
  for (const m of glyphs) {
    d += svgpath(m.d).translate(x, 0);
    x += m.width + gap;
  }
  const row = outline(d);
  const stretch = (100 * w) / h / row.width;
  if (stretch > 1.3 || stretch < 0.77) console.warn(`"${what}" is drawn ${stretch.toFixed(2)} times as wide`);
  return svgpath(row.d)
    .scale(w / row.width, h / 100)
    .rel()
    .round(Math.max(w, h) < 60 ? 2 : 1)
    .toString();
}
