/*
 * Fills the shared dialog with the scanner as its square. Nothing is passed back here: the scanner
 * hands a code it has read to handleScan, which stores the games and closes the modal itself.
 */
import { StyleSheet } from "react-native";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { colors, scale } from "@/theme";
import { Scanner } from "./Scanner";
import { ShareDialog, shareStyles } from "./ShareDialog";

/** Takes in a game from the code on another device. */
export function Camera() {
  return (
    <ShareDialog title={t("QrCode.import.title")} square={<Scanner />} hint={t("QrCode.import.tutorial")}>
      <FittedText style={[shareStyles.subtitle, styles.subtitle, { color: colors[useMode()].textBlack }]}>
        {t("QrCode.import.subtitle")}
      </FittedText>
    </ShareDialog>
  );
}

const styles = StyleSheet.create({ subtitle: { marginTop: scale(14), marginBottom: scale(10) } });
