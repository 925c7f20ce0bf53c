import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { DialogTitle } from "@/components/dialogs";
import { useClose } from "@/components/dialogs/useClose";
import { Shadow } from "@/components/text";
import { useBackButtonCloseModal, useDimensions, useMode, useOrientation } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, sc, scale } from "@/theme";

type ShareDialogProps = {
  title: string;
  /** Between the title and the square. */
  children: ReactNode;
  /** The code, or the camera's picture. */
  square: ReactNode;
  /** What to do on the other device. */
  hint?: string;
};

/** The box of the two dialogs that pass a game on; any press closes it. */
export function ShareDialog({ title, children, square, hint }: ShareDialogProps) {
  const { borderBlack, modalAlertBackground, modalAlertOutline } = colors[useMode()];
  const close = useClose();
  useBackButtonCloseModal();

  const hintText = hint && <Text style={styles.hint}>{hint}</Text>;
  return (
    <View style={styles.place}>
      <Shadow borderRadius={borderRadius} shadowOffset={shadowOffset} />
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={close}
        style={[styles.box, { borderColor: borderBlack, backgroundColor: modalAlertBackground }]}
      >
        <View style={c.itemsCenter}>
          <DialogTitle title={title} colorOutline={modalAlertOutline} />
        </View>
        {useIsLying() ? (
          <View style={styles.sideBySide}>
            <View style={c.flex1}>
              {children}
              {hintText}
            </View>
            {square}
          </View>
        ) : (
          <>
            {children}
            {square}
            {hintText}
          </>
        )}
      </Pressable>
    </View>
  );
}

const useIsLying = () => useOrientation() === "landscape";

/** The side of the dialog's square. */
export function useSquareSide() {
  const { widthScreen, heightScreen } = useDimensions();
  return useIsLying() ? 0.7 * heightScreen : 0.79 * widthScreen;
}

const { borderRadius, borderWidth, shadowOffset } = sc.buttonWide;

export const shareStyles = StyleSheet.create({
  /** The last to give way where the screen has no room for everything. */
  square: { ...c.itemsCenter, ...c.justifyCenter, alignSelf: "center", flexShrink: 1, overflow: "hidden" },
  givesWay: { flexShrink: 1000, minHeight: scale(60) },
  subtitle: {
    ...c.textCenter,
    fontFamily: sc.buttonWide.fontFamily.title,
    fontSize: sc.buttonWide.fontSize.title,
  },
});

const styles = StyleSheet.create({
  place: { width: "90%", maxHeight: "96%" },
  box: { ...c.px18, ...c.py14, flexShrink: 1, borderWidth, borderRadius },
  sideBySide: { ...c.flexRow, columnGap: scale(14), flexShrink: 1 },
  hint: { ...c.fontRobotoItalic, ...c.textLg, marginTop: scale(10) },
});
