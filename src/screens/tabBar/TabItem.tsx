/*
 * Draws a tab's icon and label and opens its screen when pressed. The path decides through
 * tabRules whether the tab is lit, the current game whether it can be pressed, and both together
 * with the mode give the one colour that icon and label share. Sizes depend on where the tab
 * stands, which useTabBar tells.
 */
import { router, usePathname } from "expo-router";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreCounter } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { largeFrom, readable } from "@/scoresheet/style/readable";
import { useCurrentSheet, useScoreSheets } from "@/scoresheet/useScoreSheets";
import { c, colors, scale, type VisibleTab } from "@/theme";
import { isActive, isDisabled, isShown } from "./tabRules";
import { useTabBar } from "./useTabBar";

/** One tab: in the tab bar, or in the row that scrolls below the player cards. */
export function TabItem({ tab }: { tab: VisibleTab }) {
  const { slug, width, height, viewBox } = tab;
  const path = usePathname();
  const mode = useMode();
  const { heightTabBar, widthScreen } = useDimensions();
  const { tabBarIsSticky } = useTabBar();
  const sheet = useCurrentSheet();
  // Worked out inside the selector, so a new score redraws the tab only when the answer changes.
  const disabled = useStoreCounter((state) => isDisabled(slug, state.currentGame, sheet?.noCharts));

  const active = isActive(slug, path);
  const sheets = useScoreSheets(!!sheet);
  // Only the counter tab takes the colour of the game's sheet. Until the sheets are there, or when
  // the sheet names no colour for this mode, the usual active colour serves.
  const sheetColor = slug === "counter" && sheet && sheets?.gameSheets[sheet.slug]?.style.tab?.[mode];
  const { background, text, tabBarBackground, tabBarActive, tabBarInactive, tabBarDisabled } = colors[mode];
  // Some games have a colour too near to the bar's own; for greys it is the colour of letters.
  const activeColor = sheetColor
    ? readable(sheetColor, [background, tabBarBackground], largeFrom, text)
    : tabBarActive;
  // Matters only while the tab isn't active: a lit tab keeps its active colour even when disabled.
  const inactiveColor = disabled ? tabBarDisabled : tabBarInactive;
  const color = active ? activeColor : inactiveColor;

  const openScreen = () => {
    // Asks isShown, not isActive: on /modifyGame/5d3 the history tab is lit, yet a press must
    // still lead to /history.
    if (isShown(slug, path)) return;
    handleHaptics();
    router.navigate(`/(tabs)/${slug}`);
  };

  return (
    <Pressable
      role="tab"
      aria-label={t(`tabs.${slug}`)}
      aria-selected={active}
      disabled={disabled}
      onPress={openScreen}
      style={[styles.item, { height: heightTabBar, width: tabBarIsSticky ? 0.2 * widthScreen : "100%" }]}
    >
      <View style={[styles.content, { width: tabBarIsSticky ? 0.172 * widthScreen : "100%" }]}>
        <Svg width={scale(width)} height={scale(height)} viewBox={viewBox}>
          {(active ? tab.Paths : tab.PathsOutline).map(({ d, transform }) => (
            <Path key={d} d={d} transform={transform || undefined} fill={color} />
          ))}
        </Svg>
        <FittedText aria-hidden style={[c.fontMedium, styles.label, { color }]}>
          {t(`tabs.${slug}`)}
        </FittedText>
      </View>
    </Pressable>
  );
}

/**
 * In the scrolling row the widths come from the screen: at 390 wide an item takes 78 and its
 * content about 67.
 */
const styles = StyleSheet.create({
  // Shrinks by the bar's border: what reached below the screen would let browsers scroll the whole application.
  item: { flexShrink: 1, alignItems: "center", paddingTop: scale(5) },
  content: { height: "100%", alignItems: "center", rowGap: scale(1) },
  label: { flex: 1, width: "96%", textAlign: "center", fontSize: scale(9.5) },
});
