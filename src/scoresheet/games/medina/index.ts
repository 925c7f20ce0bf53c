/*
 * Describes one game for the shared sheet: seven pictured rows, a drawn total and MedinaSheet as
 * its layout. The rows go through one helper, so they share a size and differ in picture and name.
 * Their number matches the seven ones in coeffsHeightLines of style.ts.
 */
import type { ImageSourcePropType } from "react-native";
import type { TextIn } from "@/translations";
import { drawing, ornament, type ScorePicture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { MedinaSheet } from "./Sheet";
import { style } from "./style";

/**
 * The label stands after the spread, so it wins over one that ornament might set: "Well" gives
 * "Games.medina.Well".
 */
const row = (src: ImageSourcePropType, name: TextIn<"Games.medina">): ScorePicture => ({
  ...ornament(src, 0.88),
  label: `Games.medina.${name}`,
});

export const medina: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/medina.jpg"),
  total: drawing(totalPath, 74, 100, 0.55),
  items: [
    row(require("../../../../assets/games/medina/item-0.png"), "BrownBuildings"),
    row(require("../../../../assets/games/medina/item-1.png"), "GreyBuildings"),
    row(require("../../../../assets/games/medina/item-2.png"), "PurpleBuildings"),
    row(require("../../../../assets/games/medina/item-3.png"), "OrangeBuildings"),
    row(require("../../../../assets/games/medina/item-4.png"), "Palace"),
    row(require("../../../../assets/games/medina/item-5.png"), "Tower"),
    row(require("../../../../assets/games/medina/item-6.png"), "Well"),
  ],
  Sheet: MedinaSheet,
};
