/** Enough for large letters, and for small ones. */
const contrastNeeded = { large: 3, small: 4.5, smallShared: 4 };
/** From this size on letters count as large. */
export const largeFrom = 22;

type Color = [red: number, green: number, blue: number, opacity: number];

/** What lies under letters, the lowest layer first. */
export type Ground = (string | undefined)[];

/** The stand-ins of last resort. */
const black = "#0a0a0a";
const white = "#fafafa";

/**
 * The colour itself where its letters can be read on their ground; else the nearest tone of its hue that can. For a
 * colour without a hue the stand-in, or black or white where that can't be read either.
 */
export function readable(color: string, ground: Ground, fontSize: number, standIn: string) {
  const key = `${color} ${ground} ${fontSize >= largeFrom}`;
  const known = cache.get(key);
  if (known) return known;
  const found = readableOnAll(color, [ground], fontSize, standIn) ?? strongest(ground);
  cache.set(key, found);
  return found;
}

const cache = new Map<string, string>();

/** The same for letters that stand on several grounds: one tone for all of them, if there is one. */
export function readableOnAll(color: string, layers: Ground[], fontSize: number, standIn: string) {
  const grounds = [...new Set(layers.map((ground) => ground.filter(Boolean).join()))].map(mixed);
  const needed = fontSize >= largeFrom ? contrastNeeded.large : contrastNeeded.small;
  const isReadable = (candidate: Color, least = needed) =>
    grounds.every((ground) => contrast(over(candidate, ground), ground) >= least);

  const letters = parse(color);
  if (isReadable(letters)) return color;
  if (Math.max(...letters.slice(0, 3)) - Math.min(...letters.slice(0, 3)) > 24) {
    for (let share = 0.05; share < 0.9; share += 0.05) {
      for (const end of [0, 255]) {
        const tone = letters.map((part, index) => (index < 3 ? part + (end - part) * share : 1)) as Color;
        if (isReadable(tone)) return hex(tone);
      }
    }
  }
  const standIns = [standIn, black, white];
  const found = standIns.find((tone) => isReadable(parse(tone)));
  if (found || grounds.length === 1 || needed === contrastNeeded.large) return found;
  // Two colours for one kind of letters are harder to read than a little less contrast.
  return standIns.find((tone) => isReadable(parse(tone), contrastNeeded.smallShared));
}

function strongest(layers: Ground) {
  const ground = mixed(layers.filter(Boolean).join());
  return contrast(parse(black), ground) > contrast(parse(white), ground) ? black : white;
}

/** One colour for layers that are joined by commas. */
const mixed = (layers: string) =>
  (layers ? layers.split(",") : []).reduce<Color>(
    (below, layer) => over(parse(layer), below),
    [255, 255, 255, 1],
  );

function parse(color: string): Color {
  const parts = color
    .slice(1)
    .match(/../g)!
    .map((part) => Number.parseInt(part, 16));
  return [parts[0]!, parts[1]!, parts[2]!, (parts[3] ?? 255) / 255];
}

const hex = (color: Color) =>
  `#${color
    .slice(0, 3)
    .map((part) => Math.round(part).toString(16).padStart(2, "0"))
    .join("")}`;

const over = ([red, green, blue, opacity]: Color, below: Color): Color => {
  const mix = (part: number, index: number) => part * opacity + below[index]! * (1 - opacity);
  return [mix(red, 0), mix(green, 1), mix(blue, 2), 1];
};

function luminance(color: Color) {
  const [red, green, blue] = color.slice(0, 3).map((part) => {
    const share = part / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(a: Color, b: Color) {
  const [dark, light] = [luminance(a), luminance(b)].sort((x, y) => x - y) as [number, number];
  return (light + 0.05) / (dark + 0.05);
}
