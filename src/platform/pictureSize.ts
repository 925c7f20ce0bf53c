import { Image, type ImageSourcePropType } from "react-native";
import type { Size } from "./screen";

/** The proportions of a picture that comes with the application. */
export function sizeOfPicture(picture: ImageSourcePropType): Size {
  // Jest loads pictures without their sizes: there they are square.
  const { width = 1, height = 1 } = Image.resolveAssetSource(picture);
  return { width, height };
}
