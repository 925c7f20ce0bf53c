/*
 * Lays out the buttons from a fixed grid of names and gives each its role, shape and value. The
 * names other than "zero" and "points" are keys of the settings, from which the value of the
 * button is read. Handedness changes only the order in which a row is drawn; the colours still
 * follow the place in the grid.
 */
import { View } from "react-native";
import { toNumber } from "@/core/ranking";
import type { CounterSettings } from "@/core/records";
import { useStoreCounter } from "@/core/stores";
import { useHandedness } from "@/hooks";
import { c } from "@/theme";
import type { CardProps } from "../cardProps";
import { ButtonPoints } from "./ButtonPoints";
import { ButtonUpdateScore } from "./ButtonUpdateScore";
import { ButtonZero } from "./ButtonZero";
import { cellShape } from "./cellShape";

/**
 * Derived from the settings, so a misspelt name in the grid does not compile.
 */
type Increment = Extract<keyof CounterSettings, `increment${string}`>;

/** As a right hand has them; for the left one both rows are turned round. */
const grid: ("zero" | "points" | Increment)[][] = [
  ["zero", "incrementUp0Value", "incrementUp1Value", "incrementUp2Value"],
  ["points", "incrementDown0Value", "incrementDown1Value", "incrementDown2Value"],
];

/** The eight counting buttons of a card. */
export function CardButtons(props: CardProps) {
  const { settings, stylesCard } = props;
  const { shadowOffsetButton } = stylesCard;
  const isLeftHanded = useHandedness() === "leftHanded";
  // Reduced to a boolean, so other changes of the game do not draw the card anew; no current game
  // counts as not running.
  const isRunning = useStoreCounter((state) => !!state.currentGame?.status);

  return (
    <View style={[c.flex1, { paddingBottom: shadowOffsetButton, paddingRight: shadowOffsetButton / 2 }]}>
      {grid.map((cells, row) => (
        <View key={cells[0]} style={[c.flex1, c.flexRow]}>
          {(isLeftHanded ? [...cells].reverse() : cells).map((cell, column) => {
            // Here column is the place as drawn, so the round corners stay on the outside when the
            // row is reversed.
            const button = { ...props, isRunning, otherStyles: cellShape(row, column, stylesCard) };
            if (cell === "zero") return <ButtonZero key={cell} {...button} />;
            if (cell === "points") return <ButtonPoints key={cell} {...button} />;
            // Taken from the unreversed row, so it is the same for both hands: incrementDown0Value
            // gives 3 * 1 + 1 - 1 = 3.
            const index = 3 * row + cells.indexOf(cell) - 1;
            return (
              <ButtonUpdateScore key={cell} {...button} index={index} value={toNumber(settings[cell])} />
            );
          })}
        </View>
      ))}
    </View>
  );
}
