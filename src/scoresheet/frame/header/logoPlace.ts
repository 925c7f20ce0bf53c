import { StyleSheet } from "react-native";
import { scale } from "@/theme";
import type { Look } from "../../style/specificStyle";

export const sizeClearIcon = scale(11);

/** Between a logo that has given way and the edge of its cell. */
const margin = scale(2);

/** Where an icon in the corner takes more of the line's height, no corner is left beside a logo. */
const largestCorner = 0.4;

type Size = { width: number; height: number };

/** How far a picture moves within the first cell, and to what share it shrinks, to leave the clear-all icon its place. */
export function logoPlace(look: Look, cell: Size, logo: Size) {
  const icon = StyleSheet.flatten(look.refreshButtonStyles) ?? {};
  const own = StyleSheet.flatten(look.logoStyles?.(cell.height)) ?? {};
  const x = edgeOf(icon.alignItems);
  const y = edgeOf(icon.justifyContent);
  const reachX = sizeClearIcon + Number((x > 0 ? icon.paddingLeft : icon.paddingRight) ?? 0);
  const reachY = sizeClearIcon + Number((y > 0 ? icon.paddingTop : icon.paddingBottom) ?? 0);
  const isInFreeCorner = x && y && reachY <= largestCorner * cell.height;
  // With a padding its sheet has seen to it.
  if (isInFreeCorner || own.paddingTop) return { x: 0, y: 0, share: 1 };

  if (x) {
    const start = startOf(own.alignItems, cell.width, logo.width);
    const { shift, share } = giveWay({ edge: x, reach: reachX, room: cell.width, start, size: logo.width });
    return { x: shift, y: 0, share };
  }
  const lift = (look.translateYLogo ?? 0) * cell.height;
  const start = startOf(own.justifyContent, cell.height, logo.height) + lift;
  const { shift, share } = giveWay({ edge: y, reach: reachY, room: cell.height, start, size: logo.height });
  return { x: 0, y: shift, share };
}

/** 1 is the upper or left edge, -1 the lower or right one, 0 the middle. */
const edgeOf = (align?: string) => (align === "flex-start" ? 1 : align === "flex-end" ? -1 : 0);

const startOf = (align: string | undefined, room: number, size: number) =>
  ((1 - edgeOf(align)) / 2) * (room - size);

type Stretch = { edge: number; reach: number; room: number; start: number; size: number };

/** Along one side of the cell, where the icon reaches so far from its edge. */
function giveWay({ edge, reach, room, start, size }: Stretch) {
  const distance = edge > 0 ? start : room - start - size;
  if (!edge || distance >= reach) return { shift: 0, share: 1 };
  const share = Math.min(1, (room - margin - reach) / size);
  return { shift: edge * (reach - distance - ((1 - share) * size) / 2), share };
}
