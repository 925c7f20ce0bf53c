import { Tabs } from "expo-router";
import { useEffect } from "react";
import { View } from "react-native";
import { formatNumber } from "@/core/language";
import { staysInPlace } from "@/platform/scrollEnds";
import { whenIdle } from "@/platform/whenIdle";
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

/** What the first tap on a tab would wait for, the next most likely first. */
const preparations = [
  () => import("@/screens/counter"),
  // The first number and the first date are slow: the device looks up how a language writes them.
  () => formatNumber(0),
  () => import("@/screens/history"),
  async () => (await import("@/screens/history/summary")).formattedGameDate(new Date().toUTCString()),
  () => import("@/screens/charts"),
];

/** Makes the screens ready in the pauses once the first one is drawn, so that neither a launch nor a tab waits. */
function useScreensAtHand() {
  useEffect(() => {
    let isGone = false;
    const prepare = async () => {
      for (const step of preparations) {
        await whenIdle();
        if (isGone) return;
        await step();
      }
    };
    prepare();
    // They come over the network, which the first screen may still need.
    const timer = setTimeout(loadScoreSheets, 1000);
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, []);
}

const drawTabBar = () => <TabBar />;
