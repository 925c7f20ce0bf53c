/*
 * Shows the icons at the right of the history's header, chosen by whether games are being
 * selected, whether an export is running and whether there are games at all. Outside the selection
 * it offers the QR code scanner and, if there are games, the way into the selection; within it,
 * deleting, exporting and cancelling. The state lives in the stores, and the presses go to the
 * handlers of the selection module. HeaderIcon gives each icon the same fading, colours and
 * haptics.
 */
import { StyleSheet, View } from "react-native";
import { HeaderRightButtonContainer } from "@/components/header";
import { Icon, type IconName } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreGames, useStoreHistoryGames, useStoreModal } from "@/core/stores";
import { useMode } from "@/hooks";
import { colors, sc } from "@/theme";
import { AnimatedViewFade } from "./AnimatedViewFade";
import {
  endSelection,
  handleExportGames,
  handlePressDeleteGames,
  startSelection,
  useStoreSelection,
} from "./selection";

export function HeaderHistoryButtons() {
  const { selectMode, isExporting } = useStoreSelection();
  // This selector and the next yield a boolean, so a change in the lists redraws the header just
  // when the answer flips.
  const hasGames = useStoreHistoryGames((state) => state.historyGames.length > 0);
  const isNoneChosen = useStoreGames((state) => state.selectedGamesId.length === 0);

  // While an export runs, the save icon takes the place of delete and export, but cancel stays if
  // the selection is still on. With nothing chosen, delete and export remain visible, disabled,
  // and their labels say why.
  return (
    <View style={styles.row}>
      {isExporting && <HeaderIcon name="content-save" size={0.75} disabled />}
      {selectMode && !isExporting && (
        <>
          <HeaderIcon
            name="delete"
            size={0.75}
            disabled={isNoneChosen}
            onPress={handlePressDeleteGames}
            label={t(isNoneChosen ? "a11y.history.noGamesToDelete" : "a11y.history.deleteSelectedGames")}
          />
          <HeaderIcon
            name="file-export"
            size={0.72}
            disabled={isNoneChosen}
            onPress={handleExportGames}
            label={t(isNoneChosen ? "a11y.history.noGamesToExport" : "a11y.history.exportSelectedGames")}
          />
        </>
      )}
      {selectMode && hasGames && (
        <HeaderIcon
          name="cancel"
          size={0.72}
          onPress={endSelection}
          label={t("a11y.history.disableGamesSelection")}
        />
      )}
      {!selectMode && (
        <HeaderIcon
          name="qrcode-scan"
          size={0.65}
          onPress={useStoreModal.getState().openModalCamera}
          label={t("QrCode.import.title")}
        />
      )}
      {!selectMode && hasGames && (
        <HeaderIcon
          name="check"
          size={0.95}
          onPress={startSelection}
          label={t("a11y.history.enableGamesSelection")}
        />
      )}
    </View>
  );
}

type HeaderIconProps = {
  name: IconName;
  /** Its share of the header's height. */
  size: number;
  disabled?: boolean;
  onPress?: () => void;
  /** Without one the icon only shows what goes on. */
  label?: string;
};

function HeaderIcon({ name, size, disabled, onPress, label }: HeaderIconProps) {
  const { headerIconActive, headerIconInactive } = colors[useMode()];

  // The action comes first and the haptics after it; an icon without an action still gives the
  // haptics if its press gets through.
  const press = () => {
    onPress?.();
    handleHaptics();
  };

  return (
    <AnimatedViewFade>
      <HeaderRightButtonContainer
        isSearchInput
        decreaseOpacityOnPress
        disabled={disabled}
        onPress={press}
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-hidden={!label}
      >
        <Icon
          name={name}
          size={size * sc.header.heightContent}
          color={disabled ? headerIconInactive : headerIconActive}
        />
      </HeaderRightButtonContainer>
    </AnimatedViewFade>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
