import { usePathname } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { PressShield } from "@/components/PressShield";
import { useStoreModal } from "@/core/stores";
import { useDimensions } from "@/hooks";
import { useTabBar } from "@/screens/tabBar/useTabBar";
import { u } from "@/theme";

const duration = 400;

/**
 * Takes the first presses after another screen has made way for the counter, or a dialog for any screen: a double
 * tap must not score, nor open a game.
 */
export function UncoveredScreenShield() {
  const path = usePathname();
  const isDialogVisible = useStoreModal((state) => state.visible);
  const inFront = isDialogVisible ? "dialog" : path;
  const [settled, setSettled] = useState(inFront);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(inFront), duration);
    return () => clearTimeout(timer);
  }, [inFront]);
  return inFront !== settled && (inFront === "/counter" || settled === "dialog") && <Shield />;
}

/** The tab bar stays free where it doesn't scroll with the cards. */
function Shield() {
  const { heightBottom } = useDimensions();
  const { tabBarIsSticky } = useTabBar();
  return <PressShield style={[styles.shield, { bottom: tabBarIsSticky ? 0 : heightBottom }]} />;
}

const styles = StyleSheet.create({
  shield: { ...u.zModal, top: 0, left: 0, right: 0 },
});
