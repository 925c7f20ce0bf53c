/** For what only its colour tells: high contrast leaves it as it is. */
export const ownColors = { forcedColorAdjust: "none" } as const;
