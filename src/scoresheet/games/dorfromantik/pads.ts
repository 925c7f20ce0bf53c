import type { TextIn, TextKey } from "@/translations";
import type { GlyphName } from "./Glyph";

/** One edition's pad, on which all players count as one team. */
export type Pad = {
  /** Its section of the texts. */
  section: "dorfromantik" | "dorfromantikSakura";
  /** Of the height: the kinds' glyphs, tasks, flags, achievements, the team. */
  bands: [number, number, number, number, number];
  /** Bands with a line below them. */
  ruled: number[];
  /** What tasks and flags are counted for, column by column. */
  kinds: Kind[];
  /** Of the width: a kind's column, and the totals'. */
  widthKind: number;
  widthTotal: number;
  /** The pieces beside the titles of tasks and flags. */
  hasPieces?: boolean;
  achievements: Achievement[];
  cells: {
    /** The first of each. */
    tasks: number;
    flags: number;
    achievements: number;
    tasksTotal: number;
    flagsTotal: number;
    achievementsTotal: number;
    total: number;
    /** Which game of the campaign it is. */
    campaign: number;
  };
};

type Kind = {
  glyph: GlyphName;
  /** Key of what a screen reader says. */
  word: TextKey;
  /** The territories whose flags count, if the kind has any. */
  flags?: "every" | "longest" | "longestPlus2";
};

export type Achievement = {
  text: TextIn<"Games.dorfromantik"> | TextIn<"Games.dorfromantikSakura">;
  /** Goes on with it and the word for tasks. */
  glyph?: GlyphName;
  /** The cell of its box. */
  box?: number;
};

export const dorfromantikPad: Pad = {
  section: "dorfromantik",
  bands: [0.08, 0.07, 0.07, 0.68, 0.1],
  ruled: [0, 1, 2, 3],
  kinds: [
    { glyph: "forest", word: "Rows.Forest", flags: "every" },
    { glyph: "grain", word: "Rows.Grain", flags: "every" },
    { glyph: "village", word: "Rows.Village", flags: "every" },
    { glyph: "track", word: "Rows.Railway", flags: "longest" },
    { glyph: "stream", word: "Rows.Stream", flags: "longest" },
  ],
  widthKind: 0.135,
  widthTotal: 0.135,
  achievements: [
    { text: "RedHearts1MatchingEdge", box: 12 },
    { text: "CircusCompletelySurrounded10", box: 13 },
    { text: "Signalman2GradeCrossing", box: 14 },
    { text: "Shepherdess1Sheep", box: 15 },
    { text: "HillAtDistance22TaskTile", box: 16 },
    { text: "ConstructionSitePerTerritory77", box: 17 },
    { text: "BalloonLaunchSite2Distance", box: 18 },
    { text: "GoldenHeart2MatchingEdge", box: 19 },
    { text: "ForestCabin", glyph: "forest", box: 20 },
    { text: "HarvestFestival", glyph: "grain", box: 21 },
    { text: "Watchtower", glyph: "village", box: 22 },
    { text: "Locomotive", glyph: "track", box: 23 },
    { text: "Ship", glyph: "stream", box: 24 },
    { text: "TrainStationClosedOff1Tile", box: 25 },
    { text: "HarborClosedOff1Tile", box: 26 },
  ],
  cells: {
    tasks: 0,
    tasksTotal: 5,
    flags: 6,
    flagsTotal: 11,
    achievements: 27,
    achievementsTotal: 42,
    total: 43,
    campaign: 44,
  },
};

export const dorfromantikSakuraPad: Pad = {
  section: "dorfromantikSakura",
  bands: [0.07, 0.08, 0.08, 0.67, 0.1],
  ruled: [1, 2],
  kinds: [
    { glyph: "forest", word: "Rows.Forest", flags: "every" },
    { glyph: "grain", word: "Rows.Grain", flags: "every" },
    { glyph: "teahouses", word: "Rows.Village", flags: "every" },
    { glyph: "road", word: "Rows.Road", flags: "longest" },
    { glyph: "stream", word: "Rows.Stream", flags: "longestPlus2" },
    { glyph: "ring", word: "Rows.Ring", flags: "longest" },
    { glyph: "seven", word: "Rows.Seven" },
  ],
  widthKind: 0.1,
  widthTotal: 0.12,
  hasPieces: true,
  achievements: [
    { text: "CherryBlossomsCollected", box: 15 },
    { text: "TemplesClosedOffEdgesMatching6", box: 16 },
    { text: "HotSpringsClosedOff3", box: 17 },
    { text: "Wraparound3Tasks" },
    { text: "BridgesLongestRiver5Bridge", box: 19 },
    { text: "GatesLongestRoad5Gate", box: 20 },
    { text: "Hermit3EmptyEdge", box: 21 },
    { text: "ObservatoryClosedOffFlagTerritoryFG3ClosedOffFG", box: 22 },
    { text: "CartographerLineOfSight2Task", box: 23 },
    { text: "SumoWrestler1MatchingEdge", box: 24 },
    { text: "MossCollector1MatchingEdge", box: 25 },
    { text: "RiceFarmer1MatchingEdge", box: 26 },
    { text: "ShipAndPier1TileInBetween", box: 27 },
    { text: "OxCartAndTradingPost1TileInBetween", box: 28 },
    // The cell that the one without a box leaves free.
    { text: "Poet3MeadowEdge", box: 18 },
  ],
  cells: {
    tasks: 0,
    tasksTotal: 7,
    flags: 8,
    flagsTotal: 14,
    achievements: 29,
    achievementsTotal: 44,
    total: 45,
    campaign: 46,
  },
};
