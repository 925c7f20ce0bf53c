import type { TextProps } from "react-native";
import { Text } from "./Text";

/** One line, drawn smaller where it would not fit. */
export const FittedText = (props: TextProps) => <Text numberOfLines={1} adjustsFontSizeToFit {...props} />;
