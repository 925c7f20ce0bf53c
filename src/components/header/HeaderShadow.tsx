/*
 * Fills its parent with one colour and moves it down by `shadowOffset`, so a strip of that height
 * shows below the bar drawn over it.
 */
import { View } from "react-native";
import { sc, u } from "@/theme";

/** Shows as a band below the header's rounded bottom edge. */
export function HeaderShadow({ color, borderRadius }: { color: string; borderRadius: number }) {
  // The border is as wide as the light bar's, which gives both the same outline.
  const { borderWidth, shadowOffset } = sc.buttonWide;
  return (
    <View
      style={[
        u.absoluteFill,
        u.zHeaderShadow,
        {
          backgroundColor: color,
          borderColor: color,
          borderWidth,
          borderTopWidth: 0,
          borderBottomLeftRadius: borderRadius,
          borderBottomRightRadius: borderRadius,
          transform: [{ translateY: shadowOffset }],
        },
      ]}
    />
  );
}
