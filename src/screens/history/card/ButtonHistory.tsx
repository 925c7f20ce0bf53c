import { useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import type { GameRecord } from "@/core/records";
import { useStoreGames } from "@/core/stores";
import { noPressOutside } from "@/platform/press";
import { TransitionView } from "@/platform/TransitionView";
import { useFocusOnTop } from "@/platform/turnedFocus";
import { sc, sg } from "@/theme";
import { FlippedContent } from "./FlippedContent";
import { RegularContent } from "./RegularContent";

type ButtonHistoryProps = {
  game: GameRecord;
  /** A tap chooses the game instead of opening it. */
  selectable: boolean;
};

/** One game of the history: its summary, and on the back what else can be done with it. */
export function ButtonHistory({ game, selectable }: ButtonHistoryProps) {
  const isFlipped = useStoreGames((state) => !selectable && state.flippedGameId === game.id);
  // Few cards are ever turned over, so the back is drawn with the first turn.
  const [hasBack, setHasBack] = useState(isFlipped);
  if (isFlipped && !hasBack) setHasBack(true);
  const focusOnTop = useFocusOnTop(isFlipped);

  return (
    <View {...focusOnTop} {...noPressOutside} style={styles.card}>
      <TransitionView
        aria-hidden={isFlipped}
        style={[styles.face, isFlipped ? styles.under : styles.onTop, turned(isFlipped ? 180 : 0)]}
      >
        <RegularContent game={game} selectable={selectable} isFlipped={isFlipped} />
      </TransitionView>
      {hasBack && (
        <Animated.View
          aria-hidden={!isFlipped}
          style={[
            styles.face,
            styles.back,
            isFlipped ? styles.onTop : styles.under,
            turned(isFlipped ? 360 : 180),
          ]}
        >
          <FlippedContent game={game} isFlipped={isFlipped} />
        </Animated.View>
      )}
    </View>
  );
}

/** About the card's horizontal axis. */
const turned = (degrees: number): ViewStyle => ({ transform: [{ rotateX: `${degrees}deg` }] });

const { md: shadowOffset } = sg.shadowOffset;
const { durationRotate } = sc.buttonWide;

const styles = StyleSheet.create({
  card: { paddingRight: shadowOffset, paddingBottom: shadowOffset },
  face: {
    backfaceVisibility: "hidden",
    transitionProperty: "transform",
    transitionDuration: `${durationRotate}ms`,
    transitionTimingFunction: "ease-in-out",
  } as ViewStyle,
  /** As large as the front, and where the front stands while pressed. */
  back: {
    position: "absolute",
    top: shadowOffset,
    left: shadowOffset,
    right: 0,
    bottom: 0,
    // It appears in the middle of its first turn.
    animationName: { from: turned(180) },
    animationDuration: durationRotate,
    animationTimingFunction: "ease-in-out",
  } as ViewStyle,
  onTop: { zIndex: 2 },
  under: { zIndex: 1, pointerEvents: "none" },
});
