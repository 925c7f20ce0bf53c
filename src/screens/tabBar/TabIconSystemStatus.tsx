/*
 * Stacks the current time over the battery's glyph and percentage, in the colour of an inactive
 * tab.
 */
import { StyleSheet, View } from "react-native";
import { useCurrentTime, useMode } from "@/hooks";
import { useBattery } from "@/platform/battery";
import { Text } from "@/platform/Text";
import { c, colors, scale } from "@/theme";
import { BatteryIcon } from "./BatteryIcon";

/** The time and the battery, which a phone lying on its side doesn't show. */
export function TabIconSystemStatus() {
  const time = useCurrentTime();
  // A negative level leaves out the battery row, and the time stands alone. The percentage is
  // rounded while the glyph steps down to full tens: 0.58 shows 58% beside "battery-50".
  const battery = useBattery();
  const text = [c.fontMedium, styles.text, { color: colors[useMode()].tabBarInactive }];

  return (
    <View style={styles.column}>
      <Text style={text}>{time}</Text>
      {battery.level >= 0 && (
        <View style={[c.flexRow, c.itemsBaseline, c.justifyCenter]}>
          <BatteryIcon battery={battery} />
          <Text style={text}>
            {Math.round(battery.level * 100)}
            <Text style={styles.percent}>%</Text>
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: "100%", alignItems: "center", transform: [{ translateY: -scale(1.5) }] },
  text: { fontSize: scale(12) },
  percent: { fontSize: scale(13) },
});
