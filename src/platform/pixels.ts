import { PixelRatio } from "react-native";

/** Physical pixels per layout point. */
export const pixelDensity = PixelRatio.get();

/** The nearest size that is a whole number of physical pixels. */
export const roundToPixel = (size: number) => Math.round(size * pixelDensity) / pixelDensity;
