export { Charts } from "./Charts";
export { Chart } from "./chart/Chart";
export { Players } from "./legend/Players";
