export { Card, CardTwoPlayers } from "./Card";
export { Counter } from "./Counter";
export { CounterGeneric } from "./CounterGeneric";
export type { CardProps } from "./cardProps";
export { onRefresh } from "./playTime";
export { Tooltip } from "./Tooltip";
