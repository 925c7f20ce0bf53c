/*
 * Tiles the PNG files in gallery/ onto numbered pages, in the order of their names. Pages of an
 * earlier run are deleted first and kept out of the list, so they are never tiled themselves. Each
 * page is then scaled, laid out in a grid and written, and the names on it are printed in reading
 * order, because the picture carries no labels.
 */
import { mkdirSync, readdirSync, rmSync } from "node:fs";
import sharp from "sharp";

/** Joins the drawn sheets, many to a picture, so that two hundred can be looked at in a minute. */
export default async function contactSheets() {
  const columns = Number(process.env.COLUMNS_A_PAGE ?? 5);
  const rows = Number(process.env.ROWS_A_PAGE ?? 2);
  // Five columns give cells of 392 pixels; pictures are made 8 narrower, which leaves a grey line
  // between them.
  const width = Math.floor(1960 / columns);
  mkdirSync("gallery", { recursive: true });
  const files = readdirSync("gallery").filter((file) => file.endsWith(".png"));
  for (const file of files) if (file.startsWith("page-")) rmSync(`gallery/${file}`);
  const sheets = files.filter((file) => !file.startsWith("page-")).sort();

  for (let page = 0; page * columns * rows < sheets.length; page++) {
    const shown = sheets.slice(page * columns * rows, (page + 1) * columns * rows);
    const pictures = await Promise.all(
      shown.map((file) =>
        sharp(`gallery/${file}`)
          .resize({ width: width - 8 })
          .toBuffer({ resolveWithObject: true }),
      ),
    );
    // The tallest picture sets the height of every row on the page, so none overlaps the row
    // below.
    const height = Math.max(...pictures.map(({ info }) => info.height)) + 8;
    // With five columns, the picture at index 7 goes to column 2 of row 1: 784 pixels from the
    // left, one row down.
    const layers = pictures.map(({ data }, index) => ({
      input: data,
      left: (index % columns) * width,
      top: Math.floor(index / columns) * height,
    }));
    const size = { width: width * columns, height: height * Math.ceil(shown.length / columns) };
    await sharp({ create: { ...size, channels: 3, background: "#888" } })
      .composite(layers)
      .png()
      .toFile(`gallery/page-${page + 1}.png`);
    console.log(`gallery/page-${page + 1}.png: ${shown.map((file) => file.replace(".png", "")).join(", ")}`);
  }
}
