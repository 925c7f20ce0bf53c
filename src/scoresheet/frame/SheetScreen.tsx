import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { KeyboardToolbarCustom } from "@/components/fields";
import { useKeyboardAwareScrollViewStyle, useLockOrientation } from "@/hooks";
import { KeyboardAwareScrollView, keyboardBarHeight } from "@/platform/keyboard";
import { usePullDown } from "@/platform/pullDown";
import { atScrollEnds, staysInPlace } from "@/platform/scrollEnds";
import { c } from "@/theme";
import { useSheet } from "./sheet";

/** What every score sheet stands on: an upright screen in its colour, with its keyboard's toolbar. */
export function SheetScreen({ children }: { children: ReactNode }) {
  const { look } = useSheet();
  useLockOrientation();
  return (
    <View style={[styles.screen, { backgroundColor: look.backgroundColor?.screen }]}>
      {children}
      <KeyboardToolbarCustom {...look.keyboardToolbar} />
    </View>
  );
}

type SheetScrollProps = ComponentProps<typeof KeyboardAwareScrollView> & {
  /** Of what lies over its lower end, from under which the last line is scrolled. */
  heightCovered?: number;
};

/** The part that moves: a field that is typed in stays in sight, a pull pauses the game or lets it go on. */
export function SheetScroll({ heightCovered = 0, ...props }: SheetScrollProps) {
  const { look, layout, onPull } = useSheet();
  const pullDown = usePullDown(onPull);
  const keyboardStyle = useKeyboardAwareScrollViewStyle();
  return (
    <KeyboardAwareScrollView
      {...pullDown}
      bottomOffset={Math.max(layout.bottomOffset * layout.heightLineBaseMin, keyboardBarHeight)}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={[c.flex1, { backgroundColor: look.backgroundColor?.scrollView }, keyboardStyle]}
      contentContainerStyle={[styles.content, { paddingBottom: heightCovered }]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", ...staysInPlace },
  // What reaches beyond the end must not make the sheet longer.
  content: atScrollEnds,
});
