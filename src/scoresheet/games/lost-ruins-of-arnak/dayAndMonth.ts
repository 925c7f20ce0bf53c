import { capitalizeFirstLetter, latinDigits } from "@/core/language";

/** Such as "05" and "Jan". */
export function dayAndMonth(date: Date, language: string) {
  const day = new Intl.DateTimeFormat(language, { ...latinDigits, day: "2-digit" });
  const month = new Intl.DateTimeFormat(language, { ...latinDigits, month: "short" });
  // Some languages write a dot or a word after the number.
  const number = day.formatToParts(date).find(({ type }) => type === "day")!.value;
  return [number, capitalizeFirstLetter(month.format(date))];
}
