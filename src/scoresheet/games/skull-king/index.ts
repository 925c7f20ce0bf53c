/*
 * Describes a sheet of ten identical rounds, whose rows are all drawn by `RoundCell` while
 * `SkullKingSheet` fills the first column.
 */
import type { ScoreText } from "../../items";
import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath } from "./paths";
import { RoundCell } from "./RoundCell";
import { SkullKingSheet } from "./Sheet";
import { style } from "./style";

/**
 * Spread anew for each of the ten rows, so that every row has an object of its own.
 */
const round: ScoreText = { type: "text", key: "Rows.Round" };

export const skullKing: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/goblin-vaults.jpg"),
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/goblin-vaults.jpg"),
  logo: drawing(logoPath, 83, 100, 0.7),
  items: Array.from({ length: 10 }, () => ({ ...round })),
  everyRow: RoundCell,
  ownGrounds: true,
  showsZeros: true,
  Sheet: SkullKingSheet,
};
