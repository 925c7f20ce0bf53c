/*
 * Lists the stored games that match the search field, or a message when there are none. The typed
 * text comes from the surrounding form, is debounced, and filters the games through `findGames`;
 * `useGeneration` then decides whether the result is really a different list. A different one gets
 * a new key, so `GamesList` mounts again, hides behind the loader and appears when its first cards
 * are drawn. `Search` therefore has to be rendered inside a form that holds `searchInputValue`.
 */
import { FlashList } from "@shopify/flash-list";
import { useIsFocused } from "expo-router";
import { Activity, useState } from "react";
import { useWatch } from "react-hook-form";
import { Pressable, StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { useStoreHistoryGames } from "@/core/stores";
import { useDebounce } from "@/hooks";
import { c, sc, sg } from "@/theme";
import { ButtonHistory } from "../card/ButtonHistory";
import { MarkedQuery } from "../card/highlightMatches";
import { EmptyPage } from "../EmptyPage";
import { findGames, lowerCase } from "../gameTexts";
import { useStoreSelection } from "../selection";
import { Loader } from "./Loader";
import { SearchInput } from "./SearchInput";

type HistoryProps = { onPressBackground: () => void };

/** The stored games under their search field. */
export function History({ onPressBackground }: HistoryProps) {
  // Selects a boolean rather than the array, so this component is redrawn only when the history
  // becomes empty or stops being so.
  const hasGames = useStoreHistoryGames((state) => state.historyGames.length > 0);
  const isFocused = useIsFocused();
  if (!hasGames) return <EmptyPage message={t("strokedText.NoGamePlayed")} />;
  return (
    <Pressable accessible={false} focusable={false} onPress={onPressBackground} style={styles.page}>
      {/* A list without a size, as behind another tab, would draw every card. */}
      <Activity mode={isFocused ? "visible" : "hidden"}>
        <Search />
      </Activity>
    </Pressable>
  );
}

function Search() {
  const historyGames = useStoreHistoryGames((state) => state.historyGames);
  const typed = useWatch<{ searchInputValue: string }>({ name: "searchInputValue" });
  // The filter waits for a pause of 200 ms in the typing, the marks for 250 ms, so the cards are
  // not marked anew in the same moment as the list is replaced.
  const { debouncedValue: query } = useDebounce(typed, 200);
  // The marks follow when the list is there.
  const { debouncedValue: markedQuery } = useDebounce(typed, 250);
  const found = findGames(historyGames, query);
  // `found` may be a new array on any render; `games` keeps its identity while the content is the
  // same, which spares the list a remount.
  const { games, generation } = useGeneration(found);

  return (
    <MarkedQuery value={lowerCase(markedQuery)}>
      <SearchInput numberOfResults={query === "" ? -1 : found.length} />
      <GamesList key={generation} games={games} />
    </MarkedQuery>
  );
}

/** The same list as long as it holds the same games; each other one is a new generation. */
function useGeneration(found: GameRecord[]) {
  // Kept as state and not as a ref, because a change has to lead to another render with the new
  // key.
  const [shown, setShown] = useState({ games: found, generation: 0 });
  // Records are compared by identity and in order: a replaced record, a changed order or another
  // length each count as a new list.
  const isSame =
    found === shown.games ||
    (found.length === shown.games.length && found.every((game, index) => game === shown.games[index]));
  // Setting state while rendering makes React render again at once, before the children. The guard
  // ends this: on the next pass `found` matches what was just stored.
  if (!isSame) setShown({ games: found, generation: shown.generation + 1 });
  return shown;
}

/** Shows itself once its first cards are drawn. */
function GamesList({ games }: { games: GameRecord[] }) {
  // Evaluated only on mount, which is enough because each generation mounts anew. An empty list
  // starts without the loader, as it has no cards to wait for.
  const [isLoading, setIsLoading] = useState(games.length > 0);
  // The list is hidden by opacity and not left out, since it has to be mounted and laid out before
  // `onLoad` can report.
  return (
    <>
      {isLoading && <Loader />}
      <View style={[c.flex1, { opacity: isLoading ? 0 : 1 }]}>
        <FlashList
          data={games}
          renderItem={drawCard}
          keyExtractor={idOf}
          onLoad={() => setIsLoading(false)}
          ItemSeparatorComponent={Gap}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="always"
          contentContainerStyle={styles.cards}
        />
      </View>
    </>
  );
}

const idOf = (game: GameRecord) => game.id;

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const drawCard = ({ item }: { item: GameRecord }) => <Card game={item} />;

/**
 * Reads the select mode in the card itself, so switching it reaches the cards without a change to
 * the list's data or renderer.
 */
function Card({ game }: { game: GameRecord }) {
  return <ButtonHistory game={game} selectable={useStoreSelection((state) => state.selectMode)} />;
}

const Gap = () => <View style={styles.gap} />;

const { height, shadowOffset } = sc.buttonWide;
/** The cards end behind the middle of the search field. */
const halfSearchField = (height + shadowOffset) / 2;

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: sg.paddingTopScrollView + halfSearchField, cursor: "auto" },
  cards: {
    paddingTop: halfSearchField + sg.rowGapScrollView,
    paddingBottom: sg.paddingBottomScrollView,
    paddingHorizontal: sg.paddingScreenContainer,
  },
  gap: { height: sg.rowGapScrollView },
});
