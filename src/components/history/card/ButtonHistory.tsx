import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import type { GameRecord } from "@/core/records";
import { useStoreGames } from "@/core/stores";
import { noPressOutside } from "@/platform/press";
import { sg } from "@/theme";
import { FlippedContent } from "./FlippedContent";
import { RegularContent } from "./RegularContent";
import { useHistoryAnimButton } from "./useHistoryAnimButton";

type ButtonHistoryProps = {
  game: GameRecord;
  /** A tap chooses the game instead of opening it. */
  selectable: boolean;
};

/** One game of the history: its summary, and on the back what else can be done with it. */
export function ButtonHistory({ game, selectable }: ButtonHistoryProps) {
  const isFlipped = useStoreGames((state) => !selectable && state.flippedGameId === game.id);
  const { regularCardAnimatedStyle, flippedCardAnimatedStyle } = useHistoryAnimButton(isFlipped);
  // Few cards are ever turned over, so the back is drawn with the first turn.
  const [hasBack, setHasBack] = useState(isFlipped);
  if (isFlipped && !hasBack) setHasBack(true);

  return (
    <View {...noPressOutside} style={styles.card}>
      <Animated.View
        aria-hidden={isFlipped}
        style={[styles.face, isFlipped ? styles.under : styles.onTop, regularCardAnimatedStyle]}
      >
        <RegularContent game={game} selectable={selectable} isFlipped={isFlipped} />
      </Animated.View>
      {hasBack && (
        <Animated.View
          aria-hidden={!isFlipped}
          style={[
            styles.face,
            styles.back,
            isFlipped ? styles.onTop : styles.under,
            flippedCardAnimatedStyle,
          ]}
        >
          <FlippedContent game={game} isFlipped={isFlipped} />
        </Animated.View>
      )}
    </View>
  );
}

const { md: shadowOffset } = sg.shadowOffset;

const styles = StyleSheet.create({
  card: { paddingRight: shadowOffset, paddingBottom: shadowOffset },
  face: { backfaceVisibility: "hidden" },
  /** As large as the front, and where the front stands while pressed. */
  back: { position: "absolute", top: shadowOffset, left: shadowOffset, width: "100%", height: "100%" },
  onTop: { zIndex: 2 },
  under: { zIndex: 1, pointerEvents: "none" },
});
