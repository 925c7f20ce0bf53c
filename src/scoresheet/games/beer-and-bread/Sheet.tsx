import { StyleSheet, View } from "react-native";
import { KeyboardToolbarCustom } from "@/components/fields";
import { useDimensions, useKeyboardAwareScrollViewStyle, useLockOrientation } from "@/hooks";
import { KeyboardAwareScrollView } from "@/platform/keyboard";
import { usePullDown } from "@/platform/pullDown";
import { c } from "@/theme";
import { BackgroundImage } from "../../frame/backgrounds";
import { GameStatusMessage } from "../../frame/header/GameStatusMessage";
import { useSheet } from "../../frame/sheet";
import { Pad } from "./Pad";

/** A pad in four blocks, as wide as the screen. */
export function BeerAndBreadSheet() {
  const { look, layout, onPull } = useSheet();
  const { heightScreen, heightBottom, heightStatusBar, heightGameStatus } = useDimensions();
  const pullDown = usePullDown(onPull);
  const keyboardStyle = useKeyboardAwareScrollViewStyle();
  useLockOrientation();
  const top = heightStatusBar + (layout.status ? heightGameStatus : 0);

  return (
    <View style={[styles.screen, { backgroundColor: look.backgroundColor?.screen }]}>
      <BackgroundImage />
      <View style={[styles.banner, { top: heightStatusBar }]}>{layout.status && <GameStatusMessage />}</View>
      <KeyboardAwareScrollView
        {...pullDown}
        bottomOffset={layout.bottomOffset * layout.heightLineBaseMin}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={[c.flex1, keyboardStyle]}
        contentContainerStyle={{ paddingTop: top }}
      >
        <Pad height={heightScreen - heightBottom - top} />
      </KeyboardAwareScrollView>
      <KeyboardToolbarCustom {...look.keyboardToolbar} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden" },
  banner: { position: "absolute", width: "100%" },
});
