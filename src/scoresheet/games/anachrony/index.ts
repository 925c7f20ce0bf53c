/*
 * Defines two games that share a background, a sheet component and their first nine rows. Each
 * adds its own rows after the shared ones and takes the style made for its number of rows. The row
 * indexes in those styles refer to the joined lists, so a change here has to be carried over
 * there.
 */
import { picture, type ScoreItemList } from "../../items";
import type { GameSheet } from "../gameSheet";
import { AnachronySheet } from "./Sheet";
import { base, fracturesOfTime } from "./style";

/**
 * These fill indexes 0 to 8 in both games. Anomalies at 2 and WarpTiles at 7 are the penalty rows
 * in both styles.
 */
const shared: ScoreItemList = [
  picture(require("../../../../assets/games/anachrony/item-0.png"), 0.8, "Buildings"),
  picture(require("../../../../assets/games/anachrony/item-1.png"), 0.75, "Superprojects"),
  picture(require("../../../../assets/games/anachrony/item-2.png"), 0.8, "Anomalies"),
  picture(require("../../../../assets/games/anachrony/item-3.png"), 0.9, "Morale"),
  picture(require("../../../../assets/games/anachrony/item-4.png"), 0.9, "TimeTravel"),
  picture(require("../../../../assets/games/anachrony/item-5.png"), 0.75, "Breakthroughs"),
  picture(require("../../../../assets/games/anachrony/item-6.png"), 0.75, "VictoryPoints"),
  picture(require("../../../../assets/games/anachrony/item-7.png"), 0.9, "WarpTiles"),
  picture(require("../../../../assets/games/anachrony/item-8.png"), 0.95, "EndgameConditions"),
];

const sheet = {
  background: require("../../../../assets/games/_shared/background/anachrony.jpg"),
  Sheet: AnachronySheet,
};

/**
 * Fourteen rows: the five texts "1." to "5." take indexes 9 to 13, below EndgameConditions at 8,
 * which the style names as their heading.
 */
export const anachrony: GameSheet = {
  ...sheet,
  style: base,
  items: [...shared, ...[1, 2, 3, 4, 5].map((place) => ({ type: "text", content: `${place}.` }) as const)],
};

/**
 * Thirteen rows: the four pictures take indexes 9 to 12, and Glitches at 12 is both the last row
 * and a penalty row.
 */
export const anachronyFracturesOfTime: GameSheet = {
  ...sheet,
  style: fracturesOfTime,
  items: [
    ...shared,
    picture(require("../../../../assets/games/anachrony/item-9.png"), 0.75, "Operators"),
    picture(require("../../../../assets/games/anachrony/item-10.png"), 0.9, "Technologies"),
    picture(require("../../../../assets/games/anachrony/item-11.png"), 0.8, "Flux"),
    picture(require("../../../../assets/games/anachrony/item-12.png"), 0.75, "Glitches"),
  ],
};
