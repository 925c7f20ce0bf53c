import { Easing } from "react-native-reanimated";

/** Quadratic in and out, as a curve that browsers know too. */
export const easeInOut = Easing.bezier(0.455, 0.03, 0.515, 0.955);
