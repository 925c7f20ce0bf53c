/*
 * Sets up the navigator with the app's own tab bar and no headers. One screen is registered for
 * each entry of `tabs`, plus `systemStatus`; the scenes are transparent, so what lies behind them
 * shows through.
 */
import { Tabs } from "expo-router";
import { View } from "react-native";
import { c, tabs } from "@/theme";
import { DebugData } from "./DebugData";
import { TabBar } from "./TabBar";

/** Every screen of the application is a tab of this one navigator. */
export function TabLayout() {
  return (
    <View style={c.flex1}>
      <DebugData />
      <Tabs
        tabBar={drawTabBar}
        screenOptions={{
          title: "Pentarvo",
          headerShown: false,
          sceneStyle: { backgroundColor: "transparent" },
        }}
      >
        {tabs.map(({ slug }) => (
          <Tabs.Screen key={slug} name={slug} />
        ))}
        <Tabs.Screen name="systemStatus" />
      </Tabs>
    </View>
  );
}

/**
 * Kept outside the component so the navigator gets the same function on every render.
 */
const drawTabBar = () => <TabBar />;
