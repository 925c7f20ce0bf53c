/*
 * Draws the arrow that leads back from a screen. A press gives haptic feedback, then runs the
 * callback, then opens the route, and either of the last two may be missing. `HeaderCustom` shows
 * it only when at least one of them is given.
 */
import { type Href, router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { TextSkia } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { colors, sc, sf, u } from "@/theme";

type BackButtonProps = {
  /** Opened after the callback, when both are given. */
  backRoute?: Href;
  backCallback?: () => void;
  backgroundDebug?: boolean;
};

export function BackButton({ backRoute, backCallback, backgroundDebug }: BackButtonProps) {
  const { headerTitleOutline, headerTitleShadow, textWhite } = colors[useMode()];

  const handlePress = () => {
    handleHaptics();
    // The callback isn't awaited: if it starts something asynchronous, the route opens before that
    // has ended.
    backCallback?.();
    if (backRoute) router.navigate(backRoute);
  };

  return (
    <View style={[styles.box, backgroundDebug && u.bgRed]}>
      <TextSkia
        text="←"
        ellipsis=""
        widthContainer={sf.header.sizeIcon}
        height={sc.header.heightContent}
        color={textWhite}
        colorOutline={headerTitleOutline}
        colorShadow={headerTitleShadow}
        pressedEffect
        onPress={handlePress}
        accessibilityRole="button"
        accessibilityLabel={t("a11y.HeaderCustom.back")}
      />
    </View>
  );
}

/**
 * The box is a square as high as the header's content, the same size as the mascot's, so the title
 * starts at the same place with either.
 */
const { heightContent } = sc.header;
const styles = StyleSheet.create({
  box: { width: heightContent, height: heightContent, ...u.centerContent },
});
