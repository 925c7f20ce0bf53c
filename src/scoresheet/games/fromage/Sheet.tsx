/*
 * Builds the sheets of two games that differ in their title and their first four pictures.
 * `CheeseSheet` adds the three shared pictures and the legend, which makes eight entries, in the
 * order of the rows in `index.ts`.
 */
import { scale } from "@/theme";
import { Template } from "../../frame/Template";
import { drawing, ornament, type ScorePicture } from "../../items";
import { BandTitle } from "../../pieces/BandTitle";
import { Legend, type Picture, PictureBelowLabel } from "./Labels";
import { bistro, fromagerie } from "./paths";

/**
 * The order is that of the words in `index.ts`; `"tent"` is drawn for the second row.
 */
export const FromageSheet = () => (
  <CheeseSheet
    title={ornament(require("../../../../assets/games/fromage/title.png"), 0.85)}
    pictures={[
      drawing(bistro, 100, 52, 0.8),
      "tent",
      drawing(fromagerie, 100, 62, 0.95),
      ornament(require("../../../../assets/games/fromage/villes.png"), 1.15),
    ]}
  />
);

/**
 * Four pictures here as well, one for each season.
 */
export const FormaggioSheet = () => (
  <CheeseSheet
    title={ornament(require("../../../../assets/games/formaggio/title.png"), 0.85)}
    pictures={[
      ornament(require("../../../../assets/games/formaggio/spring.png"), 1.1),
      ornament(require("../../../../assets/games/formaggio/summer.png"), 1.15),
      ornament(require("../../../../assets/games/formaggio/autumn.png"), 1.1),
      ornament(require("../../../../assets/games/formaggio/winter.png")),
    ]}
  />
);

/** Of the rows that both games have. */
const shared = [
  ornament(require("../../../../assets/games/fromage/structures.png"), 1.05),
  ornament(require("../../../../assets/games/fromage/fruit.png"), 1.15),
  ornament(require("../../../../assets/games/fromage/orders.png"), 0.95),
];

/** Pictures by row, from the first on. */
function CheeseSheet({ title, pictures }: { title: ScorePicture; pictures: Picture[] }) {
  // Four pictures put the shared ones at rows 4 to 6. With fewer, these would move up beside the
  // wrong words, and `all[6]` would be undefined.
  const all = [...pictures, ...shared];
  return (
    <Template
      childrenExtraTop={<BandTitle title={title} paddingBottom={scale(10)} />}
      childrenItems={[
        ...[0, 1, 2, 3, 4, 5, 6].map((row) => <PictureBelowLabel key={row} row={row} picture={all[row]!} />),
        <Legend key="legend" />,
      ]}
    />
  );
}
