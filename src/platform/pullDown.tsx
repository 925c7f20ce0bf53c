/*
 * Leaves the pull to the native refresh control; refreshing stays false, so no loading state is
 * kept.
 */
import { RefreshControl } from "react-native";
import type { UsePullDown } from "./pullDown.types";

export const usePullDown: UsePullDown = (onPull) => ({
  refreshControl: <RefreshControl refreshing={false} onRefresh={onPull} />,
});
