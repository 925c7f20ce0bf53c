/** Short codes for values, and back; a value without a code becomes null, which no reader accepts. */
const codes = <Value extends string, Code extends string | number>(table: Record<Value, Code>) => {
  const toCode = new Map(Object.entries(table) as [string, Code][]);
  // Each code must stand for one value: if two shared a code, the later would win on reading.
  const toValue = new Map(Array.from(toCode, ([value, code]) => [code, value as Value]));
  return {
    write: (value: unknown) => toCode.get(value as string) ?? null,
    read: (code: unknown) => toValue.get(code as Code),
  };
};

export const colorCodes = codes({
  black: 0,
  blue: 1,
  brown: 2,
  gray: 3,
  green: 4,
  orange: 5,
  pink: 6,
  purple: 7,
  red: 8,
  teal: 9,
  yellow: 10,
  white: 11,
});

const clocks = codes({
  instantStopwatch: "iS",
  continuousStopwatch: "cS",
  continuousTimer: "cT",
  instantTimer: "iT",
});

/**
 * Other texts go through as they are, so one that already is a code, such as "iS", keeps its
 * meaning.
 */
export const clockCodes = { ...clocks, write: (value: unknown) => clocks.write(value) ?? value };

const displayOrderCodes = codes({ standard: 0, ranking: 1, reverseRanking: 2 });
export const { write: displayOrderToNum, read: numToDisplayOrder } = displayOrderCodes;

export const booleanCodes = {
  write: (value: unknown) => Number(!!value),
  // The number 1 alone reads as true; anything else gives false.
  read: (code: unknown) => code === 1,
};

/** An id without its hyphens. */
export const uuidCodes = {
  write: (uuid: unknown) => String(uuid).replaceAll("-", ""),
  // Text of fewer than 32 characters does not match and stays as it is, for the game schema to
  // refuse; what follows the 32nd is dropped.
  read: (code: unknown) => String(code).replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*$/s, "$1-$2-$3-$4-$5"),
};

/** A date in whole seconds. */
export const dateCodes = {
  // Milliseconds are lost: 10:00:00.900 comes back as 10:00:00.
  write: (text: string) => Math.floor(Date.parse(text) / 1000),
  read: (seconds: number) => new Date(seconds * 1000).toUTCString(),
};
