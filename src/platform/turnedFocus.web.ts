import { useEffect, useRef } from "react";
import type { View } from "react-native";

/** For a card with two sides: takes the focus along to the one that shows. */
export function useFocusOnTop(isTurned: boolean) {
  const ref = useRef<View>(null);
  const bringUp = () => {
    const card = ref.current as unknown as HTMLElement;
    const underside = document.activeElement?.closest("[aria-hidden=true]");
    if (underside && card.contains(underside)) card.querySelector<HTMLElement>("[tabindex='0']")?.focus();
  };
  useEffect(bringUp, [isTurned]);
  // A dialog gives the focus back to where it was, which may lie underneath by then.
  return { ref, onFocus: bringUp };
}
