import type { ReactNode } from "react";

/** On a device the application fills the screen. */
export function ScreenFrame({ children }: { children: ReactNode; surroundings: string }) {
  return children;
}
