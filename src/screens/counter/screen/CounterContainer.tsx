import { type ReactNode, useEffect } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { PauseButton } from "@/components/PauseButton";
import { useStoreModalBottom } from "@/core/stores";
import { useDimensions, useOrientation, useScrollViewAnim } from "@/hooks";
import { usePullDown } from "@/platform/pullDown";
import { useTabBar } from "@/screens/tabBar/useTabBar";
import { sg, u } from "@/theme";
import { onRefresh } from "../playTime";
import { StatusBarFilter } from "./StatusBarFilter";
import { StickyTabBar, TabBarBackdrop } from "./StickyTabBar";

type CounterContainerProps = {
  numberOfPlayers: number;
  children: ReactNode;
  /** How far down in the list something to be read now lies: the list scrolls there. */
  topToShow?: number;
};

/** The list of cards: scrolled when they don't fit, pulled down to pause the game. */
export function CounterContainer({ numberOfPlayers, children, topToShow }: CounterContainerProps) {
  const { offsetY, scrollHandler, animatedRef } = useScrollViewAnim();
  const { paddingTopCounterContainer, heightStatusBar } = useDimensions();
  const { tabBarIsSticky } = useTabBar();
  const isLandscape = useOrientation() === "landscape";
  const isScrolled = isLandscape ? numberOfPlayers > cardsOnScreenLying : tabBarIsSticky;
  const isBandVisible = useStoreModalBottom((state) => state.visible);
  const pullDown = usePullDown(onRefresh);

  useEffect(() => {
    if (topToShow !== undefined) animatedRef.current?.scrollTo({ y: topToShow });
  }, [topToShow, animatedRef]);

  return (
    <>
      {!isBandVisible && <StatusBarFilter offsetY={offsetY} />}
      {tabBarIsSticky && <TabBarBackdrop offsetY={offsetY} numberOfPlayers={numberOfPlayers} />}
      <View style={[styles.pauseButton, { top: heightStatusBar }]}>
        <PauseButton onPull={onRefresh} />
      </View>
      <Animated.ScrollView
        ref={animatedRef}
        {...pullDown}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={isScrolled ? styles.scrolledList : styles.list}
        contentContainerStyle={[styles.content, { paddingTop: paddingTopCounterContainer }]}
      >
        {children}
        {tabBarIsSticky && <StickyTabBar />}
      </Animated.ScrollView>
    </>
  );
}

/** Two rows of them fill the height of a device on its side. */
const cardsOnScreenLying = 4;

const styles = StyleSheet.create({
  /** Over the cards, which leave no room for it. */
  pauseButton: { ...u.zHeader, position: "absolute", left: 0, right: 0 },
  /** Browsers take a finger that slides for scrolling, even where all cards are seen, and no press would count. */
  list: { flex: 1, touchAction: "none" } as ViewStyle,
  /** Nor when they take two thumbs that slide apart for a zoom. */
  scrolledList: { flex: 1, touchAction: "pan-x pan-y" } as ViewStyle,
  content: {
    flexGrow: 1,
    padding: sg.paddingScreenContainer,
    // The tutorial's dimming reaches far beyond the cards and must not make the list longer.
    overflow: "hidden",
  },
});
