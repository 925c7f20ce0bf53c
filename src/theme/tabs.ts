import { type TabIconPath, tabIcons } from "./tabIcons";

export type TabIcon = {
  /** The icon's box in design sizes. */
  width: number;
  height: number;
  viewBox: string;
  /** Filled, for the active tab. */
  Paths: TabIconPath[];
  PathsOutline: TabIconPath[];
};

export type VisibleTabSlug = keyof typeof tabIcons;
type HiddenTabSlug = "index" | "modifyGame" | "recreateGame" | "defaultSettings" | "defaultPlayers";

export type VisibleTab = TabIcon & { slug: VisibleTabSlug; href?: undefined };
/** One screen of the tab group; a null `href` keeps it out of the tab bar. */
export type TabEntry = VisibleTab | { slug: HiddenTabSlug; href: null };

const box = { width: 22, height: 21, viewBox: "0 0 24 24" };

export const visibleTabs: VisibleTab[] = [
  { slug: "newGame", ...box, ...tabIcons.newGame },
  { slug: "counter", width: 27, height: 21, viewBox: "0 0 30 24", ...tabIcons.counter },
  { slug: "charts", ...box, ...tabIcons.charts },
  { slug: "history", ...box, ...tabIcons.history },
  { slug: "settings", ...box, ...tabIcons.settings },
];

export const tabs: TabEntry[] = [
  ...visibleTabs,
  { slug: "index", href: null },
  { slug: "modifyGame", href: null },
  { slug: "recreateGame", href: null },
  { slug: "defaultSettings", href: null },
  { slug: "defaultPlayers", href: null },
];
