import { useLayoutEffect, useRef } from "react";
import type { View } from "react-native";

/** Keeps keys and screen readers within a dialog, and takes them back to where they were. */
export function useDialogFocus() {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    const dialog = ref.current as unknown as HTMLElement;
    const former = document.activeElement;
    const behind = [...dialog.parentElement!.children].filter((layer) => layer !== dialog) as HTMLElement[];
    for (const layer of behind) layer.inert = true;

    let frame = 0;
    // It can't take the focus before it has begun to fade in.
    const enter = () => {
      dialog.focus({ preventScroll: true });
      if (!dialog.contains(document.activeElement)) frame = requestAnimationFrame(enter);
    };
    enter();

    return () => {
      cancelAnimationFrame(frame);
      for (const layer of behind) layer.inert = false;
      // A text field would bring the keyboard back. React still looks after the focus in this frame.
      if (former instanceof HTMLElement && former.tagName !== "INPUT") {
        requestAnimationFrame(() => former.focus({ preventScroll: true }));
      }
    };
  }, []);
  return ref;
}
