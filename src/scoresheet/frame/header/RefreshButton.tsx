/*
 * Shows an icon button that asks before it clears the entries of the game. It is there only while
 * at least one player has an entry, and fades in and out as that changes. Pressing it only opens
 * the alert; the store is reset from the alert's confirm handler.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { Icon } from "@/components/text";
import { findGameBySlug } from "@/core/catalogue";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreCounter, useStoreModal } from "@/core/stores";
import { dismissKeyboard } from "@/platform/keyboard";
import { twColors, u } from "@/theme";
import { enteredCells } from "../../rules";
import { largeFrom } from "../../style/readable";
import { useSheet } from "../sheet";
import { useReadable } from "../useReadable";
import { sizeClearIcon } from "./logoPlace";

const fadeIn = FadeIn.duration(200);
const fadeOut = FadeOut.duration(200);

type RefreshButtonProps = {
  /** The area that can be pressed; the first cell when left out. */
  heightContainer?: number;
  /**
   * The first column's width when left out.
   */
  widthContainer?: number;
  /**
   * Measured from the parent's top edge; when left out, the button sits at the bottom edge
   * instead. A 0 counts as given.
   */
  top?: number;
  /**
   * Applied last, so they win over the look's styles and the size above.
   */
  otherStyles?: StyleProp<ViewStyle>;
};

/** Clears the whole sheet, once the players have said yes. There is none on a blank sheet. */
export function RefreshButton(props: RefreshButtonProps) {
  const { slug, look, layout } = useSheet();
  const readable = useReadable();
  const isBlank = useIsBlank(slug);
  // Comes after the hooks, so that their order stays the same when the first entry is made or the
  // last one goes.
  if (isBlank) return null;
  const { heightContainer = layout.heightPlayerLine, widthContainer = layout.widthFirstColumn, top } = props;

  const ask = () => {
    handleHaptics();
    dismissKeyboard();
    // The stores are read when pressed and when confirmed, not while rendering, so the button
    // doesn't subscribe to them for this.
    useStoreModal.getState().openModalAlert({
      title: t("Modal.title.ClearAllEntries"),
      color: look.modal,
      onConfirmPress: () => useStoreCounter.getState().resetSpecificGame(),
    });
  };

  return (
    <Animated.View
      entering={fadeIn}
      exiting={fadeOut}
      style={[styles.place, top === undefined ? styles.onFirstCell : { top }]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t("Modal.title.ClearAllEntries")}
        onPress={ask}
        style={[
          u.centerContent,
          { height: heightContainer, width: widthContainer },
          look.refreshButtonStyles,
          props.otherStyles,
        ]}
      >
        <Icon
          name="refresh"
          size={sizeClearIcon}
          color={readable(look.refreshButton ?? twColors.neutral[500], { zone: "logo" }, largeFrom)}
        />
      </Pressable>
    </Animated.View>
  );
}

/** Whether nobody has entered anything. */
function useIsBlank(slug: string) {
  // The slug must belong to a game in the catalogue, as the result is used without a check. That
  // game decides which scores count as entered; with no players at all the sheet is blank.
  const published = findGameBySlug(slug)!;
  return useStoreCounter(({ currentPlayers }) =>
    currentPlayers.every(({ scores }) => enteredCells(published, scores).length === 0),
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, zIndex: 30 },
  onFirstCell: { bottom: 0 },
});
