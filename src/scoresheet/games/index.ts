/*
 * Fills one registry of score sheets, keyed by slug, without building any of them up front. Each
 * slug starts as a getter; the first read builds the sheet, swaps the getter for the finished
 * value and returns it, so later reads get the same object. Sheets come from two sources: plain
 * data turned into a sheet by plainSheet, and modules loaded through require. The plain ones are
 * shelved first, so a slug found in both ends up with the sheet from its own folder.
 */
import { plainSheet } from "../style/generated";
import type { GameSheet } from "./gameSheet";
import { plainSheets } from "./generated";

/** The games with a folder of their own. Each is loaded when its sheet is first needed. */
const ownSheets: Record<string, () => GameSheet> = {
  "7-wonders-duel": () => require("./7-wonders-duel").sevenWondersDuel,
  "7-wonders-duel-agora": () => require("./7-wonders-duel").sevenWondersAgora,
  "7-wonders-duel-agora-plus-pantheon": () => require("./7-wonders-duel").sevenWondersAgoraPlusPantheon,
  "7-wonders-duel-pantheon": () => require("./7-wonders-duel").sevenWondersPantheon,
  "a-feast-for-odin": () => require("./a-feast-for-odin").aFeastForOdin,
  // Several slugs can share a folder. Its module runs once, at the first require; the other slugs
  // then take their export from the module already loaded.
  abyss: () => require("./abyss").abyss,
  "abyss-kraken": () => require("./abyss").abyssKraken,
  "abyss-kraken-plus-leviathan": () => require("./abyss").abyssKrakenPlusLeviathan,
  "abyss-leviathan": () => require("./abyss").abyssLeviathan,
  agricola: () => require("./agricola").agricola,
  "agricola-farmers-of-the-moor": () => require("./agricola").agricolaFarmersOfTheMoor,
  akropolis: () => require("./akropolis").akropolis,
  "altay-dawn-of-civilization": () => require("./altay-dawn-of-civilization").altay,
  altiplano: () => require("./altiplano").altiplano,
  "alubari-a-nice-cup-of-tea": () => require("./alubari").alubari,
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
  "caldera-park": () => require("./caldera-park").calderaPark,
  "castle-combo": () => require("./castle-combo").castleCombo,
  "cat-lady": () => require("./cat-lady").catLady,
  caverna: () => require("./caverna").caverna,
  "clans-of-caledonia": () => require("./clans-of-caledonia").clansOfCaledonia,
  "clever-4ever": () => require("./clever").clever4Ever,
  "clever-cubed": () => require("./clever").cleverCubed,
  "coffee-traders": () => require("./coffee-traders").coffeeTraders,
  "conspiracy-abyss-universe": () => require("./conspiracy-abyss-universe").conspiracyAbyssUniverse,
  "cooper-island": () => require("./cooper-island").cooperIsland,
  courtisans: () => require("./courtisans").courtisans,
  "dice-miner": () => require("./dice-miner").diceMiner,
  dictopia: () => require("./dictopia").dictopia,
  "dog-lover": () => require("./dog-lover").dogLover,
  doggerland: () => require("./doggerland").doggerland,
  dorfromantik: () => require("./dorfromantik").dorfromantik,
  "dorfromantik-sakura": () => require("./dorfromantik").dorfromantikSakura,
  "dreadful-meadows": () => require("./dreadful-meadows").dreadfulMeadows,
  elawa: () => require("./elawa").elawa,
  emberheart: () => require("./emberheart").emberheart,
  everdell: () => require("./everdell").everdell,
  "fantasy-realms": () => require("./fantasy-realms").fantasyRealms,
  fertility: () => require("./fertility").fertility,
  "fields-of-green": () => require("./fields-of-green").fieldsOfGreen,
  "fields-of-green-grand-fair": () => require("./fields-of-green").fieldsOfGreenGrandFair,
  "five-tribes-the-djinns-of-naqala": () => require("./five-tribes").fiveTribes,
  "forest-shuffle": () => require("./forest-shuffle").forestShuffle,
  // Lives in the folder of fromage: the slug needs to match neither the folder nor the export, but
  // the name after require must be a real export, or the slug would yield undefined.
  formaggio: () => require("./fromage").formaggio,
  fromage: () => require("./fromage").fromage,
  "great-western-trail": () => require("./great-western-trail").greatWesternTrail,
  "great-western-trail-argentina": () => require("./great-western-trail").greatWesternTrailArgentina,
  "great-western-trail-el-paso": () => require("./great-western-trail").greatWesternTrailElPaso,
  "great-western-trail-new-zealand": () => require("./great-western-trail").greatWesternTrailNewZealand,
  herbaceous: () => require("./herbaceous").herbaceous,
  "lost-ruins-of-arnak": () => require("./lost-ruins-of-arnak").lostRuinsOfArnak,
  luz: () => require("./luz").luz,
  medina: () => require("./medina").medina,
  mixart: () => require("./mixart").mixart,
  "new-york-slice": () => require("./new-york-slice").newYorkSlice,
  obsession: () => require("./obsession").obsession,
  orleans: () => require("./orleans").orleans,
  "overboss-a-boss-monster-adventure": () => require("./overboss").overboss,
  pergola: () => require("./pergola").pergola,
  pharaon: () => require("./pharaon").pharaon,
  popcorn: () => require("./popcorn").popcorn,
  pyramids: () => require("./pyramids").pyramids,
  quadropolis: () => require("./quadropolis").quadropolis,
  "rebel-princess": () => require("./rebel-princess").rebelPrincess,
  "red-rising": () => require("./red-rising").redRising,
  redwood: () => require("./redwood").redwood,
  "san-juan": () => require("./san-juan").sanJuan,
  sanctuary: () => require("./sanctuary").sanctuary,
  "santa-monica": () => require("./santa-monica").santaMonica,
  "sea-dragons": () => require("./sea-dragons").seaDragons,
  "sea-of-clouds": () => require("./sea-of-clouds").seaOfClouds,
  septima: () => require("./septima").septima,
  "shake-that-city": () => require("./shake-that-city").shakeThatCity,
  "shelfie-stacker": () => require("./shelfie-stacker").shelfieStacker,
  "skull-king": () => require("./skull-king").skullKing,
  skymines: () => require("./skymines").skymines,
  "space-lab": () => require("./space-lab").spaceLab,
  "starship-captains": () => require("./starship-captains").starshipCaptains,
  "stonespine-architects": () => require("./stonespine-architects").stonespineArchitects,
  "thats-pretty-clever": () => require("./clever").thatsPrettyClever,
  "twice-as-clever": () => require("./clever").twiceAsClever,
};

