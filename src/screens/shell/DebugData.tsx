/*
 * Shows a horizontally scrolling row of buttons when the debug switch is on, and nothing
 * otherwise. Extra buttons from the debug store come first, followed by one button for each entry
 * of the debug actions.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { debugData } from "@/core/switches";
import { useDimensions } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors, scale, u } from "@/theme";
import { debugActions } from "./debugActions";
import { useStoreDebug } from "./useStoreDebug";

/** A bar for developers that writes stored data to the console. */
export function DebugData() {
  // The bar is a component of its own so that its hooks run only when it is drawn.
  return debugData && <DataBar />;
}

function DataBar() {
  const { heightStatusBar } = useDimensions();
  const { extraButton1, extraButton2, extraButton3 } = useStoreDebug();
  // A slot without a title counts as unused and gets no button.
  const extraButtons = [extraButton1, extraButton2, extraButton3].filter(({ title }) => title !== "");
  // The name of an action is also its caption.
  const buttons = Object.entries(debugActions).map(([title, onPress]) => ({ title, onPress }));

  // Titles double as React keys, so an extra button must not repeat the title of another button.
  return (
    <View style={{ paddingTop: heightStatusBar }}>
      <ScrollView horizontal style={styles.bar} contentContainerStyle={styles.row}>
        {[...extraButtons, ...buttons].map(({ title, onPress }) => (
          <Pressable key={title} onPress={onPress} style={[styles.button, c.roundedFull, u.centerContent]}>
            <Text style={c.textSm}>{title}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 holds the bar to its height.
 */
const styles = StyleSheet.create({
  bar: { height: scale(45), flexGrow: 0 },
  row: { alignItems: "center", columnGap: scale(6), paddingHorizontal: scale(6) },
  button: { height: scale(30), paddingHorizontal: scale(12), backgroundColor: colors.light.headerBackground },
});
