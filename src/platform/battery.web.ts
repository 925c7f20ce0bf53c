/*
 * Follows the battery through the browser's battery manager: an effect reads it once, then again
 * at each change of level or charging. Low power is always reported as false.
 */
import { useEffect, useState } from "react";
import type { Battery } from "./battery";

type BatteryManager = EventTarget & { level: number; charging: boolean };

/**
 * Stays the answer where the browser has no such manager or its promise is rejected.
 */
const unknown: Battery = { level: -1, isCharging: false, isLowPower: false };

export function useBattery(): Battery {
  const [battery, setBattery] = useState(unknown);

  useEffect(() => {
    const { getBattery } = navigator as Navigator & { getBattery?: () => Promise<BatteryManager> };
    if (!getBattery) return;
    const isOver = new AbortController();
    getBattery.call(navigator).then(
      (manager) => {
        // The promise may settle after unmounting, when nothing should be read or listened to.
        if (isOver.signal.aborted) return;
        const read = () => setBattery({ ...unknown, level: manager.level, isCharging: manager.charging });
        read();
        manager.addEventListener("levelchange", read, { signal: isOver.signal });
        manager.addEventListener("chargingchange", read, { signal: isOver.signal });
      },
      () => {},
    );
    return () => isOver.abort();
  }, []);

  return battery;
}
