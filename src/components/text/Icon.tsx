import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "@/platform/Text";
import { u } from "@/theme";
import { type IconName, icons } from "./icons";

type Glyph = { fontFamily: string; character: string };

const glyphs = new Map<string, Glyph>();
for (const [fontFamily, codes] of Object.entries(icons)) {
  for (const [name, code] of Object.entries(codes)) {
    glyphs.set(name, { fontFamily, character: String.fromCodePoint(code) });
  }
}

type IconProps = {
  name: IconName;
  size: number;
  color: string;
  style?: StyleProp<ViewStyle>;
};

/** A glyph in a square of the given size; what it stands for is told by the control around it. */
export function Icon({ name, size, color, style }: IconProps) {
  const { fontFamily, character } = glyphs.get(name)!;
  return (
    <View aria-hidden style={[{ width: size, height: size }, u.centerContent, style]}>
      <Text selectable={false} style={{ fontFamily, fontSize: size, lineHeight: size, color }}>
        {character}
      </Text>
    </View>
  );
}
