/*
 * Shows one game as a code that another device can scan. The game comes from the modal store's
 * `propsQrCode`; `Code` turns it into a string with `stringQrCode` and that into a vector path
 * with `qrDrawing`. Without a game the component draws nothing and closes the modal.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { useStoreModal } from "@/core/stores";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, scale, sg } from "@/theme";
import { GameDate, GameSummary } from "../card/GameSummary";
import { stringQrCode } from "../compact";
import { qrDrawing } from "./qrDrawing";
import { ShareDialog, shareStyles, useSquareSide } from "./ShareDialog";

/** A game's code, for another device to scan. */
export function QrCode() {
  // Read once on mount and not subscribed to, so a later change of the store's props cannot swap
  // or empty the code while it is on show.
  const [game] = useState(() => useStoreModal.getState().propsQrCode?.game);
  // Closing changes a store that other components listen to, so it waits for an effect instead of
  // happening during the render.
  useEffect(() => {
    if (!game) useStoreModal.getState().closeModal();
  }, [game]);
  if (!game) return null;

  return (
    <ShareDialog
      title={t("QrCode.export.title")}
      square={<Code game={game} />}
      hint={t("QrCode.export.tutorial")}
    >
      <View style={styles.summary}>
        <View style={c.flexRow}>
          <GameDate game={game} />
        </View>
        <GameSummary game={game} />
      </View>
    </ShareDialog>
  );
}

function Code({ game }: { game: GameRecord }) {
  const side = useSquareSide();
  const { textBlack } = colors[useMode()];
  const drawing = qrDrawing(stringQrCode(game));
  // `qrDrawing` can come back without a drawing; the user then reads a message in place of the
  // code.
  if (!drawing) {
    return (
      <Text style={[shareStyles.subtitle, { color: textBlack }]}>
        {t("Modal.subtitle.UnableToShareGames")}
      </Text>
    );
  }
  // The view box is measured in the drawing's own units, so the path scales to any side. White and
  // black are fixed in both colour modes to keep the contrast a scanner needs.
  return (
    <View style={[shareStyles.square, { width: side, height: side }]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${drawing.size} ${drawing.size}`}>
        <Rect width={drawing.size} height={drawing.size} fill="#fff" />
        <Path d={drawing.path} fill="#000" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    marginTop: scale(8),
    marginBottom: scale(14),
    paddingTop: scale(6),
    paddingBottom: scale(10),
    borderTopWidth: sg.borderWidth.sm,
    borderBottomWidth: sg.borderWidth.sm,
  },
});
