/*
 * Draws the fixed bar at the foot of the screen: the visible tabs in equal columns, with one more
 * for time and battery in landscape. When useTabBar reports that the tabs scroll with the cards,
 * it draws nothing.
 */
import { View } from "react-native";
import { useStoreModalBottom } from "@/core/stores";
import { useDimensions, useMode, useOrientation } from "@/hooks";
import { c, colors, scale, visibleTabs } from "@/theme";
import { TabIconSystemStatus } from "./TabIconSystemStatus";
import { TabItem } from "./TabItem";
import { useTabBar } from "./useTabBar";

export function TabBar() {
  const mode = useMode();
  const orientation = useOrientation();
  const { heightTabBar, heightNavBar } = useDimensions();
  const { tabBarIsSticky } = useTabBar();
  const isBandVisible = useStoreModalBottom((state) => state.visible);
  // Must stay below the hooks, which React needs in the same order at every render.
  if (tabBarIsSticky) return null;

  // In light mode the border goes while the band is visible; dark mode keeps its own.
  const lightBorder = isBandVisible ? 0 : scale(1);
  return (
    <View
      role="tablist"
      style={[
        c.flexRow,
        {
          height: heightTabBar + heightNavBar,
          backgroundColor: colors[mode].tabBarBackground,
          borderTopColor: colors[mode].tabBarBorder,
          borderTopWidth: mode === "dark" ? scale(1.5) : lightBorder,
        },
      ]}
    >
      {visibleTabs.map((tab) => (
        <View key={tab.slug} style={c.flex1}>
          <TabItem tab={tab} />
        </View>
      ))}
      {orientation === "landscape" && (
        <View style={[c.flex1, { height: heightTabBar, maxHeight: "100%" }, c.justifyCenter]}>
          <TabIconSystemStatus />
        </View>
      )}
    </View>
  );
}
