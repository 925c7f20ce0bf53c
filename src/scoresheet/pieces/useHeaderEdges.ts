import { useDimensions } from "@/hooks";
import { useSheet } from "../frame/sheet";

/** Where the band above the names begins, and where the names do, from the screen's upper edge. */
export function useHeaderEdges() {
  const { heightExtraTop, status } = useSheet().layout;
  const { heightStatusBar, paddingScreenContainer, heightGameStatus } = useDimensions();
  const band = heightStatusBar + paddingScreenContainer / 2;
  return { band, names: band + heightExtraTop + (status ? heightGameStatus : 0) };
}
