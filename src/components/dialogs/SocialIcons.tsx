/*
 * Shows a row of icon buttons, each opening an address outside the application. The entries are
 * chosen once, when the module loads, and the colour follows the mode at each drawing.
 */
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { handleHaptics } from "@/core/device";
import { useMode } from "@/hooks";
import { openLink } from "@/platform/links";
import { scale, twColors, u } from "@/theme";
import { appstorePath, instagramPath, mailPath, playstorePath, tiktokPath } from "./linkIcons";
import { links } from "./links";

/**
 * An entry without an address is dropped here, so no button can lead nowhere.
 */
const icons = [
  { name: "Instagram", icon: instagramPath, address: links.instagram },
  { name: "TikTok", icon: tiktokPath, address: links.tiktok },
  { name: "E-mail", icon: mailPath, address: links.mail },
  { name: "Google Play", icon: playstorePath, address: links.playstore },
  { name: "App Store", icon: appstorePath, address: links.appstore },
].filter(({ address }) => address);

/** The maker's pages. */
export function SocialIcons() {
  const fill = twColors.yellowCustom[useMode() === "light" ? 900 : 950];
  if (icons.length === 0) return null;

  // The drawings are measured against 50 units: one of 50 by 40 comes out at size by 0.8 size, so
  // the icons keep their proportions to one another.
  return (
    <View style={styles.row}>
      {icons.map(({ name, icon, address }) => (
        <Pressable
          key={name}
          accessibilityRole="link"
          accessibilityLabel={name}
          onPress={() => {
            handleHaptics();
            openLink(address);
          }}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Svg
            width={(icon.width / 50) * size}
            height={(icon.height / 50) * size}
            viewBox={`0 0 ${icon.width} ${icon.height}`}
          >
            <Path d={icon.path} fill={fill} />
          </Svg>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Must stay above the styles, which read it while the module loads; the component reads it later,
 * when it is drawn.
 */
const size = scale(24);

/**
 * A button is larger than its icon by half of scale(14) on each side, for easier pressing. The row
 * stays as high as size, so buttons reach beyond it above and below.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    height: size,
    marginTop: scale(4),
    marginBottom: scale(10),
  },
  button: { width: size + scale(14), height: size + scale(14), ...u.centerContent },
  pressed: { opacity: 0.6 },
});
