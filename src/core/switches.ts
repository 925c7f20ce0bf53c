// Switches for developers, compiled in. All are off in what users get.

/** Writes what the first start, the migrations and the imports do to the console. */
export const debugLogs = false as boolean;

/** Shows a bar of live values above the tabs. */
export const debugData = false as boolean;

/** A language code, such as "fr", to speak instead of the device's language. */
export const forcedLocale = "" as string;

/** A path to open at the start instead of the new game. */
export const forcedRedirection = "" as string;
