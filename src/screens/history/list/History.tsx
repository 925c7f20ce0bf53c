import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { useIsFocused } from "expo-router";
import { Activity, useEffect, useLayoutEffect, useRef, useState } from "react";
import { useWatch } from "react-hook-form";
import { Pressable, StyleSheet, View } from "react-native";
import { EmptyPage } from "@/components/EmptyPage";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { useStoreGames, useStoreHistoryGames } from "@/core/stores";
import { useDebounce } from "@/hooks";
import { orderAsSeen } from "@/platform/readingOrder";
import { c, sc, sg } from "@/theme";
import { afterFrame } from "../afterFrame";
import { ButtonHistory } from "../card/ButtonHistory";
import { MarkedQuery } from "../card/highlightMatches";
import { findGames, lowerCase, prepareTexts } from "../gameTexts";
import { useStoreSelection } from "../selection";
import { Loader } from "./Loader";
import { SearchInput } from "./SearchInput";

type HistoryProps = { onPressBackground: () => void };

/** The stored games under their search field. */
export function History({ onPressBackground }: HistoryProps) {
  const hasGames = useStoreHistoryGames((state) => state.historyGames.length > 0);
  if (!hasGames) return <EmptyPage message={t("strokedText.NoGamePlayed")} />;
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPressBackground} style={styles.page}>
      <Search />
    </Pressable>
  );
}

function Search() {
  const isFocused = useIsFocused();
  const isCardFlipped = useStoreGames((state) => state.flippedGameId !== "");
  const historyGames = useStoreHistoryGames((state) => state.historyGames);
  const typed = useWatch<{ searchInputValue: string }>({ name: "searchInputValue" });
  const { debouncedValue: query } = useDebounce(typed, 200);
  // The marks follow when the list is there.
  const { debouncedValue: markedQuery } = useDebounce(typed, 250);
  const found = findGames(historyGames, query);
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => afterFrame(() => setIsPainted(true)), []);
  useEffect(() => {
    if (isPainted) return prepareTexts(historyGames);
  }, [isPainted, historyGames]);

  return (
    <MarkedQuery value={lowerCase(markedQuery)}>
      <SearchInput numberOfResults={query === "" ? -1 : found.length} />
      {/* A list without a size, as behind another tab, would draw every card. But one left turned over must hear
          that it turns back, or it would be seen when the screen returns. */}
      <Activity mode={isFocused || isCardFlipped ? "visible" : "hidden"}>
        <GamesList games={found} isPainted={isPainted} />
      </Activity>
    </MarkedQuery>
  );
}

/** Shows itself once its first cards are drawn, mostly in its first frame: only later ones need the loader. */
function GamesList({ games, isPainted }: { games: GameRecord[]; isPainted: boolean }) {
  const list = useRef<FlashListRef<GameRecord>>(null);
  const [isLoading, setIsLoading] = useState(games.length > 0);
  const shown = useSameList(games);
  const drawn = useRef(shown);
  useLayoutEffect(() => {
    // Also runs when the screen comes back, with the list as it was left.
    if (drawn.current !== shown) list.current?.scrollToOffset({ offset: 0, animated: false });
    drawn.current = shown;
  }, [shown]);

  return (
    <>
      {isLoading && isPainted && <Loader />}
      <View style={[c.flex1, { opacity: isLoading ? 0 : 1 }]}>
        <FlashList
          ref={list}
          data={isPainted ? shown : shown.slice(0, gamesAtFirst)}
          renderItem={drawCard}
          keyExtractor={idOf}
          onCommitLayoutEffect={() => {
            setIsLoading(false);
            orderAsSeen(list.current);
          }}
          ItemSeparatorComponent={Gap}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="always"
          maintainVisibleContentPosition={{ disabled: true }}
          overrideProps={{ initialDrawBatchSize: cardsOnScreen }}
          contentContainerStyle={styles.cards}
        />
      </View>
    </>
  );
}

/** About as many as a phone shows: drawn at once, they need no second measuring. */
const cardsOnScreen = 8;

/** More than any screen shows: the list works through all its games several times before its first frame. */
const gamesAtFirst = 40;

/** The former list as long as the new one holds the same games. */
function useSameList(games: GameRecord[]) {
  const [shown, setShown] = useState(games);
  // An effect, since none runs while the list is hidden: it would still count on the games that are gone.
  useLayoutEffect(() => {
    const isSame = games.length === shown.length && games.every((game, index) => game === shown[index]);
    if (!isSame) setShown(games);
  }, [games, shown]);
  return shown;
}

const idOf = (game: GameRecord) => game.id;

const drawCard = ({ item }: { item: GameRecord }) => <Card game={item} />;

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
