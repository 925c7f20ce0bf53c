/*
 * Draws the front of a history card and decides what a press on it means. While games are being
 * selected, a tap adds or removes the game and a long press does nothing; otherwise a tap opens
 * the game on the counter and a long press turns the card. Turning just writes the game's id to
 * the games store, from which the card around it learns that it is flipped. Screen readers get the
 * actions of the back directly, through the same list that the back draws.
 */
import { router } from "expo-router";
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  Pressable,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { Icon, Shadow } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { useStoreCounter, useStoreGames } from "@/core/stores";
import { useMode } from "@/hooks";
import { inPlaceOfMenu } from "@/platform/contextMenu";
import { endLongPressWithoutClick, noTextSelection } from "@/platform/press";
import { TransitionView } from "@/platform/TransitionView";
import { colors, sc, scale, shadowTranslate } from "@/theme";
import { gameTexts } from "../gameTexts";
import { toggleGame } from "../selection";
import { formattedSubtitle } from "../summary";
import { actions } from "./actions";
import { BackgroundButtonWide } from "./BackgroundButtonWide";
import { GameDate, GameSummary } from "./GameSummary";

type RegularContentProps = { game: GameRecord; selectable: boolean; isFlipped: boolean };

/** A card's front: a tap opens the game, a long press turns the card over. */
export function RegularContent({ game, selectable, isFlipped }: RegularContentProps) {
  const mode = useMode();
  // The selector yields a boolean, so choosing one game does not redraw the cards whose own answer
  // stays the same.
  const isChosen = useStoreGames((state) => state.selectedGamesId.includes(game.id));
  // The unchosen games turn pale, not the chosen ones; outside the selection none is pale.
  const isPale = selectable && !isChosen;
  const paleOpacity = mode === "light" ? 0.5 : 0.7;

  const press = () => {
    handleHaptics();
    if (selectable) toggleGame(game.id);
    else openGame(game.id);
  };

  const turnOver = () => {
    // The guard stands here because the context menu's replacement calls this too, not just the
    // long press.
    if (selectable) return;
    useStoreGames.getState().setFlippedGameId(game.id);
    handleHaptics();
  };
  const handleLongPress = (event: GestureResponderEvent) => {
    // Without this the release after a long press could count as a tap and open the game whose
    // card has just turned.
    if (!selectable) endLongPressWithoutClick(event);
    turnOver();
  };
  // The names come from spokenActions, where each is an action's slug; a name that matches none is
  // ignored.
  const act = ({ nativeEvent }: AccessibilityActionEvent) =>
    actions.find(({ slug }) => slug === nativeEvent.actionName)?.run(game);

  // Built outside the render function below, so that pressing and releasing reuse the same element
  // and move it without drawing its texts again.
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

  // The contents are hidden from screen readers, which read the label on the whole card instead.
  // Once the card is turned, the front leaves the tab order.
  return (
    <Pressable
      {...inPlaceOfMenu(turnOver)}
      accessibilityRole="button"
      accessibilityLabel={`${gameTexts(game).date}\n${formattedSubtitle(game)}`}
      accessibilityState={{ selected: selectable && isChosen }}
      aria-pressed={selectable ? isChosen : undefined}
      accessibilityActions={selectable ? undefined : spokenActions()}
      onAccessibilityAction={act}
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

/** A screen reader offers what is on the back without turning the card. */
const spokenActions = () =>
  actions
    .filter(({ slug }) => slug !== "cancel")
    .map(({ slug }) => ({ name: slug, label: t(`ButtonHistory.${slug}`) }));

/** The game as it is now: the card may show an earlier state of it. */
function openGame(id: string) {
  const { currentGame, setCurrentGame } = useStoreCounter.getState();
  const game = useStoreGames.getState().games.find((other) => other.id === id);
  // The game already on the counter is not set again, so the counter keeps the state it has. If
  // the id is no longer stored, the current game stays and the counter opens all the same.
  if (game && id !== currentGame?.id) setCurrentGame(game);
  router.navigate("/counter");
}

const { height, paddingHorizontal, paddingTop, paddingBottom, borderRadius, shadowOffset } = sc.buttonWide;
const { durationPressed, fontSize } = sc.buttonWide;
const clockSize = 1.1 * fontSize.title;

/**
 * The paleness fades in half the time the card takes to sink.
 */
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
