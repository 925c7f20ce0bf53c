import { plainSheet } from "../style/generated";
import type { GameSheet } from "./gameSheet";
import { plainSheets } from "./generated";

/** The games with a folder of their own. Each is loaded when its sheet is first needed. */
const ownSheets: Record<string, () => GameSheet> = {
  elawa: () => require("./elawa").elawa,
  emberheart: () => require("./emberheart").emberheart,
  everdell: () => require("./everdell").everdell,
  "fantasy-realms": () => require("./fantasy-realms").fantasyRealms,
  fertility: () => require("./fertility").fertility,
  "fields-of-green": () => require("./fields-of-green").fieldsOfGreen,
  "fields-of-green-grand-fair": () => require("./fields-of-green").fieldsOfGreenGrandFair,
  "five-tribes-the-djinns-of-naqala": () => require("./five-tribes").fiveTribes,
  "forest-shuffle": () => require("./forest-shuffle").forestShuffle,
  formaggio: () => require("./fromage").formaggio,
  fromage: () => require("./fromage").fromage,
  "lost-ruins-of-arnak": () => require("./lost-ruins-of-arnak").lostRuinsOfArnak,
  luz: () => require("./luz").luz,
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
