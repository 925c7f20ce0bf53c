const village = "/meeple + /pine-tree + /house + /pine-tree + /meeple + /sheep + /pine-tree";
const pieces =
  "/meeple + /perspective-dice-six-faces-three + /pawn + /card-ace-spades + /meeple + /hourglass + /perspective-dice-six-faces-five";

/** What games without art of their own share. */

export default {
  generic: {
    screen: {
      land: "hills",
      sky: "#fffbf3",
      far: "#f5e7cd",
      near: "#d0ae75",
      from: 12,
      to: 97,
      rough: 3,
      // The sheet leaves a band at the top and one at the foot, higher or lower with its lines.
      on: {
        0: `${village} 14 6`,
        1: `${pieces} 9 6.5`,
        2: `${village} 11 7`,
        3: `${pieces} 9 8`,
        4: `${pieces} 8 11`,
      },
    },
  },
};
