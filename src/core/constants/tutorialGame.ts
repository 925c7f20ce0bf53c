/*
 * Starts from the default counter settings, sets the clock, dice and first player over them, and
 * adds an unnamed player for each colour. The defaults are spread first, or they would replace
 * these values.
 */
import type { PlayerColor, ValidGameFormValues } from "@/core/records";
import { defaultCounterSettings } from "./settings";

/**
 * The order counts: players[0] is teal and players[1] orange.
 */
const colors: PlayerColor[] = [
  "teal",
  "orange",
  "red",
  "blue",
  "green",
  "yellow",
  "black",
  "white",
  "purple",
  "pink",
  "brown",
  "gray",
];

/** The game on which the tutorial is played, as a checked form would give it. */
export const tutorialGame: ValidGameFormValues = {
  ...defaultCounterSettings,
  clockValue: "continuousStopwatch",
  numberOfPlayersValue: 2,
  numberOfDicesValue: 3,
  dice1Value: "\u2660\uFE0F \u2665\uFE0F \u2663\uFE0F \u2666\uFE0F",
  dice2Value: "1 2 3 4 5 6",
  dice3Value: "A B C D E F G H I J K L M N O P Q R S T U V W X Y Z",
  dice4Value: "",
  randomFirstPlayerValue: false,
  players: colors.map((color) => ({ name: "", placeholder: "", color })),
};
