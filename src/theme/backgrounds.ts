/*
 * Lists the background patterns by slug, each with its path and the height of the box it is drawn
 * in. The paths themselves are kept in the patterns module.
 */
import type { BackgroundSlug } from "@/core/records";
import * as patterns from "./patterns";

/** A background pattern: one filled path in a box 100 wide. */
export type BackgroundEntry = { slug: BackgroundSlug; heightViewBox: number; path: string };

/**
 * Each height belongs to its path: 153 beside the width of 100 makes a box 1.53 times as tall as
 * wide.
 */
export const backgrounds: BackgroundEntry[] = [
  { slug: "adventures", heightViewBox: 153, path: patterns.adventures },
  { slug: "arrows", heightViewBox: 100, path: patterns.arrows },
  { slug: "butterflies", heightViewBox: 100, path: patterns.butterflies },
  { slug: "civilization", heightViewBox: 155, path: patterns.civilization },
  { slug: "fruits", heightViewBox: 143, path: patterns.fruits },
  { slug: "futuristic", heightViewBox: 155, path: patterns.futuristic },
  { slug: "leaves", heightViewBox: 100, path: patterns.leaves },
  { slug: "medieval", heightViewBox: 152, path: patterns.medieval },
  { slug: "monsters", heightViewBox: 114, path: patterns.monsters },
  { slug: "random", heightViewBox: 100, path: "" },
  { slug: "school", heightViewBox: 101, path: patterns.school },
];
