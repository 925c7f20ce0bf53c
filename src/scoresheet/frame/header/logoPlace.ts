import { StyleSheet } from "react-native";
import { scale } from "@/theme";
import type { Look } from "../../style/specificStyle";

export const sizeClearIcon = scale(11);

/** Where an icon in the corner takes more of the line's height, no corner is left beside a logo. */
const largestCorner = 0.45;

type Size = { width: number; height: number };

/** How far a picture moves within the first cell, and to what share it shrinks, to leave the clear-all icon its place. */
export function logoPlace(look: Look, cell: Size, logo: Size) {
  const icon = StyleSheet.flatten(look.refreshButtonStyles) ?? {};
  const own = StyleSheet.flatten(look.logoStyles?.(cell.height)) ?? {};
  const across = side(icon.alignItems, [icon.paddingLeft, icon.paddingRight], cell.width);
  const down = side(icon.justifyContent, [icon.paddingTop, icon.paddingBottom], cell.height);
  const isInFreeCorner = across.edge && down.edge && down.reach <= largestCorner * cell.height;
  // With a padding its sheet has seen to it.
  if (isInFreeCorner || own.paddingTop || own.paddingBottom) return { x: 0, y: 0, share: 1 };

  // Clear of the line below the cell.
  const margin = scale(2) + Math.max(look.thickness ?? 0, look.thicknessLarge ?? 0);
  const drawn = drawnBy(look, cell.height);
  const picture = (startOfBox: number, sizeOfBox: number, moved: number) => {
    const size = drawn.scale * sizeOfBox;
    return { start: startOfBox + (sizeOfBox - size) / 2 + moved, size, moved };
  };
  if (across.edge) {
    const start = startOf(own.alignItems, cell.width, logo.width);
    const { shift, share } = giveWay(across, picture(start, logo.width, drawn.x), margin);
    return { x: shift, y: 0, share };
  }
  const lift = (look.translateYLogo ?? 0) * cell.height;
  const start = startOf(own.justifyContent, cell.height, logo.height) + lift;
  const { shift, share } = giveWay(down, picture(start, logo.height, drawn.y), margin);
  return { x: 0, y: shift, share };
}

/** How far a sheet moves its picture itself, and to what share it shrinks it. */
function drawnBy(look: Look, height: number) {
  const { transform } = StyleSheet.flatten(look.logoImageStyles?.(height)) ?? {};
  const steps = Array.isArray(transform) ? transform : [];
  const { translateX = 0, translateY = 0, scale = 1 } = Object.assign({}, ...steps);
  return { x: translateX, y: translateY, scale };
}

/** 1 is the upper or left edge, -1 the lower or right one, 0 the middle. */
const edgeOf = (align?: string) => (align === "flex-start" ? 1 : align === "flex-end" ? -1 : 0);

/** One side of the cell, and how far the icon reaches along it from its edge. */
function side(align: string | undefined, [first, last]: unknown[], room: number) {
  const edge = edgeOf(align);
  return { edge, room, reach: sizeClearIcon + Number((edge > 0 ? first : last) ?? 0) };
}

const startOf = (align: string | undefined, room: number, size: number) =>
  ((1 - edgeOf(align)) / 2) * (room - size);

type Picture = { start: number; size: number; moved: number };

/** Along that side, for a picture that begins at `start`. */
function giveWay(
  { edge, room, reach }: ReturnType<typeof side>,
  { start, size, moved }: Picture,
  margin: number,
) {
  const distance = edge > 0 ? start : room - start - size;
  if (!edge || distance >= reach) return { shift: 0, share: 1 };
  // A line that is hardly higher than the icon is left to it.
  const share = Math.min(1, Math.max(0, room - margin - reach) / size);
  // It shrinks around the place that its sheet has moved it from.
  return { shift: edge * (reach - distance - ((1 - share) * size) / 2) + (1 - share) * moved, share };
}
