import { scale } from "@/theme";

/** The smallest card on which everything has the size that it was designed with. */
export const heightDesigned = scale(64);
export const widthDesigned = scale(350);

/** Of a card, as shares of the screen. */
export const columns = {
  guest: { left: 0.05, width: 0.2 },
  counts: { left: 0.25, width: 0.47 },
  points: { left: 0.72, width: 0.11 },
  total: { left: 0.83, width: 0.17 },
};
