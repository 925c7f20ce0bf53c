/*
 * Draws the title and lays an invisible press area over it. That area carries the id, the heading
 * role and the label by which the dialog is named, and it stays out of the tab order although a
 * press on it closes the dialog.
 */
import { Pressable, View } from "react-native";
import { ParagraphSkia } from "@/components/text";
import { sc, u } from "@/theme";
import { useClose } from "./useClose";

/** By it the dialog is named. */
export const titleId = "dialogTitle";

type DialogTitleProps = { title: string; colorOutline: string; colorShadow?: string };

/** Closes the dialog when pressed. */
export function DialogTitle({ title, colorOutline, colorShadow = colorOutline }: DialogTitleProps) {
  const close = useClose();
  return (
    <View>
      <ParagraphSkia
        text={title}
        fontSize={0.8 * sc.header.heightContent}
        origin="ModalCustom"
        colorOutline={colorOutline}
        colorShadow={colorShadow}
      />
      <Pressable
        id={titleId}
        accessibilityRole="header"
        accessibilityLabel={title}
        tabIndex={-1}
        onPress={close}
        style={u.absoluteFill}
      />
    </View>
  );
}
