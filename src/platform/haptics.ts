import * as Haptics from "expo-haptics";

const ignore = () => {};

/** Both ask and go on: a device that can't vibrate stays still. */
export const impact = (style: "Light" | "Medium" | "Heavy") => {
  Haptics.impactAsync(Haptics.ImpactFeedbackStyle[style]).catch(ignore);
};

export const errorNotification = () => {
  Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error).catch(ignore);
};
