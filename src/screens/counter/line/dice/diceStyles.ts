import { StyleSheet } from "react-native";

/** Places in the square: of one die, which otherwise fills it, and of the rules between the dice. */
export const diceStyles = StyleSheet.create({
  topDice: { height: "50%", top: 0 },
  bottomDice: { height: "50%", bottom: "1%" },
  leftDiceIcon: { alignItems: "flex-start", left: "5%" },
  rightDiceIcon: { alignItems: "flex-end", right: "5%" },
  leftDiceText: { width: "50%", left: 0 },
  rightDiceText: { width: "50%", right: 0 },
  separatorHorizontal: { position: "absolute", width: "80%" },
  separatorVertical: { position: "absolute", height: "35%" },
  separatorTop: { top: "8%" },
  separatorBottom: { bottom: "8%" },
  diceIcon1P: { position: "absolute", top: "3%", right: "3%" },
});
