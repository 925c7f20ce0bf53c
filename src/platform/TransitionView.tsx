import Animated from "react-native-reanimated";

/** A view whose style changes in the time that its own `transition…` styles say. */
export const TransitionView = Animated.View;
