/*
 * Shows a game by its name, to be picked, and a star that marks it as a favourite. Picking closes
 * the dialog and hands the name to whoever opened it, through the store's setter. The star changes
 * the list of favourites in the store and in the storage, while the dialog stays open.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { addFavourites } from "@/core/storage";
import { useStoreFavourites, useStoreModal } from "@/core/stores";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, scale, u } from "@/theme";
import type { ListedGame } from "./gamesList";

/** A row of the games list. */
export function Game({ name, slug, favourite }: ListedGame) {
  const theme = colors[useMode()];

  const pick = () => {
    handleHaptics();
    // Both are taken before the closing, so the setter called afterwards is the one that belonged
    // to this dialog, whatever closing does to the store. Without a setter the pick only closes.
    const { closeModal, setValue } = useStoreModal.getState();
    closeModal();
    setValue?.("gameNameValue", name);
  };

  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" onPress={pick} style={styles.name}>
        <Text
          style={[
            c.textXl,
            c.textCenter,
            favourite ? c.fontSemibold : c.fontMedium,
            { color: favourite ? theme.favouriteText : theme.textBlack },
          ]}
        >
          {name}
        </Text>
      </Pressable>
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={favourite}
        accessibilityLabel={name}
        onPress={() => toggleFavourite(slug, favourite)}
        style={styles.star}
      >
        {favourite && (
          <Icon name="star-fill" size={size} color={theme.favouriteStarBackground} style={styles.glyph} />
        )}
        <Icon
          name="star"
          size={size}
          color={favourite ? theme.favouriteStarOutlineEnabled : theme.favouriteStarOutlineDisabled}
          style={styles.glyph}
        />
      </Pressable>
    </View>
  );
}

function toggleFavourite(slug: string, isFavourite: boolean) {
  handleHaptics();
  const { favourites, setFavourites } = useStoreFavourites.getState();
  // Builds a new array in both cases, since the store's readers notice a change by the reference.
  // A game newly marked goes to the end.
  const changed = isFavourite ? favourites.filter((other) => other !== slug) : [...favourites, slug];
  setFavourites(changed);
  // The storage gets the whole changed list, the same one as the store, so that both agree.
  addFavourites(changed);
}

const size = scale(18);

/**
 * The centred name takes at most 70% and leaves 15% on either side, so the star's 10% at the right
 * edge never covers it.
 */
const styles = StyleSheet.create({
  row: { alignItems: "center" },
  name: { ...c.py6, maxWidth: "70%" },
  star: { position: "absolute", right: 0, width: "10%", height: "100%", ...u.centerContent },
  glyph: { position: "absolute", transform: [{ translateY: scale(0.5) }] },
});
