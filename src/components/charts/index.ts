export { Charts } from "./Charts";
