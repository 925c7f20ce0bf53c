/*
 * Shows the alert that the modal store holds, either as a message or as a question. The presence
 * of a confirm action alone decides which: a message closes by a press anywhere on its box, a
 * question through its two answers. Both answers go through one guard, which runs the chosen
 * action and then closes.
 */
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Shadow } from "@/components/text";
import { t } from "@/core/language";
import type { PlayerColor, ThemeMode } from "@/core/records";
import { useStoreModal } from "@/core/stores";
import { useBackButtonCloseModal, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, playerColor, sc, scale } from "@/theme";
import { DialogTitle } from "./DialogTitle";
import { useClose } from "./useClose";

/** A message that any press closes, or a question with Yes and No. */
export function Alert() {
  // Read once on mounting, so that the text and actions stay the same while the alert is open,
  // even if the store's request changes.
  const [request] = useState(() => useStoreModal.getState().propsAlert);
  const { title, subtitle, onConfirmPress, onCancelPress } = request;
  // What remains in titleColors goes to the title as it is: the outline, and a shadow only for a
  // player's colour. Without one the title uses its outline colour for both.
  const { borderColor, backgroundColor, color, ...titleColors } = alertColors(useMode(), request.color);
  const close = useClose();
  // A ref changes at once, where state would wait for the next render and let a quick second press
  // through.
  const isAnswered = useRef(false);
  useBackButtonCloseModal();

  // The first answer wins: after Yes, a press on No does nothing. The action runs before the
  // closing, and without a cancel action No just closes.
  const answer = (action?: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    action?.();
    close();
  };

  const isQuestion = onConfirmPress !== undefined;
  return (
    <View style={styles.place}>
      <Shadow borderRadius={borderRadius} shadowOffset={shadowOffset} />
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={isQuestion ? undefined : close}
        style={[styles.box, { borderColor, backgroundColor, cursor: isQuestion ? "auto" : "pointer" }]}
      >
        <DialogTitle title={title} {...titleColors} />
        {subtitle ? (
          <Text style={[styles.subtitle, { color, marginBottom: scale(isQuestion ? 8 : 5) }]}>
            {subtitle}
          </Text>
        ) : null}
        {isQuestion && (
          <View style={styles.answers}>
            <Answer text={t("Modal.Yes")} color={color} onPress={answer(onConfirmPress)} />
            <Text style={[styles.answer, { color }]}>/</Text>
            <Answer text={t("Modal.No")} color={color} onPress={answer(onCancelPress)} />
          </View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * Each answer is a button of its own, because the box around them has no press action while it
 * asks.
 */
function Answer({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={text} onPress={onPress} style={styles.button}>
      <Text style={[styles.answer, { color }]}>{text}</Text>
    </Pressable>
  );
}

function alertColors(mode: ThemeMode, color?: string) {
  const { borderBlack, textWhite, textBlack, modalAlertBackground, modalAlertOutline } = colors[mode];
  if (!color) {
    return {
      borderColor: borderBlack,
      backgroundColor: modalAlertBackground,
      color: textBlack,
      colorOutline: modalAlertOutline,
    };
  }
  // The request's colour is typed as any string but has to name a player's colour here. For
  // "black" the text turns white, for the others it is black.
  const family = color as PlayerColor;
  return {
    borderColor: borderBlack,
    backgroundColor: playerColor(mode, family),
    color: color === "black" ? textWhite : textBlack,
    colorOutline: playerColor(mode, family, "Outline"),
    colorShadow: playerColor(mode, family, "Shadow"),
  };
}

const { borderRadius, borderWidth, shadowOffset } = sc.buttonWide;
/** The answers take presses well beyond their letters. */
const roomAround = scale(12);

/**
 * The padding of the answers is undone by an equal negative margin, so their press area grows by
 * 12 scaled units above and below while the row keeps its height.
 */
const styles = StyleSheet.create({
  place: { width: "90%" },
  box: {
    ...c.px18,
    ...c.py14,
    alignItems: "center",
    rowGap: scale(10),
    borderWidth,
    borderRadius,
  },
  subtitle: { ...c.fontMedium, ...c.text3Xl, ...c.textCenter },
  answers: { flexDirection: "row", alignItems: "center", width: "100%", maxWidth: scale(160) },
  button: { flex: 1, paddingVertical: roomAround, marginVertical: -roomAround },
  answer: { ...c.fontSemibold, ...c.text3Xl, ...c.textCenter },
});
