import { useLayoutEffect, useRef } from "react";
import type { Text as SystemText, TextProps } from "react-native";
import { Text } from "./Text";

/** One line, drawn smaller where it would not fit. */
export function FittedText(props: TextProps) {
  const ref = useRef<SystemText>(null);

  useLayoutEffect(() => {
    const line = ref.current as unknown as HTMLElement;
    const shrink = () => {
      line.style.fontSize = "";
      const { clientWidth, scrollWidth } = line;
      if (scrollWidth <= clientWidth) return;
      // A point to spare: letters don't shrink quite in proportion, and the least excess cuts the last ones.
      const share = (clientWidth - 1) / scrollWidth;
      line.style.fontSize = `${share * Number.parseFloat(getComputedStyle(line).fontSize)}px`;
    };
    shrink();
    const observer = new ResizeObserver(shrink);
    observer.observe(line.parentElement!);
    // Its face may come later than the text.
    document.fonts.addEventListener("loadingdone", shrink);
    return () => {
      observer.disconnect();
      document.fonts.removeEventListener("loadingdone", shrink);
    };
  }, [props.children]);

  return <Text ref={ref} numberOfLines={1} {...props} />;
}
