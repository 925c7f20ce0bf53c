/*
 * Builds two sheets from one factory: background, logo, total, style and the first three rows are
 * common, and only the last rows differ. The shared style lists heights for five score rows, so
 * each call has to pass exactly two.
 */
import { ornament, picture, type ScorePicture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DarwinSheet } from "./Sheet";
import { style } from "./style";

/**
 * The paths are written out because the bundler resolves require calls from literal strings and
 * can't follow a path put together at run time.
 */
const art = {
  animals: require("../../../../assets/games/in-the-footsteps-of-darwin/item-0.png"),
  compass: require("../../../../assets/games/in-the-footsteps-of-darwin/item-11.png"),
  times: require("../../../../assets/games/in-the-footsteps-of-darwin/item-12.png"),
  map: require("../../../../assets/games/in-the-footsteps-of-darwin/item-13.png"),
  publications: require("../../../../assets/games/in-the-footsteps-of-darwin/item-2.png"),
  theories: require("../../../../assets/games/in-the-footsteps-of-darwin/item-3a.png"),
  letters: require("../../../../assets/games/in-the-footsteps-of-darwin/item-3b.png"),
  seals: require("../../../../assets/games/in-the-footsteps-of-darwin/item-4a.png"),
  smallSeals: require("../../../../assets/games/in-the-footsteps-of-darwin/item-4b.png"),
};

/**
 * The second entry is an array: three images that together form one row, with the label carried by
 * the first. It counts as one row for the style's heights.
 */
const sheet = (...last: ScorePicture[]): GameSheet => ({
  style,
  background: require("../../../../assets/games/_shared/background/in-the-footsteps-of-darwin.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/in-the-footsteps-of-darwin.png"), 0.8),
  total: ornament(require("../../../../assets/games/_shared/sigma/in-the-footsteps-of-darwin.png"), 0.75),
  items: [
    picture(art.animals, 0.85, "Animals"),
    [picture(art.compass, 0.7, "CompassesTimesMaps"), ornament(art.times, 0.3), ornament(art.map, 0.7)],
    picture(art.publications, 0.8, "Publications"),
    ...last,
  ],
  Sheet: DarwinSheet,
});

/**
 * Rows four and five, which take the height factors 0.83 and 0.89.
 */
export const inTheFootstepsOfDarwin = sheet(
  picture(art.theories, 0.8, "Theories"),
  picture(art.seals, 0.8, "OtherPoints"),
);

/**
 * Letters take the place of the theories, and the last row keeps its label but has a smaller
 * picture.
 */
export const inTheFootstepsOfDarwinCorrespondence = sheet(
  picture(art.letters, 0.8, "Letters"),
  picture(art.smallSeals, 0.65, "OtherPoints"),
);