/** Every score sheet by catalogue slug. */
export const gameSheets: Partial<Record<string, GameSheet>> = {};

/**
 * Registers a sheet under its slug without calling make. For "abyss-kraken", the first read of
 * gameSheets runs get, which loads the module, stores abyssKraken and returns it; the second read
 * finds the stored value and runs no function.
 */
function shelve(slug: string, make: () => GameSheet) {
  // Turns the getter into a plain property. As writable isn't given, it is false, so a finished
  // sheet can't be replaced by assignment.
  const keep = (value: GameSheet) => Object.defineProperty(gameSheets, slug, { value, enumerable: true });
  // If make throws, keep isn't reached: the getter stays in place and the next read tries again.
  const get = () => {
    const sheet = make();
    keep(sheet);
    return sheet;
  };
  // Without configurable, keep could not replace the getter, nor could a second call for the same
  // slug. Being enumerable, slugs can be listed with Object.keys at no cost, whereas Object.values
  // or Object.entries would read each getter and so build every sheet.
  Object.defineProperty(gameSheets, slug, { get, enumerable: true, configurable: true });
}

// Only the plain data is walked here; plainSheet runs when the slug is first read.
for (const [slug, sheet] of Object.entries(plainSheets)) shelve(slug, () => plainSheet(sheet));
// Has to come after the loop above. Redefining a slug replaces its getter without calling it, so
// the plain sheet it displaces is never built.
for (const [slug, load] of Object.entries(ownSheets)) shelve(slug, load);
