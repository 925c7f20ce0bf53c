/*
 * Shows the banner of a running game, two lines of text on a coloured ground. It stretches in when
 * mounted and fades out when removed, so whoever renders it switches it on and off by mounting it.
 */
import { StyleSheet, View } from "react-native";
import Animated, { Easing, FadeOut, StretchInX } from "react-native-reanimated";
import { t } from "@/core/language";
import { useDimensions, useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, u } from "@/theme";
import { useSheet } from "../sheet";

/**
 * In milliseconds, for both directions. The animations are built once here and shared by all
 * renders.
 */
const duration = 200;
const stretchIn = StretchInX.duration(duration).easing(Easing.inOut(Easing.ease));
const fadeOut = FadeOut.duration(duration).easing(Easing.ease);

/** Tells that the game's time runs, and how to stop it; screen readers hear it from the button over it. */
export function GameStatusMessage() {
  const theme = colors[useMode()];
  const { look } = useSheet();
  const { heightGameStatus, paddingScreenContainer, widthScreen } = useDimensions();
  // Both texts get the screen's width less the padding on either side: 400 points with a padding
  // of 10 leave 380.
  const line = { color: theme.textWhite, width: widthScreen - 2 * paddingScreenContainer };

  // Put together while rendering, so the text is looked up anew each time.
  const title = `- ${t("counter.GameInProgress")} -`;
  return (
    <Animated.View
      entering={stretchIn}
      exiting={fadeOut}
      style={[u.zHeader, { height: heightGameStatus, backgroundColor: look.backgroundColor?.gameStatus }]}
    >
      <View
        aria-hidden
        style={[
          styles.message,
          { height: heightGameStatus - paddingScreenContainer / 2, backgroundColor: theme.gameStatusMessage },
        ]}
      >
        <FittedText style={[c.fontBold, c.textBase, c.textCenter, line]}>{title}</FittedText>
        <FittedText style={[c.fontSemibold, c.textSm, c.textCenter, line]}>
          {t("counter.SwipeDownToStopTimer")}
        </FittedText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ message: { ...u.z10, ...u.centerContent } });
