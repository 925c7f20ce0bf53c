/*
 * Joins the game's style and its own page into one GameSheet.
 */
import type { GameSheet } from "../gameSheet";
import { NewYorkSliceSheet } from "./Sheet";
import { style } from "./style";

export const newYorkSlice: GameSheet = { style, Sheet: NewYorkSliceSheet };
