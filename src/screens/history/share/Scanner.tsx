/*
 * Shows the camera or, without permission, a question in a square of the same size. Each text the
 * camera reads goes to handleScan: true means that the games are stored and the modal is closed,
 * false brings up a warning over the picture while scanning goes on.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { QrScanner, useCameraPermission } from "@/platform/QrScanner";
import { Text } from "@/platform/Text";
import { c, colors, scale, twColors } from "@/theme";
import { handleScan } from "./handleScan";
import { shareStyles, useSquareSide } from "./ShareDialog";

const warningTime = 1000;

export function Scanner() {
  const { state, request } = useCameraPermission();
  const side = useSquareSide();
  const mode = useMode();
  const { textWhite, textRed } = colors[mode];
  const { isWarning, warn } = useWarning();
  // Nothing is shown until the permission is known, so the question doesn't flash up. The return
  // has to stay below the hooks, which must run in every render.
  if (state === "unknown") return null;

  const backgroundColor = twColors.neutral[mode === "light" ? 800 : 900];
  const square = [shareStyles.square, { width: side, height: side, backgroundColor }];

  if (state === "granted") {
    return (
      <View style={square}>
        <QrScanner onScan={(text) => handleScan(text) || warn()} />
        {isWarning && (
          <Text role="alert" style={[styles.text, styles.warning, { color: textRed }]}>
            {t("QrCode.import.invalidData")}
          </Text>
        )}
      </View>
    );
  }
  // The button appears only when there is a request to make; otherwise the text stands alone.
  return (
    <View style={[square, styles.question]}>
      <Text style={[styles.text, { color: textWhite }]}>
        {t(state === "blocked" ? "QrCode.import.blocked" : "QrCode.import.permission")}
      </Text>
      {request && (
        <Pressable accessibilityRole="button" onPress={request} style={styles.allow}>
          <Text style={[styles.text, { color: twColors.blueCustom[mode === "light" ? 500 : 600] }]}>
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
  // A successful scan closes the dialog, perhaps with a warning still up; its timer must not
  // outlive the component.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Each call restarts the time: after warnings at 0 and 600 ms the text goes at 1600 ms, not at
  // 1000. A code held before the camera thus gives a steady warning, without flicker.
  const warn = () => {
    setIsWarning(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsWarning(false), warningTime);
  };
  return { isWarning, warn };
}

/**
 * In allow, the negative margin cancels the padding, so the larger press area moves nothing around
 * it.
 */
const styles = StyleSheet.create({
  question: { rowGap: scale(8) },
  /** Takes presses well beyond its letters. */
  allow: { padding: scale(12), margin: -scale(12) },
  /** Readable over whatever the camera sees. */
  warning: {
    ...c.roundedMd,
    ...c.textSm,
    marginHorizontal: scale(9),
    paddingVertical: scale(6),
    backgroundColor: twColors.neutral[50],
  },
  text: { ...c.fontSemibold, ...c.textLg, ...c.textCenter, paddingHorizontal: scale(18) },
});
