import encodeQR from "qr";

/** Empty modules that a scanner needs around a code. */
const quietZone = 4;

export type QrDrawing = { size: number; path: string };

/**
 * The dark modules of a text's code as one path, a module being 1 wide; nothing when the text is too long.
 * A screen has neither dirt nor folds, so the least error correction leaves the largest modules.
 */
export function qrDrawing(text: string): QrDrawing | undefined {
  const modules = modulesOf(text);
  if (!modules) return undefined;
  let path = "";
  modules.forEach((row, y) => {
    for (let x = 0; x < row.length; x++) {
      const start = x;
      while (row[x]) x++;
      if (x > start) path += `M${start} ${y}h${x - start}v1h${start - x}z`;
    }
  });
  return { size: modules.length, path };
}

function modulesOf(text: string) {
  try {
    return encodeQR(text, "raw", { ecc: "low", border: quietZone });
  } catch {
    return undefined;
  }
}
