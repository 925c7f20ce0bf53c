/*
 * Describes what can be changed directly on a mounted view or text field.
 */
import type { TextInput, View } from "react-native";

export type Changeable = View | TextInput | null;

export type Change = {
  /** Of a text field. */
  text?: string;
  opacity?: number;
  scale?: number;
  translate?: { x: number; y: number };
};
