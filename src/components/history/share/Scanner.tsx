/*
 * Reads codes with the camera and stores the games they hold. The permission state decides what is
 * drawn: nothing while it is unknown, the camera once it is granted, otherwise a question with a
 * button where asking is possible. Each scanned text goes to `handleScan`, and its answer false
 * raises a short warning over the picture.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useStoreGames, useStoreHistoryGames, useStoreModal, useStoreToast } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { QrScanner, useCameraPermission } from "@/platform/QrScanner";
import { Text } from "@/platform/Text";
import { c, colors, sc, scale, twColors, u } from "@/theme";
import { processData } from "../compact";
import { storeGames } from "../storeGames";
import { shareStyles } from "./shareStyles";

const warningTime = 1000;

export function Scanner() {
  const { state, request } = useCameraPermission();
  const { widthScreen, widthModal } = useDimensions();
  const mode = useMode();
  const { textWhite, textRed } = colors[mode];
  const { isWarning, warn } = useWarning();
  if (state === "unknown") return null;

  const backgroundColor = twColors.neutral[mode === "light" ? 800 : 900];
  // The camera's square takes 79% of the screen's width, so 316 of 400; the question fills the
  // modal between its two borders.
  const side = state === "granted" ? 0.79 * widthScreen : widthModal - 2 * sc.buttonWide.borderWidth;
  const square = [shareStyles.square, u.centerContent, { width: side, height: side, backgroundColor }];

  if (state === "granted") {
    // `handleScan` answers true on success, so `warn` runs only for a code that could not be taken
    // in.
    return (
      <View style={square}>
        <QrScanner onScan={(text) => handleScan(text) || warn()} />
        {isWarning && (
          <Text role="alert" style={[styles.text, c.textSm, { color: textRed }]}>
            {t("QrCode.import.invalidData")}
          </Text>
        )}
      </View>
    );
  }
  // `request` may be missing, and then the explanation stands without a button.
  return (
    <View style={[square, styles.question]}>
      <Text style={[styles.text, { color: textWhite }]}>{t("QrCode.import.permission")}</Text>
      {request && (
        <Pressable accessibilityRole="button" onPress={request} hitSlop={scale(12)}>
          <Text style={[styles.text, { color: twColors.blueCustom[mode === "light" ? 600 : 700] }]}>
            {t("QrCode.import.grant")}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/** Stays up for a second after the last cause for it. */
function useWarning() {
  const [isWarning, setIsWarning] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Clears a timer still running at unmount. The ref is read inside the cleanup, so it is the
  // latest timer and not the one from the first render.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Each call replaces the running timer: with bad codes at 0 and 600 ms the warning goes at 1600
  // ms, not at 1000.
  const warn = () => {
    setIsWarning(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsWarning(false), warningTime);
  };
  return { isWarning, warn };
}

/** Stores the games of a code, closes the scanner and tells so; false when the code is not one of ours. */
export function handleScan(text: string): boolean {
  // A throw while decoding or while storing ends in the same answer, and the steps after this
  // block are then skipped: the dialog stays open for another try.
  try {
    storeGames(processData(text));
  } catch {
    return false;
  }
  // Has to follow `storeGames`, because it copies the list of games as it stands at this moment
  // into the history.
  useStoreHistoryGames.getState().setHistoryGames(useStoreGames.getState().games);
  useStoreModal.getState().closeModal();
  useStoreToast.getState().openToast({ text: t("QrCode.import.toastSuccess") });
  return true;
}

const styles = StyleSheet.create({
  question: { rowGap: scale(8) },
  text: { ...c.fontSemibold, ...c.textLg, ...c.textCenter, paddingHorizontal: scale(18) },
});
