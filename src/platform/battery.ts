/*
 * Reads the battery through expo-battery's hook and reduces it to three values; a full battery's
 * separate state counts as not charging.
 */
import { BatteryState, usePowerState } from "expo-battery";

export type Battery = {
  /** From 0 to 1, or -1 where the device doesn't tell. */
  level: number;
  isCharging: boolean;
  isLowPower: boolean;
};

export function useBattery(): Battery {
  const { batteryLevel, batteryState, lowPowerMode } = usePowerState();
  return {
    level: batteryLevel,
    isCharging: batteryState === BatteryState.CHARGING,
    isLowPower: lowPowerMode,
  };
}
