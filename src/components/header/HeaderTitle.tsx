/*
 * Draws a screen's title on one line of the header. The box takes the space left in the row, while
 * the letters are held to `widthTitle`, which `HeaderCustom` calculates. `TextSkia` also gets a
 * smallest font scale of 0.7 and an ellipsis for titles that don't fit.
 */
import { StyleSheet, View } from "react-native";
import { TextSkia } from "@/components/text";
import { useMode } from "@/hooks";
import { colors, sc, u } from "@/theme";

type HeaderTitleProps = {
  title?: string;
  /** The room for the letters. */
  widthTitle: number;
  OnPressTitleOrLogo?: () => void;
  backgroundDebug?: boolean;
};

export function HeaderTitle({
  title = "",
  widthTitle,
  OnPressTitleOrLogo,
  backgroundDebug,
}: HeaderTitleProps) {
  const { headerTitleOutline, headerTitleShadow, textWhite } = colors[useMode()];
  return (
    <View style={[styles.title, backgroundDebug && u.bgRed]}>
      <TextSkia
        text={title}
        ellipsis="..."
        widthContainer={widthTitle}
        minimumFontScale={0.7}
        height={heightContent}
        color={textWhite}
        colorOutline={headerTitleOutline}
        colorShadow={headerTitleShadow}
        onPress={OnPressTitleOrLogo}
        accessibilityLabel={title}
        accessibilityRole="header"
      />
    </View>
  );
}

const { heightContent } = sc.header;

/**
 * `flex: 1` holds the right buttons at the edge even when the title is missing and its text is
 * empty.
 */
const styles = StyleSheet.create({ title: { flex: 1, height: heightContent, justifyContent: "center" } });
