// Draws the pictures and paths of the score sheets:  node scripts/art/art.mjs [table] [games…]
// Shows the motifs whose names hold a word:          node scripts/art/art.mjs find temple
// Both leave a proof.html to look at.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { findMotifs, motif, svg } from "./motifs.mjs";
import { path, picture } from "./pieces.mjs";
import { drawScreen } from "./screens.mjs";

const shared = "assets/games/_shared";
const proofs = [];

function write(file, data) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

/** "129x115 rock" */
function drawn(text, draw) {
  const [, w, h, what] = text.match(/^([\d.]+)x([\d.]+) (.+)$/s);
  return draw(what, Number(w), Number(h));
}

async function writeScreen(file, name, screen) {
  const { jpeg, rest } = await drawScreen(name, screen);
  write(file, jpeg);
  proofs.push(`<img src="${file}" height="200" title="${file}">`);
  console.log(`${file}: ${rest}`);
}

async function writePicture(file, text) {
  // Three pixels a point on the widest first column.
  const fitTo = { mode: "width", value: Math.max(150, Number.parseFloat(text)) };
  const png = new Resvg(drawn(text, picture), { fitTo }).render().asPng();
  write(file, await sharp(png).png({ palette: true, dither: 0, effort: 10 }).toBuffer());
  proofs.push(`<img src="${file}" height="36" title="${file}">`);
}

/** Puts paths among those that the file has, for several entries and people write to it. */
function writePaths(file, paths) {
  let code = existsSync(file) ? readFileSync(file, "utf8") : "";
  for (const [name, text] of Object.entries(paths)) {
    const d = drawn(text, path);
    const line = `export const ${name} = "${d}";`;
    const constant = line.length > 110 ? line.replace(" = ", " =\n  ") : line;
    const old = new RegExp(`^export const ${name} =\\s+"[^"]*";$`, "m");
    code = old.test(code) ? code.replace(old, constant) : `${code}${constant}\n`;
    const drawing = drawn(text, (_, w, h) => svg(w, h, `<path fill="currentColor" d="${d}"/>`));
    proofs.push(`<span title="${file} ${name}">${drawing}</span>`);
  }
  write(file, code);
}

/** A drawing that fills its box, without the rim of a piece. */
async function writeOrnament(file, text) {
  const [, width, height, body] = text.match(/^(\d+)x(\d+) (.+)$/s);
  const png = new Resvg(svg(width, height, body)).render().asPng();
  write(file, await sharp(png).png({ palette: true, effort: 10 }).toBuffer());
  proofs.push(`<img src="${file}" style="max-width: 100%; max-height: 500px" title="${file}">`);
}

async function draw(game, art) {
  const { folder = game, screen, grid, grounds = {}, logo, total } = art;
  const { pictures = {}, ornaments = {}, paths } = art;
  if (screen) await writeScreen(`${shared}/background/${screen.file ?? game}.jpg`, game, screen);
  if (grid) await writeScreen(`${shared}/backgroundScoreSheet/${game}.jpg`, game, grid);
  for (const [name, ground] of Object.entries(grounds)) {
    await writeScreen(`assets/games/${folder}/${name}.jpg`, game, ground);
  }
  if (logo) await writePicture(`${shared}/logos/img/${game}.png`, logo);
  if (total) await writePicture(`${shared}/sigma/${game}.png`, total);
  for (const [name, text] of Object.entries(pictures)) {
    await writePicture(`assets/games/${folder}/${name}.png`, text);
  }
  for (const [name, text] of Object.entries(ornaments)) {
    await writeOrnament(`assets/games/${folder}/${name}.png`, text);
  }
  if (paths) writePaths(`src/scoresheet/games/${folder}/paths.ts`, paths);
}

const [table, ...words] = process.argv.slice(2);
if (table === "find") {
  for (const name of findMotifs(words[0])) {
    proofs.push(`<figure>${svg(motif(name).width, 100, motif(name).body)}<br>${name}</figure>`);
  }
} else {
  const tables = table ? [`${table}.mjs`] : readdirSync(`${import.meta.dirname}/tables`);
  for (const file of tables) {
    const { default: games } = await import(`./tables/${file}`);
    for (const [game, art] of Object.entries(games)) {
      if (!words.length || words.includes(game)) await draw(game, art);
    }
  }
}

const grounds = table === "find" ? ["#fff"] : ["#f7f2e8", "#e58fb0", "#1b1b1d; color: #e5e5e5"];
const page = grounds.map((color) => `<p style="background: ${color}">${proofs.join("\n")}</p>`);
const style =
  "<style>p{margin:0;padding:12px}svg{height:36px}figure{display:inline-block;margin:8px;font:11px sans-serif}</style>";
writeFileSync("proof.html", `<!doctype html><meta charset="utf-8">${style}${page.join("")}`);
