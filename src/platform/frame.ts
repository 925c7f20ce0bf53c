export type Size = { width: number; height: number };

/** Below this height a window is a phone lying on its side. */
const smallestTallWindow = 600;
/** Between the proportions of a phone and of a tablet held upright. */
const uprightProportion = 0.7;

/**
 * The part of a browser's window that the application fills. A desktop window shows it upright in the
 * middle, as does a tablet lying on its side while a screen asks for portrait.
 */
export function frameSize(window: Size, device: { hasTouch: boolean; isPortraitLocked: boolean }): Size {
  const isUpright = !device.hasTouch || device.isPortraitLocked;
  if (!isUpright || window.height < smallestTallWindow) return window;
  return { ...window, width: Math.min(window.width, Math.round(window.height * uprightProportion)) };
}
