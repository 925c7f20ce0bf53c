/*
 * Centres a heading in the current mode's text colour; the top padding keeps the status bar's
 * height out of the space in which it is centred.
 */
import { View } from "react-native";
import { useDimensions, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, u } from "@/theme";

/** Stands behind a route whose screen is still to come. */
export function EmptyPage({ title }: { title: string }) {
  const { heightStatusBar } = useDimensions();
  return (
    <View style={[c.flex1, u.centerContent, { paddingTop: heightStatusBar }]}>
      <Text role="heading" style={[c.fontBlack, c.text5Xl, { color: colors[useMode()].text }]}>
        {title}
      </Text>
    </View>
  );
}
