/*
 * Draws a name as a vector path in the strip below the sheet and makes it a link when there is an
 * address. One test of the address decides both whether it can be pressed and whether screen
 * readers hear a link or an image.
 */
import { Pressable, StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { handleHaptics } from "@/core/device";
import { openLink } from "@/platform/links";
import { colors, scale, u } from "@/theme";
import { useSheet } from "../../frame/sheet";
import { publisherPath } from "./paths";

/** The publisher's shop. While it is empty, the name can't be pressed. */
const address: string = "";

/** Below the sheet, with thanks. */
export function Publisher() {
  const { layout, mode } = useSheet();
  // About half of the strip. The width of 7.5 times this matches the 300 by 40 viewBox, so nothing
  // is stretched or padded.
  const height = 0.52 * layout.heightExtraBottom;
  const open = () => {
    handleHaptics();
    openLink(address);
  };

  return (
    <Pressable
      disabled={!address}
      accessibilityRole={address ? "link" : "image"}
      accessibilityLabel="Karma Games"
      onPress={open}
      style={styles.name}
    >
      <Svg width={7.5 * height} height={height} viewBox="0 0 300 40">
        <Path d={publisherPath} fill={colors[mode].textWhite} />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({ name: { flex: 1, ...u.centerContent, marginTop: scale(2) } });
