export { Filter } from "./Filter";
export { TutorialCounter } from "./TutorialCounter";
