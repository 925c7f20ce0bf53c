import { Tabs } from "expo-router";
import { useEffect } from "react";
import { View } from "react-native";
import { staysInPlace } from "@/platform/scrollEnds";
import { loadScoreSheets } from "@/scoresheet/useScoreSheets";
import { TabBar } from "@/screens/tabBar/TabBar";
import { c, tabs } from "@/theme";
import { DebugData } from "./DebugData";
import { ScreenError } from "./ScreenError";
import { UncoveredScreenShield } from "./UncoveredScreenShield";

/** Every screen of the application is a tab of this one navigator. */
export function TabLayout() {
  useScreensAtHand();
  return (
    <View style={c.flex1}>
      <DebugData />
      <Tabs
        tabBar={drawTabBar}
        unstable_screenErrorBoundary={ScreenError}
        screenOptions={{
          title: "Pentarvo",
          headerShown: false,
          sceneStyle: { backgroundColor: "transparent", ...staysInPlace },
        }}
      >
        {tabs.map(({ slug }) => (
          <Tabs.Screen key={slug} name={slug} />
        ))}
        <Tabs.Screen name="systemStatus" />
      </Tabs>
      <UncoveredScreenShield />
    </View>
  );
}

/** Loads the screens' code once the first one is drawn, so that neither a launch nor a tab waits for it. */
function useScreensAtHand() {
  useEffect(() => {
    const timer = setTimeout(async () => {
      await import("@/screens/counter");
      await loadScoreSheets();
      await import("@/screens/history");
      await import("@/screens/charts");
    }, 1000);
    return () => clearTimeout(timer);
  }, []);
}

const drawTabBar = () => <TabBar />;
