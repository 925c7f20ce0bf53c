/*
 * Centres one message in the room that an optional header leaves. Without a title no header is
 * drawn, and the page, which takes all free room by its flex of 1, has the message in the middle.
 */
import { StyleSheet, View } from "react-native";
import { HeaderCustom } from "@/components/header";
import { ParagraphSkia } from "@/components/text";
import { c, sg, u } from "@/theme";

/** A screen that has nothing to show yet, and says so. */
export function EmptyPage({ title, message }: { title?: string; message: string }) {
  return (
    <>
      {title && <HeaderCustom title={title} numberOfRightIcons={0} />}
      <View style={styles.page}>
        <ParagraphSkia text={message} fontSize={c.text5Xl.fontSize} origin="EmptyPage" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, ...u.centerContent, paddingHorizontal: sg.paddingScreenContainer },
});
