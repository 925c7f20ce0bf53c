/*
 * Checks that sizes grow with the shorter side up to a cap and land on whole physical pixels.
 */
import { pixelDensity, screenSize } from "@/platform/screen";
import { scale, scaleFactor } from "./scale";

test("sizes follow the shorter side of a phone and stop growing on a tablet", () => {
  expect(scaleFactor(700 / 2)).toBe(1);
  expect(scaleFactor(420)).toBeCloseTo(1.2);
  // 820 / 350 is about 2.34 and 1200 / 350 about 3.43, so both are cut to 1.4.
  expect(scaleFactor(820)).toBe(scaleFactor(1200));
});

test("every size is a whole number of pixels", () => {
  const { width, height } = screenSize();
  for (const size of [0, 1.25, 1.5, 9.5, 42, -5]) {
    const pixels = scale(size) * pixelDensity;
    expect(pixels).toBeCloseTo(Math.round(size * scaleFactor(Math.min(width, height)) * pixelDensity));
  }
});
