import { useDeferredValue } from "react";
import { type CellRendererProps, FlatList, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { dbGames } from "@/core/catalogue";
import { t } from "@/core/language";
import { useStoreFavourites } from "@/core/stores";
import { useBackButtonCloseModal, useMode, useScrollViewAnim } from "@/hooks";
import { c, colors, scale, sf, u } from "@/theme";
import { DialogFrame, scrolledContentStyle } from "./DialogFrame";
import { DialogTitle } from "./DialogTitle";
import { Game } from "./Game";
import { gamesList, type ListedGame } from "./gamesList";
import { ShadowScrollView } from "./ShadowScrollView";

/** The games with a score sheet; a press on a name writes it into the form behind the dialog. */
export function Games() {
  // The list follows a star by one step, in which the row learns that it leaves.
  const favourites = useDeferredValue(useStoreFavourites((state) => state.favourites));
  const { modalHelpBackground, modalHelpOutline } = colors[useMode()];
  const { offsetY, scrollHandler } = useScrollViewAnim();
  useBackButtonCloseModal();

  return (
    <DialogFrame color={modalHelpBackground}>
      <View style={styles.title}>
        <DialogTitle title={t("ModalHelp.title.scoreSheets")} colorOutline={modalHelpOutline} />
        <ShadowScrollView offsetY={offsetY} />
      </View>
      <AnimatedList
        data={gamesList(dbGames, favourites)}
        renderItem={drawGame}
        keyExtractor={keyOf}
        CellRendererComponent={Row}
        initialNumToRender={rowsOnScreen}
        windowSize={3}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={scrolledContentStyle}
        style={c.wFull}
      />
    </DialogFrame>
  );
}

const AnimatedList = Animated.createAnimatedComponent(FlatList<ListedGame>);

const rowsOnScreen = 20;

const drawGame = ({ item }: { item: ListedGame }) => <Game {...item} />;

/** A game that changes its section leaves one row and gets another. */
const keyOf = ({ slug, favourite }: ListedGame) => (favourite ? `favourite ${slug}` : slug);

/** Slides to its new place, and fades when its game leaves it; not when the list is closed or scrolled. */
function Row({ item, children, ...cell }: CellRendererProps<ListedGame>) {
  const isLeft = useStoreFavourites((state) => state.favourites.includes(item.slug) !== item.favourite);
  return (
    <Animated.View
      {...cell}
      layout={sf.gamesScreen.layoutAnimation}
      exiting={isLeft ? sf.exiting : undefined}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ title: { ...u.z10, alignItems: "center", paddingBottom: scale(6) } });
