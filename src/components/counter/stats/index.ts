export { Stats } from "./Stats";
