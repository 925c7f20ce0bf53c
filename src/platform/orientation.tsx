/*
 * Derives the orientation from the screen's size and shares it through a context, so that
 * components below the provider follow each change.
 */
import { createContext, type ReactNode, useContext } from "react";
import { useScreenSize } from "./screen";

export { lockPortrait, unlockOrientation } from "./orientationLock";

export type Orientation = "portrait" | "landscape";

const OrientationContext = createContext<Orientation>("portrait");

export function OrientationProvider({ children }: { children: ReactNode }) {
  const { width, height } = useScreenSize();
  // A square screen counts as portrait.
  return (
    <OrientationContext value={width > height ? "landscape" : "portrait"}>{children}</OrientationContext>
  );
}

/** "portrait" outside the provider. */
export const useOrientation = () => useContext(OrientationContext);
