import type { FontSource } from "expo-font";

/** The icon fonts under their family names, cut to the glyphs in use. */
export const iconFiles = {
  MaterialCommunityIcons: require("../../assets/fonts/icons/MaterialCommunityIcons.ttf") as FontSource,
  MaterialIcons: require("../../assets/fonts/icons/MaterialIcons.ttf") as FontSource,
  Octicons: require("../../assets/fonts/icons/Octicons.ttf") as FontSource,
  Ionicons: require("../../assets/fonts/icons/Ionicons.ttf") as FontSource,
  FontAwesome6_Solid: require("../../assets/fonts/icons/FontAwesome6_Solid.ttf") as FontSource,
};
