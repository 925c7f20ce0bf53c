import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useStoreModalBottom } from "@/core/stores";
import { useDimensions, useMode, useStyleCard } from "@/hooks";
import { TabItem } from "@/screens/tabBar/TabItem";
import { c, colors, scale, visibleTabs } from "@/theme";

/** The tab bar below the last card, when the cards need the whole screen. */
export function StickyTabBar() {
  const { heightTabBar, heightNavBar, widthScreen, paddingScreenContainer } = useDimensions();
  return (
    <View
      role="tablist"
      style={[
        c.flexRow,
        {
          height: heightTabBar + heightNavBar - paddingScreenContainer,
          width: widthScreen,
          marginTop: paddingScreenContainer,
          marginLeft: -paddingScreenContainer,
          // Under the cards, for the tutorial's dimming lies among them, at -1 and above.
          zIndex: -2,
        },
      ]}
    >
      {visibleTabs.map((tab) => (
        <TabItem key={tab.slug} tab={tab} />
      ))}
    </View>
  );
}

/** The tab bar's ground: it fills what the last card leaves free at the bottom, also when pulled further. */
export function TabBarBackdrop(props: { offsetY: SharedValue<number>; numberOfPlayers: number }) {
  const { offsetY, numberOfPlayers } = props;
  const mode = useMode();
  const { heightScreen, paddingTopCounterContainer } = useDimensions();
  const { heightCardsPortrait } = useStyleCard({ numberOfPlayers });
  const isBandVisible = useStoreModalBottom((state) => state.visible);

  const offsetOfEnd = paddingTopCounterContainer + heightCardsPortrait - heightScreen;
  const growing = useAnimatedStyle(() => ({ height: Math.max(0, offsetY.value - offsetOfEnd) }));
  const border = scale(mode === "dark" ? 1.5 : 1);
  return (
    <Animated.View
      style={[
        styles.backdrop,
        {
          backgroundColor: colors[mode].tabBarBackground,
          borderTopColor: colors[mode].tabBarBorder,
          borderTopWidth: isBandVisible ? 0 : border,
        },
        growing,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { position: "absolute", bottom: 0, width: "100%", pointerEvents: "none" },
});
