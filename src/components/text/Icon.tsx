import createIconSet from "@expo/vector-icons/createIconSet";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { u } from "@/theme";
import { type IconFont, type IconName, icons } from "./icons";

const sets = {
  MaterialCommunityIcons: createIconSet(
    icons.MaterialCommunityIcons,
    "MaterialCommunityIcons",
    require("../../../assets/fonts/icons/MaterialCommunityIcons.ttf"),
  ),
  MaterialIcons: createIconSet(
    icons.MaterialIcons,
    "MaterialIcons",
    require("../../../assets/fonts/icons/MaterialIcons.ttf"),
  ),
  Octicons: createIconSet(icons.Octicons, "Octicons", require("../../../assets/fonts/icons/Octicons.ttf")),
  Ionicons: createIconSet(icons.Ionicons, "Ionicons", require("../../../assets/fonts/icons/Ionicons.ttf")),
  FontAwesome6_Solid: createIconSet(
    icons.FontAwesome6_Solid,
    "FontAwesome6_Solid",
    require("../../../assets/fonts/icons/FontAwesome6_Solid.ttf"),
  ),
};

type IconSet = (typeof sets)["MaterialCommunityIcons"];

const setOf = (name: IconName) => {
  const fonts = Object.keys(icons) as IconFont[];
  return sets[fonts.find((font) => name in icons[font])!] as IconSet;
};

type IconProps = {
  name: IconName;
  size: number;
  color: string;
  style?: StyleProp<ViewStyle>;
};

/** A glyph in a square of the given size; what it stands for is told by the control around it. */
export function Icon({ name, size, color, style }: IconProps) {
  const Glyph = setOf(name);
  return (
    <View aria-hidden style={[{ width: size, height: size }, u.centerContent, style]}>
      <Glyph
        name={name as keyof IconSet["glyphMap"]}
        size={size}
        color={color}
        style={{ lineHeight: size }}
      />
    </View>
  );
}
