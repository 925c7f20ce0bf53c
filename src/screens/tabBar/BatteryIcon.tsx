/*
 * Draws the battery as a glyph for its charge, in a colour of its own in low power mode.
 */
import { Icon } from "@/components/text/Icon";
import { useMode } from "@/hooks";
import type { Battery } from "@/platform/battery";
import { colors, scale } from "@/theme";

const glyphs = [
  "battery-alert",
  "battery-10",
  "battery-20",
  "battery-30",
  "battery-40",
  "battery-50",
  "battery-60",
  "battery-70",
  "battery-80",
  "battery-90",
  "battery",
] as const;

/**
 * A level of 0.57 gives index 5, "battery-50"; 1 gives 10, the full one. The level mustn't be
 * negative, which TabIconSystemStatus checks first.
 */
const batteryGlyph = ({ isCharging, level }: Battery) =>
  isCharging ? "battery-charging" : glyphs[Math.min(Math.floor(level * 10), 10)]!;

export function BatteryIcon({ battery }: { battery: Battery }) {
  const { batteryIconLowPower, tabBarInactive } = colors[useMode()];
  const color = battery.isLowPower ? batteryIconLowPower : tabBarInactive;
  return <Icon name={batteryGlyph(battery)} size={scale(13)} color={color} />;
}
