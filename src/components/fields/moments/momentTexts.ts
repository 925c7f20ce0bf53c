/*
 * Turns a moment into two separate texts, a date and a time of day, through formatters that are
 * called as functions.
 */
import { atFirstUse } from "@/core/atFirstUse";
import { capitalizeFirstLetter, language, latinDigits } from "@/core/language";

/**
 * `parts` is spread last, so it wins over an option of the same name in `latinDigits`.
 */
const formatOf = (parts: Intl.DateTimeFormatOptions) =>
  atFirstUse(() => new Intl.DateTimeFormat(language, { ...latinDigits, ...parts }));

const day = formatOf({ day: "2-digit", month: "2-digit", year: "2-digit" });
const time = formatOf({ hour: "2-digit", minute: "2-digit" });

/** A moment as the interface language writes it. */
export const dateText = (moment: Date) => capitalizeFirstLetter(day().format(moment));
export const timeText = (moment: Date) => capitalizeFirstLetter(time().format(moment));
