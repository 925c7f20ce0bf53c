/** Browsers do it by themselves, at a fraction of the cost. */
export { View as TransitionView } from "react-native";
