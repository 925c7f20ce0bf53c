/*
 * Asks the system to hold the screen upright or let it turn; refusals are ignored.
 */
import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";

export function lockPortrait() {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
}

export function unlockOrientation() {
  unlockAsync().catch(() => {});
}
