import { useEffect, useRef } from "react";
import { View } from "react-native";
import Animated from "react-native-reanimated";
import type { KeyboardAwareScrollViewProps } from "./keyboard.types";
import { useKeyboardHeight } from "./keyboardHeight.web";
import { windowHeight } from "./screen.web";

/** A scroll view that keeps the focused field in sight above the on-screen keyboard. */
export function KeyboardAwareScrollView({
  bottomOffset = 0,
  children,
  ...props
}: KeyboardAwareScrollViewProps) {
  const keyboardHeight = useKeyboardHeight();
  const endRef = useRef<View>(null);

  useEffect(() => {
    const end = endRef.current as unknown as HTMLElement | null;
    const scroller = end && scrollingParent(end);
    if (!end || !scroller) return;

    const listening = new AbortController();
    const { signal } = listening;
    const keyboardTop = windowHeight() - keyboardHeight;
    /** What the content leaves free at its end, as something lies over the view there. */
    const freeEnd = () => bottomOf(end.parentElement!) - bottomOf(end);
    let latestField: EventTarget | null = null;
    let isFollowed = true;
    const keepFieldInSight = (event?: Event) => {
      const field = document.activeElement;
      if (!isFollowed || !field || field === scroller || !scroller.contains(field)) return;
      const seen = Math.min(bottomOf(scroller) - freeEnd(), keyboardTop - bottomOffset);
      const hidden = bottomOf(field) - seen;
      // After every scroll a fraction of a pixel may stay hidden.
      if (hidden < 1) return;
      // What is typed ends a smooth scroll.
      scroller.scrollBy({ top: hidden, behavior: event?.type === "beforeinput" ? "instant" : "smooth" });
      // Browsers drop a scroll that begins just as the one before it ends.
      scroller.addEventListener("scrollend", keepFieldInSight, { once: true, signal });
    };
    const follow = (event: Event) => {
      // Dialogs and other windows give the focus back: the view stays where it is.
      if (event.type === "focusin" && event.target === latestField) return;
      latestField = event.target;
      isFollowed = true;
      keepFieldInSight(event);
    };
    /** From here on the players may scroll themselves. */
    const letGo = () => {
      isFollowed = false;
    };
    /** Room to bring the last field above the keyboard. */
    const makeRoom = () => {
      const covered = bottomOf(scroller) - keyboardTop + bottomOffset;
      end.style.height = keyboardHeight > 0 ? `${Math.max(0, covered - freeEnd())}px` : "0px";
      if (keyboardHeight > 0) keepFieldInSight();
    };

    // The view grows over the tab bar while the keyboard opens.
    const size = new ResizeObserver(makeRoom);
    size.observe(scroller);
    for (const name of ["focusin", "beforeinput"]) scroller.addEventListener(name, follow, { signal });
    for (const name of ["pointerdown", "wheel", "keydown"])
      scroller.addEventListener(name, letGo, { signal, passive: true });
    return () => {
      size.disconnect();
      listening.abort();
    };
  }, [keyboardHeight, bottomOffset]);

  return (
    <Animated.ScrollView {...props}>
      {children}
      <View ref={endRef} />
    </Animated.ScrollView>
  );
}

const bottomOf = (element: Element) => element.getBoundingClientRect().bottom;

function scrollingParent(element: HTMLElement) {
  let parent = element.parentElement;
  while (parent && !/auto|scroll/.test(getComputedStyle(parent).overflowY)) parent = parent.parentElement;
  return parent;
}
