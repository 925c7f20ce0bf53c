import { useDeferredValue } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { dbGames } from "@/core/catalogue";
import { t } from "@/core/language";
import { useStoreFavourites } from "@/core/stores";
import { useBackButtonCloseModal, useMode, useScrollViewAnim } from "@/hooks";
import { c, colors, scale, u } from "@/theme";
import { DialogFrame, scrolledContentStyle } from "./DialogFrame";
import { DialogTitle } from "./DialogTitle";
import { Game } from "./Game";
import { gamesList } from "./gamesList";
import { ShadowScrollView } from "./ShadowScrollView";

/** The games with a score sheet; a press on a name writes it into the form behind the dialog. */
export function Games() {
  const favourites = useStoreFavourites((state) => state.favourites);
  const { modalHelpBackground, modalHelpOutline } = colors[useMode()];
  const { offsetY, scrollHandler, animatedRef } = useScrollViewAnim();
  useBackButtonCloseModal();

  const { favouriteGames, otherGames } = gamesList(dbGames, favourites);
  // The first screenful shows at once, the rest right after it.
  const numberOfRows = useDeferredValue(otherGames.length, 20);
  return (
    <DialogFrame color={modalHelpBackground}>
      <View style={styles.title}>
        <DialogTitle title={t("ModalHelp.title.scoreSheets")} colorOutline={modalHelpOutline} />
        <ShadowScrollView offsetY={offsetY} />
      </View>
      <Animated.ScrollView
        ref={animatedRef}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={scrolledContentStyle}
        style={c.wFull}
      >
        {favouriteGames.map(({ slug, name }) => (
          <Game key={`favourite ${slug}`} slug={slug} name={name} favourite />
        ))}
        {otherGames.slice(0, numberOfRows).map(({ slug, name }) => (
          <Game key={slug} slug={slug} name={name} />
        ))}
      </Animated.ScrollView>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ title: { ...u.z10, alignItems: "center", paddingBottom: scale(6) } });
