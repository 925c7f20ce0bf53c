import type { ReactNode } from "react";
import { Pressable, type PressableProps } from "react-native";
import { c, u } from "@/theme";

type AreaProps = { children: ReactNode } & Pick<
  PressableProps,
  "onPress" | "onLongPress" | "accessibilityLabel" | "accessibilityRole"
>;

/** The score line's wide press area: all the room that the square leaves. */
export function LeftContainer({ children, ...pressArea }: AreaProps) {
  return (
    <Pressable {...pressArea} style={[c.flex1, c.hFull, c.flexRow, u.centerContent]}>
      {children}
    </Pressable>
  );
}
