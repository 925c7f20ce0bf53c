import { StyleSheet } from "react-native";
import { fontStyles } from "./fontStyles";
import { scale } from "./scale";

/** Utility entries named after the style property and its value, lengths in design sizes. */
export const c = StyleSheet.create({
  absolute: { position: "absolute" },
  relative: { position: "relative" },
  inset0: { inset: 0 },
  top0: { top: 0 },
  bottom0: { bottom: 0 },
  left0: { left: 0 },
  right0: { right: 0 },

  flex1: { flex: 1 },
  flex2: { flex: 2 },
  flex3: { flex: 3 },
  flexRow: { flexDirection: "row" },
  flexCol: { flexDirection: "column" },
  itemsBaseline: { alignItems: "baseline" },
  itemsCenter: { alignItems: "center" },
  itemsEnd: { alignItems: "flex-end" },
  itemsStart: { alignItems: "flex-start" },
  justifyBetween: { justifyContent: "space-between" },
  justifyCenter: { justifyContent: "center" },
  justifyEvenly: { justifyContent: "space-evenly" },
  justifyStart: { justifyContent: "flex-start" },
  justifyEnd: { justifyContent: "flex-end" },
  selfStart: { alignSelf: "flex-start" },

  aspectSquare: { aspectRatio: 1 },
  hFull: { height: "100%" },
  h12: { height: "50%" },
  wFull: { width: "100%" },
  sizeFull: { width: "100%", height: "100%" },

  mb8: { marginBottom: scale(8) },
  mb14: { marginBottom: scale(14) },
  mt10: { marginTop: scale(10) },
  pb10: { paddingBottom: scale(10) },
  px16: { paddingHorizontal: scale(16) },
  px18: { paddingHorizontal: scale(18) },
  py6: { paddingVertical: scale(6) },
  py14: { paddingVertical: scale(14) },

  roundedXs: { borderRadius: scale(6) },
  roundedSm: { borderRadius: scale(8) },
  roundedMd: { borderRadius: scale(10) },
  roundedXl: { borderRadius: scale(14) },
  roundedFull: { borderRadius: 50 },

  textXxs: { fontSize: scale(8) },
  textSm: { fontSize: scale(12) },
  textBase: { fontSize: scale(14) },
  textLg: { fontSize: scale(16) },
  textXl: { fontSize: scale(18) },
  text3Xl: { fontSize: scale(22) },
  text5Xl: { fontSize: scale(26) },
  textCenter: { textAlign: "center" },
  textRight: { textAlign: "right" },

  ...fontStyles,
});
