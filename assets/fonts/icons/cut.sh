#!/usr/bin/env bash
# Cuts the icon fonts down to the glyphs listed in src/components/text/icons.ts: some kilobytes in place of
# megabytes, so that no icon shows late. Run it after adding a glyph; needs pyftsubset (Debian: fonttools).
set -euo pipefail
cd "$(dirname "$0")"
fonts=../../../node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts
codes=$(grep -o '0x[0-9a-f]*' ../../../src/components/text/icons.ts | cut -c3- | paste -sd,)
for font in MaterialCommunityIcons MaterialIcons Octicons Ionicons FontAwesome6_Solid; do
  pyftsubset "$fonts/$font.ttf" --unicodes="$codes" --no-hinting --output-file="$font.ttf"
done
