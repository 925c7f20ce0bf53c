import type { ImageSourcePropType } from "react-native";
import type { Size } from "./screen";

/** The bundler writes it beside the picture's address. */
export function sizeOfPicture(picture: ImageSourcePropType): Size {
  const { width, height } = picture as Size;
  return { width, height };
}
