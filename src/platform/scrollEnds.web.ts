import type { ScrollView } from "react-native";

/** For the content of a scroll view: browsers would take what reaches beyond its end for more of it. */
export const atScrollEnds = { overflow: "hidden" } as const;

/** For a screen whose scroll view grows beyond it with the keyboard: browsers would scroll the screen, too. */
export const staysInPlace = { overflow: "clip" as "hidden" };

/** For a screen that is hidden: it stands at its top when it shows again. */
export function returnToTop(scrollView: ScrollView | null) {
  const scroller = scrollView?.getScrollableNode() as HTMLElement | undefined;
  if (!scroller) return;
  // Browsers don't scroll what is hidden. Whatever follows the scrolling moves now, while nobody sees it.
  scroller.dispatchEvent(new Event("scroll"));
  const shown = new ResizeObserver(() => {
    if (scroller.clientHeight === 0) return;
    scroller.scrollTop = 0;
    shown.disconnect();
  });
  shown.observe(scroller);
}
