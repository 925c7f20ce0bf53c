export { randomValue, showDiceIcons } from "./dice/faces";
export { Name } from "./Name";
export { ScoreClock } from "./ScoreClock";
