const rightToLeft = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/;

/** A name that is written from right to left would take the score after it, and its neighbours, along. */
export const isolated = (name: string) => (rightToLeft.test(name) ? `\u2068${name}\u2069` : name);

/** Dates in Arabic hold such marks too. */
const marks = "[\u200e\u200f\u2066-\u2069]";

export const withoutMarks = (text: string) => text.replace(new RegExp(marks, "g"), "");

/** Finds typed text, which has no marks, in a text that may have them. */
export const withMarks = (typed: string) =>
  new RegExp([...typed].map((letter) => letter.replace(/[\\^$.*+?()[\]{}|]/, "\\$&")).join(`${marks}*`), "u");
