import { StyleSheet, View } from "react-native";
import { InputText } from "@/components/fields";
import { t } from "@/core/language";
import { useStoreHistoryGames } from "@/core/stores";
import { useMode } from "@/hooks";
import { colors, sc, sg, u } from "@/theme";

/** Floats over the cards; shows how many games were found, or a magnifier for -1. */
export function SearchInput({ numberOfResults }: { numberOfResults: number }) {
  const value = useStoreHistoryGames((state) => state.historyGames.length);
  return (
    <View style={styles.band}>
      <InputText
        nameValue="searchInputValue"
        placeholder={t("SearchInput.placeholder", { value })}
        color={colors[useMode()].buttonWideShadow}
        isSearchInput
        numberOfResults={numberOfResults}
        animDisabled
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    ...u.z10,
    position: "absolute",
    top: sg.paddingTopScrollView,
    width: "100%",
    height: sc.buttonWide.height + sc.buttonWide.shadowOffset,
    paddingHorizontal: sg.paddingScreenContainer,
  },
});
