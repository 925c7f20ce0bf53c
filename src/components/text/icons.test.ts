/*
 * Compares the code points in icons with the glyph maps of the icon package, one test for each
 * font.
 */
import { type IconFont, icons } from "./icons";

const glyphMaps = "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps";
const maps: Record<IconFont, Record<string, number>> = {
  MaterialCommunityIcons: require(`${glyphMaps}/MaterialCommunityIcons.json`),
  MaterialIcons: require(`${glyphMaps}/MaterialIcons.json`),
  Octicons: require(`${glyphMaps}/Octicons.json`),
  Ionicons: require(`${glyphMaps}/Ionicons.json`),
  FontAwesome6_Solid: require(`${glyphMaps}/FontAwesome6Free.json`),
};

test.each(Object.keys(icons) as IconFont[])("the codes of %s are those of the named glyphs", (font) => {
  // A partial match: the package's maps may hold more glyphs, but a missing name or a different
  // code fails.
  expect(maps[font]).toMatchObject(icons[font]);
});
