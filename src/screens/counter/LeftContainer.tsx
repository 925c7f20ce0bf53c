import { MultiTouchPressable } from "@/platform/MultiTouchPressable";
import type { MultiTouchPressableProps } from "@/platform/MultiTouchPressable.types";
import { c, u } from "@/theme";

/** The score line's wide press area: all the room that the square leaves. */
export function LeftContainer(props: MultiTouchPressableProps) {
  return <MultiTouchPressable {...props} style={[c.flex1, c.hFull, c.flexRow, u.centerContent]} />;
}
