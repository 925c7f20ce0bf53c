import type { ReactNode } from "react";
import { View } from "react-native";
import { c } from "@/theme";

/** Joined buttons in one row. */
export const ButtonRow = ({ children }: { children: ReactNode }) => <View style={c.flexRow}>{children}</View>;
