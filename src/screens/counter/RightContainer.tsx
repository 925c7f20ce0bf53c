import type { ReactNode } from "react";
import { View } from "react-native";
import type { PlayerColor, ThemeMode } from "@/core/records";
import { useMode } from "@/hooks";
import { MultiTouchPressable } from "@/platform/MultiTouchPressable";
import type { MultiTouchPressableProps } from "@/platform/MultiTouchPressable.types";
import { c, playerColor, u } from "@/theme";

type SquareProps = Omit<MultiTouchPressableProps, "style"> & {
  children: ReactNode;
  playerColor: PlayerColor;
  /** In place of the player's colour. */
  backgroundColor?: string;
  borderRadius: number;
};

/** The square press area at the right end of the score line, faintly tinted. */
export function RightContainer(props: SquareProps) {
  const { children, playerColor: color, backgroundColor, borderRadius, ...pressArea } = props;
  const mode = useMode();
  return (
    <MultiTouchPressable {...pressArea} style={[c.hFull, c.aspectSquare, u.centerContent]}>
      <View
        style={[
          u.absoluteFill,
          {
            backgroundColor: backgroundColor ?? tint(color, mode),
            borderTopRightRadius: borderRadius,
            borderBottomRightRadius: borderRadius,
            opacity: mode === "light" ? 0.3 : 0.6,
          },
        ]}
      />
      {children}
    </MultiTouchPressable>
  );
}

// White would not show on the light score line.
const tint = (color: PlayerColor, mode: ThemeMode) =>
  color === "white" && mode === "light" ? "#d4d4d4" : playerColor(mode, color);
