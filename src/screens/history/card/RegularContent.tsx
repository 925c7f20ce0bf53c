import { router } from "expo-router";
import { type GestureResponderEvent, Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon, Shadow } from "@/components/text";
import { handleHaptics } from "@/core/device";
import type { GameRecord } from "@/core/records";
import { useStoreCounter, useStoreGames } from "@/core/stores";
import { useMode } from "@/hooks";
import { endLongPressWithoutClick, noContextMenu, noTextSelection } from "@/platform/press";
import { TransitionView } from "@/platform/TransitionView";
import { colors, sc, scale, shadowTranslate } from "@/theme";
import { gameTexts } from "../gameTexts";
import { toggleGame } from "../selection";
import { formattedSubtitle } from "../summary";
import { BackgroundButtonWide } from "./BackgroundButtonWide";
import { GameDate, GameSummary } from "./GameSummary";

type RegularContentProps = { game: GameRecord; selectable: boolean; isFlipped: boolean };

/** A card's front: a tap opens the game, a long press turns the card over. */
export function RegularContent({ game, selectable, isFlipped }: RegularContentProps) {
  const mode = useMode();
  const isPale = useStoreGames((state) => selectable && !state.selectedGamesId.includes(game.id));
  const paleOpacity = mode === "light" ? 0.5 : 0.7;

  const press = () => {
    handleHaptics();
    if (selectable) toggleGame(game.id);
    else openGame(game.id);
  };

  const handleLongPress = (event: GestureResponderEvent) => {
    if (selectable) return;
    endLongPressWithoutClick(event);
    useStoreGames.getState().setFlippedGameId(game.id);
    handleHaptics();
  };

  const face = (
    <>
      <BackgroundButtonWide isSelected={isPale} />
      <TransitionView style={[styles.texts, { opacity: isPale ? paleOpacity : 1 }]}>
        <View style={styles.firstRow}>
          <GameDate game={game} />
          {game.status && (
            <Icon name="clock" size={clockSize} color={colors[mode].textBlack} style={styles.clock} />
          )}
        </View>
        <GameSummary game={game} />
      </TransitionView>
    </>
  );

  return (
    <Pressable
      {...noContextMenu}
      accessibilityRole="button"
      accessibilityLabel={`${gameTexts(game).date}\n${formattedSubtitle(game)}`}
      tabIndex={isFlipped ? -1 : 0}
      onPress={press}
      onLongPress={handleLongPress}
      delayLongPress={300}
      style={noTextSelection}
    >
      {({ pressed }) => (
        <View aria-hidden>
          <Shadow
            color={colors[mode].buttonWideShadow}
            borderRadius={borderRadius}
            shadowOffset={shadowOffset}
          />
          <TransitionView style={[styles.sinking, shadowTranslate(shadowOffset, pressed)]}>
            {face}
          </TransitionView>
        </View>
      )}
    </Pressable>
  );
}

/** The game as it is now: the card may show an earlier state of it. */
function openGame(id: string) {
  const { currentGame, setCurrentGame } = useStoreCounter.getState();
  const game = useStoreGames.getState().games.find((other) => other.id === id);
  if (game && id !== currentGame?.id) setCurrentGame(game);
  router.navigate("/counter");
}

const { height, paddingHorizontal, paddingTop, paddingBottom, borderRadius, shadowOffset } = sc.buttonWide;
const { durationPressed, fontSize } = sc.buttonWide;
const clockSize = 1.1 * fontSize.title;

const styles = StyleSheet.create({
  sinking: { transitionProperty: "transform", transitionDuration: `${durationPressed}ms` } as ViewStyle,
  texts: {
    justifyContent: "center",
    minHeight: height,
    paddingHorizontal,
    paddingTop,
    paddingBottom,
    transitionProperty: "opacity",
    transitionDuration: `${durationPressed / 2}ms`,
  } as ViewStyle,
  firstRow: { flexDirection: "row" },
  clock: { height: 1.3 * fontSize.title, transform: [{ translateX: scale(3) }, { translateY: scale(-3) }] },
});
