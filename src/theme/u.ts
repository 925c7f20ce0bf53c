import { StyleSheet } from "react-native";

export const u = StyleSheet.create({
  absoluteFill: { position: "absolute", width: "100%", height: "100%" },
  centerContent: { justifyContent: "center", alignItems: "center" },
  flexAuto: { flexGrow: 1, flexShrink: 1, flexBasis: "auto" },
  /** An invisible copy of a text, laid out only to be measured. */
  fakeText: { zIndex: -1, opacity: 0 },

  /** Tints for a view whose debugging flag is on. */
  bgRed: { backgroundColor: "#ff000055" },
  bgBlue: { backgroundColor: "#0000ff55" },

  zStatusBarFilter: { zIndex: 5 },
  zHeaderShadow: { zIndex: 10 },
  z10: { zIndex: 10 },
  zHeader: { zIndex: 50 },
  zTooltip: { zIndex: 60 },
  zModal: { zIndex: 100 },
  zToast: { zIndex: 200 },
  zKeyboardToolBar: { zIndex: 200 },
});
