import { plainSheet } from "../style/generated";
import type { GameSheet } from "./gameSheet";
import { plainSheets } from "./generated";

/** The games with a folder of their own. Each is loaded when its sheet is first needed. */
const ownSheets: Record<string, () => GameSheet> = {
  anachrony: () => require("./anachrony").anachrony,
  "anachrony-fractures-of-time": () => require("./anachrony").anachronyFracturesOfTime,
  "ancient-knowledge": () => require("./ancient-knowledge").ancientKnowledge,
  aqualin: () => require("./aqualin").aqualin,
  arboretum: () => require("./arboretum").arboretum,
  barenpark: () => require("./barenpark").barenpark,
  "beer-and-bread": () => require("./beer-and-bread").beerAndBread,
  "beyond-the-sun": () => require("./beyond-the-sun").beyondTheSun,
  "black-forest": () => require("./black-forest").blackForest,
  bonsai: () => require("./bonsai").bonsai,
  "brazil-imperial": () => require("./brazil-imperial").brazilImperial,
};

/** Every score sheet by catalogue slug. */
export const gameSheets: Partial<Record<string, GameSheet>> = {};

function shelve(slug: string, make: () => GameSheet) {
  const keep = (value: GameSheet) => Object.defineProperty(gameSheets, slug, { value, enumerable: true });
  const get = () => {
    const sheet = make();
    keep(sheet);
    return sheet;
  };
  Object.defineProperty(gameSheets, slug, { get, enumerable: true, configurable: true });
}

for (const [slug, sheet] of Object.entries(plainSheets)) shelve(slug, () => plainSheet(sheet));
for (const [slug, load] of Object.entries(ownSheets)) shelve(slug, load);
