/*
 * Stacks a fixed top part over a scrolling list of credits. The list's scroll handler feeds
 * offsetY, and ShadowScrollView, the last child of the top part, turns that offset into a shadow
 * below the part's edge. Pressing the version line closes the dialog, as the back button hook does
 * by its own route.
 */
import { Pressable, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { t } from "@/core/language";
import { useBackButtonCloseModal, useMode, useScrollViewAnim } from "@/hooks";
import { applicationVersion } from "@/platform/device";
import { Text } from "@/platform/Text";
import { c, colors, scale, u } from "@/theme";
import { Credits } from "./Credits";
import { DialogFrame, scrolledContentStyle } from "./DialogFrame";
import { DialogTitle } from "./DialogTitle";
import { ShadowScrollView } from "./ShadowScrollView";
import { SocialIcons } from "./SocialIcons";
import { useClose } from "./useClose";

/** The application's name and version, its maker's pages, and the credits. */
export function Info() {
  const { modalAlertBackground, modalHelpOutline, textBlack, borderBlack } = colors[useMode()];
  // offsetY is a shared value, so the shadow can follow the scrolling without this component being
  // drawn again.
  const { offsetY, scrollHandler, animatedRef } = useScrollViewAnim();
  const close = useClose();
  useBackButtonCloseModal();

  return (
    <DialogFrame color={modalAlertBackground}>
      <View style={styles.top}>
        <DialogTitle title="Pentarvo" colorOutline={modalHelpOutline} />
        <Pressable accessibilityRole="text" tabIndex={-1} onPress={close}>
          <Text style={[c.fontMedium, c.text3Xl, { color: textBlack }]}>
            {t("settings.Version")} {applicationVersion()}
          </Text>
        </Pressable>
        <SocialIcons />
        <View style={[styles.rule, { backgroundColor: borderBlack }]} />
        <Text style={[c.fontRegular, c.text3Xl, { color: textBlack }]}>{t("Modal.Info.Credits")}</Text>
        <ShadowScrollView offsetY={offsetY} />
      </View>
      <Animated.ScrollView
        ref={animatedRef}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={scrolledContentStyle}
        style={c.wFull}
      >
        <Credits />
      </Animated.ScrollView>
    </DialogFrame>
  );
}

/**
 * The top part is raised with z10 because its shadow hangs below its edge, over the scroll view.
 * That view comes later in the tree and would otherwise be painted on top of the shadow.
 */
const styles = StyleSheet.create({
  top: { ...u.z10, width: "100%", alignItems: "center", rowGap: scale(10), paddingBottom: scale(6) },
  rule: { ...c.roundedFull, width: "90%", height: scale(1) },
});
