const twoDigits = (value: number) => String(value).padStart(2, "0");

/** Seconds as players read them: 0:05, 10:00, 1:05:03, and -0:05 past a timer's end. */
export function clockText(time: number): string {
  const total = Math.abs(time);
  const hours = Math.floor(total / 3600);
  const minutes = Math.floor(total / 60) % 60;
  const upToMinutes = hours > 0 ? `${hours}:${twoDigits(minutes)}` : `${minutes}`;
  return `${time < 0 ? "-" : ""}${upToMinutes}:${twoDigits(total % 60)}`;
}
