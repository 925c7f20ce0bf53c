/*
 * Sizes, springs and list settings for whole screens, built from the shared measures in `sg` and
 * the component measures in `sc`. They are computed once, when the module loads, except the two
 * that depend on the theme mode and are functions for that reason.
 */
import { FadeIn, FadeOut, LinearTransition } from "react-native-reanimated";
import type { ThemeMode } from "@/core/records";
import { sc } from "./sc";
import { scale } from "./scale";
import { sg } from "./sg";

/** Measures of whole screens. */
export const sf = {
  scoreIconOpacity: (mode: ThemeMode) => (mode === "light" ? 0.6 : 0.9),
  /** The round launch button before it widens. */
  sizeRocketButton: 1.33 * sc.buttonWide.height,
  gamesScreen: {
    contentContainerStyle: {
      paddingHorizontal: sg.paddingScreenContainer,
      rowGap: sg.rowGapScrollView,
      paddingTop: sg.paddingTopScrollView,
      paddingBottom: sg.paddingBottomScrollView + sc.buttonWide.height,
    },
    layoutAnimation: LinearTransition.springify().damping(100),
    animDuration: 200,
    animTolerance: 5,
    /** Kept free between the focused field and the keyboard. */
    bottomOffset: scale(54),
  },
  header: {
    // Negative in light mode, which widens the element by three quarters of a border on each side.
    marginHorizontal: (mode: ThemeMode) => (mode === "light" ? -0.75 * sc.buttonWide.borderWidth : 0),
    paddingHorizontal: scale(10),
    columnGap: scale(3),
    sizeIcon: scale(32),
  },
  entering: FadeIn.springify().damping(100),
  exiting: FadeOut.springify().damping(100),
};
