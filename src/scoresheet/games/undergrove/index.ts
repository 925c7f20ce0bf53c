import { Blank, SubtotalCell } from "../../cells/Subtotal";
import type { ScoreText } from "../../items";
import type { GameSheet } from "../gameSheet";
import { UndergroveSheet } from "./Sheet";
import { style } from "./style";

const spacer: ScoreText = { type: "text", content: "" };
const word = (key: string): ScoreText => ({ type: "text", key });

export const undergrove: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/undergrove.jpg"),
  items: [
    spacer,
    word("Games.undergrove.Goal1"),
    word("Games.undergrove.Goal2"),
    word("Games.undergrove.Goal3"),
    word("Games.undergrove.TotalGoals"),
    spacer,
    ...Array.from({ length: 6 }, () => word("Rows.Tree")),
    word("Games.undergrove.Total"),
    spacer,
    word("Games.undergrove.BonusTiles"),
    word("Rows.Supplies"),
    spacer,
  ],
  rows: {
    0: Blank,
    4: SubtotalCell,
    5: Blank,
    12: SubtotalCell,
    13: Blank,
    16: Blank,
  },
  Sheet: UndergroveSheet,
};
