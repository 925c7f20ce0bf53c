/*
 * Covers the tab bar and the navigation bar with two touch targets: the whole band, and a cross on
 * top of it. Both handlers come from the store, so the band itself doesn't decide what a press
 * does. It slides in and out with the animations of the other modals' theme entry.
 */
import { Pressable, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Icon } from "@/components/text/Icon";
import { t } from "@/core/language";
import { useStoreModalBottom } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { useTabBar } from "@/screens/tabBar/useTabBar";
import { colors, sc, twColors, u } from "@/theme";

/** The band over the tab bar while the counter's tutorial runs. */
export function ModalBottom() {
  const mode = useMode();
  const { heightTabBar, heightNavBar } = useDimensions();
  const { tabBarIsSticky } = useTabBar();
  const { handlePressModal, handlePressTimes } = useStoreModalBottom();

  // With a tab bar of 50 and a navigation bar of 20, the band is 70 high. The row of the cross
  // takes the upper 50, since the filling button is out of the flow, and the icon measures 45. The
  // filter colour is left out when the tab bar is sticky.
  return (
    <Animated.View
      entering={sc.modal.entering}
      exiting={sc.modal.exiting}
      style={[
        styles.band,
        u.zModal,
        { height: heightNavBar + heightTabBar },
        !tabBarIsSticky && { backgroundColor: colors[mode].modalFilter },
      ]}
    >
      <Pressable
        role="button"
        aria-label={t("a11y.ModalCustom.closeModal")}
        onPress={handlePressModal}
        style={StyleSheet.absoluteFill}
      />
      {/* Not inside that button: a screen reader on an iPhone would find no other in it. */}
      <View style={[styles.cross, u.centerContent, { height: heightTabBar }]}>
        <Pressable
          role="button"
          aria-label={t("Modal.title.ExitTutorial")}
          onPress={handlePressTimes}
          style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
        >
          <Icon
            name="close-circle"
            size={0.9 * heightTabBar}
            color={twColors.neutral[mode === "dark" ? 500 : 400]}
            style={styles.icon}
          />
        </Pressable>
      </View>
    </Animated.View>
  );
}

/**
 * "box-none" lets touches beside the cross fall through to the button beneath, while the cross
 * still takes its own. Without it, the row would swallow them.
 */
const styles = StyleSheet.create({
  band: { position: "absolute", bottom: 0, width: "100%" },
  cross: { pointerEvents: "box-none" },
  icon: { opacity: 0.8 },
});
