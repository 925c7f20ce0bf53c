import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useMode } from "@/hooks";
import { colors, scale, u } from "@/theme";

/** Over the whole list while its cards are drawn. */
export function Loader() {
  return (
    <View style={[u.absoluteFill, u.centerContent]}>
      <ActivityIndicator color={colors[useMode()].activityIndicator} style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({ spinner: { transform: [{ scale: scale(5) }] } });
