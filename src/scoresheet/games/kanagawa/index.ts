/*
 * Describes a sheet of five picture rows with its own Sheet component and a plain sigma character
 * as the total.
 */
import type { ImageSourcePropType } from "react-native";
import type { TextIn } from "@/translations";
import { drawing, ornament, type ScorePicture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath } from "./paths";
import { KanagawaSheet } from "./Sheet";
import { style } from "./style";

/**
 * Gives each picture the same size, 0.92, and builds its label key: "GrandMaster" becomes
 * "Games.kanagawa.GrandMaster". The TextIn type lets the compiler reject a name that has no
 * translation.
 */
const picture = (src: ImageSourcePropType, name: TextIn<"Games.kanagawa">): ScorePicture => ({
  ...ornament(src, 0.92),
  label: `Games.kanagawa.${name}`,
});

/**
 * LessonCards must stay third, as the style lists index 2 in minusKeyboardIndexLines.
 */
export const kanagawa: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/kanagawa.jpg"),
  logo: drawing(logoPath, 100, 99, 0.65),
  total: { type: "text", content: "Σ" },
  items: [
    picture(require("../../../../assets/games/kanagawa/item-0.png"), "LessonCardInYourPrint"),
    picture(require("../../../../assets/games/kanagawa/item-1.png"), "LongestSequenceOfIdenticalSeasons"),
    // The only points that can be negative.
    picture(require("../../../../assets/games/kanagawa/item-2.png"), "LessonCards"),
    picture(require("../../../../assets/games/kanagawa/item-3.png"), "DiplomaTiles"),
    picture(require("../../../../assets/games/kanagawa/item-4.png"), "GrandMaster"),
  ],
  Sheet: KanagawaSheet,
};
