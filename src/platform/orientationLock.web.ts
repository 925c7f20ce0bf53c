import { setPortraitLocked } from "./screen.web";

/** Browsers seldom let a page turn the device, so a tablet's screen is drawn upright instead. */
export const lockPortrait = () => setPortraitLocked(true);
export const unlockOrientation = () => setPortraitLocked(false);
