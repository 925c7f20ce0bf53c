import { capitalizeFirstLetter, language, latinDigits } from "@/core/language";

const twoDigits = "2-digit" as const;
const day = new Intl.DateTimeFormat(language, {
  ...latinDigits,
  day: twoDigits,
  month: twoDigits,
  year: twoDigits,
});
const time = new Intl.DateTimeFormat(language, { ...latinDigits, hour: twoDigits, minute: twoDigits });

/** A moment as the interface language writes it. */
export const dateText = (moment: Date) => capitalizeFirstLetter(day.format(moment));
export const timeText = (moment: Date) => capitalizeFirstLetter(time.format(moment));
