import type { ScrollView } from "react-native";

/** For the content of a scroll view: what reaches beyond its ends shows while it is pulled past them. */
export const atScrollEnds = {};

/** For a screen whose scroll view grows beyond it with the keyboard: browsers would scroll the screen, too. */
export const staysInPlace = {};

/** For a screen that is hidden: it stands at its top when it shows again. */
export const returnToTop = (scrollView: ScrollView | null) => scrollView?.scrollTo({ y: 0, animated: false });
