/*
 * Holds the splash screen until texts and fonts are there, then mounts the navigation stack inside
 * the frame, keyboard and orientation providers. Loading and the listeners start with the first
 * render, while nothing is drawn yet.
 */
import { SplashScreen, Stack } from "expo-router";
import { type ReactElement, useEffect } from "react";
import { configureReanimatedLogger, ReanimatedLogLevel } from "react-native-reanimated";
import { enableScreens } from "react-native-screens";
import { loadStored, useKeyboardEvent, useModeEvent } from "@/core/loaders";
import { useOtherTabs } from "@/core/otherTabs";
import { useFontsLoaded, useMode, useSkFont, useTextsLoaded } from "@/hooks";
import { KeyboardProvider } from "@/platform/keyboard";
import { OrientationProvider } from "@/platform/orientation";
import { ScreenFrame } from "@/platform/ScreenFrame";
import { twColors } from "@/theme";
import { ScreenLayout } from "./ScreenLayout";

configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
// Called as the module loads, before any render, because the splash screen could otherwise hide
// itself too early.
SplashScreen.preventAutoHideAsync();
// Screens are transparent before the pattern, so the ones behind must go, on the web too.
enableScreens();

/** Loads fonts and stored data, in this order, and then draws the screens. */
export function RootLayout() {
  // All hooks stand above the early return, since React needs them in the same order on every
  // render.
  const areTextsLoaded = useTextsLoaded();
  const areFontsLoaded = useFontsLoaded();
  const skFont = useSkFont();
  useKeyboardEvent();
  useModeEvent();
  // The empty list makes this run once after mounting, not after each render.
  useEffect(loadStored, []);
  useOtherTabs();

  const mode = useMode();
  const isReady = areTextsLoaded && areFontsLoaded && skFont !== null;
  // Effects run after the commit, so the screens are already mounted when the splash screen goes.
  useEffect(() => {
    if (isReady) SplashScreen.hideAsync();
  }, [isReady]);
  if (!isReady) return null;

  // Only the tabs are named here; the router adds the other routes by itself, and they share these
  // options.
  return (
    <ScreenFrame surroundings={twColors.neutral[mode === "dark" ? 950 : 200]}>
      <KeyboardProvider>
        <OrientationProvider>
          <Stack
            screenLayout={drawFrame}
            screenOptions={{ headerShown: false, contentStyle: { backgroundColor: "transparent" } }}
          >
            <Stack.Screen name="(tabs)" />
          </Stack>
        </OrientationProvider>
      </KeyboardProvider>
    </ScreenFrame>
  );
}

/**
 * Defined outside the component, so the stack gets the same function on every render.
 */
const drawFrame = ({ children }: { children: ReactElement }) => <ScreenLayout>{children}</ScreenLayout>;
