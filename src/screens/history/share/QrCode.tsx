/*
 * Shows a game as a code, with its date and a summary beside it. The game comes from the modal
 * store, is packed into text by stringQrCode and drawn by qrDrawing; when the text is too long for
 * a code, an apology takes the square and the hint is dropped. Code and summary compete for the
 * same screen, and the summary yields first.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { useStoreModal } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, scale, sg } from "@/theme";
import { GameDate, GameSummary, summaryLineHeight } from "../card/GameSummary";
import { stringQrCode } from "../compact";
import { type QrDrawing, qrDrawing } from "./qrDrawing";
import { ShareDialog, shareStyles, useSquareSide } from "./ShareDialog";

/** A game's code, for another device to scan. */
export function QrCode() {
  // Read once on mounting, so the dialog keeps its game even if the store's props change while it
  // is up.
  const [game] = useState(() => useStoreModal.getState().propsQrCode?.game);
  // Closing changes a store, which must not happen during rendering, hence the effect.
  useEffect(() => {
    if (!game) useStoreModal.getState().closeModal();
  }, [game]);
  if (!game) return null;

  return <SharedGame game={game} />;
}

function SharedGame({ game }: { game: GameRecord }) {
  const { textBlack } = colors[useMode()];
  const { widthScreen, heightScreen } = useDimensions();
  const drawing = qrDrawing(stringQrCode(game));
  const apology = (
    <Text style={[shareStyles.subtitle, { color: textBlack }]}>{t("Modal.subtitle.UnableToShareGames")}</Text>
  );
  return (
    <ShareDialog
      title={t("QrCode.export.title")}
      square={drawing ? <Code {...drawing} /> : apology}
      hint={drawing && t("QrCode.export.tutorial")}
    >
      <View style={styles.summary}>
        <View style={c.flexRow}>
          <GameDate game={game} isFitted />
        </View>
        <ShortenedSummary key={`${widthScreen} ${heightScreen}`} game={game} />
      </View>
    </ShareDialog>
  );
}

/** Only the lines for which the code leaves room. */
function ShortenedSummary({ game }: { game: GameRecord }) {
  // Undefined until the first layout. The 0.1 forgives rounding: 2.95 lines of room give 3, 2.5
  // give 2. The view can shrink but not grow back, so the caller's key remounts it when the
  // screen's size changes.
  const [room, setRoom] = useState<number>();
  return (
    <View style={styles.lines} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      <GameSummary game={game} numberOfLines={room && Math.floor(room / summaryLineHeight + 0.1)} />
    </View>
  );
}

/**
 * The viewBox counts in modules, as the path does. The white ground also covers the quiet zone,
 * whatever the colour mode.
 */
function Code({ size, path }: QrDrawing) {
  const side = useSquareSide();
  return (
    <View style={[shareStyles.square, { width: side, height: side }]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${size} ${size}`}>
        <Rect width={size} height={size} fill="#fff" />
        <Path d={path} fill="#000" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    ...shareStyles.givesWay,
    marginTop: scale(8),
    marginBottom: scale(14),
    paddingTop: scale(6),
    paddingBottom: scale(10),
    borderTopWidth: sg.borderWidth.sm,
    borderBottomWidth: sg.borderWidth.sm,
  },
  lines: { flexShrink: 1, minHeight: summaryLineHeight, overflow: "hidden" },
});
