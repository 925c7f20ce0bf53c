/** Enough for large letters, and for small ones. */
const contrastNeeded = { large: 3, small: 4.5 };
/** From this size on letters count as large. */
export const largeFrom = 22;

type Color = [red: number, green: number, blue: number, opacity: number];

/**
 * The colour itself where its letters can be read on their ground; else the nearest tone of its hue that can. For a
 * colour without a hue the stand-in, or black or white where that can't be read either.
 */
export function readable(color: string, grounds: (string | undefined)[], fontSize: number, standIn: string) {
  const key = `${color} ${grounds} ${fontSize >= largeFrom}`;
  const known = cache.get(key);
  if (known) return known;
  const found = find(color, grounds, fontSize, standIn);
  cache.set(key, found);
  return found;
}

const cache = new Map<string, string>();

function find(color: string, grounds: (string | undefined)[], fontSize: number, standIn: string) {
  const ground = grounds.reduce<Color>(
    (below, layer) => (layer ? over(parse(layer), below) : below),
    [255, 255, 255, 1],
  );
  const needed = fontSize >= largeFrom ? contrastNeeded.large : contrastNeeded.small;
  const letters = parse(color);
  const isReadable = (candidate: Color) => contrast(over(candidate, ground), ground) >= needed;
  if (isReadable(letters)) return color;
  if (Math.max(...letters.slice(0, 3)) - Math.min(...letters.slice(0, 3)) > 24) {
    for (let share = 0.05; share < 0.9; share += 0.05) {
      for (const end of [0, 255]) {
        const tone = letters.map((part, index) => (index < 3 ? part + (end - part) * share : 1)) as Color;
        if (isReadable(tone)) return hex(tone);
      }
    }
  }
  if (isReadable(parse(standIn))) return standIn;
  const [dark, light] = ["#0a0a0a", "#fafafa"] as const;
  return contrast(parse(dark), ground) > contrast(parse(light), ground) ? dark : light;
}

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
