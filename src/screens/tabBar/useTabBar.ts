/*
 * Decides in one place whether the tabs scroll, so that the bar, its items and the press shield
 * agree.
 */
import { usePathname } from "expo-router";
import { useStoreCounter } from "@/core/stores";
import { useDimensions, useOrientation, useStyleCard } from "@/hooks";
import { useCurrentSheet } from "@/scoresheet/useScoreSheets";

/** On a counter whose cards need scrolling, the tab bar scrolls along below them. */
export function useTabBar() {
  const path = usePathname();
  const orientation = useOrientation();
  const sheet = useCurrentSheet();
  const numberOfPlayers = useStoreCounter((state) => state.currentGame?.numberOfPlayers ?? 1);
  const { heightCardsPortrait } = useStyleCard({ numberOfPlayers });
  const { heightScreen, heightBottom, paddingTopCounterContainer } = useDimensions();

  // With 844 of height, 100 at the bottom and 50 of padding, 694 remain: cards of 700 scroll,
  // cards of exactly 694 don't.
  const tabBarIsSticky =
    path === "/counter" &&
    orientation === "portrait" &&
    heightCardsPortrait > heightScreen - heightBottom - paddingTopCounterContainer &&
    !sheet;
  return { tabBarIsSticky };
}
