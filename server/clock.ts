let ahead = 0;

/** The stand-in's time. Tests move it; it runs on from there. */
export const now = () => new Date(Date.now() + ahead);

export const setNow = (time?: Date) => {
  ahead = time ? time.getTime() - Date.now() : 0;
};

const two = (value: number) => String(value).padStart(2, '0');

/** "YYYY-MM-DD" of a day, by default today; `days` later when given. */
export function day(days = 0, from = now()): string {
  const date = new Date(from.getFullYear(), from.getMonth(), from.getDate() + days);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** Days from a "YYYY-MM-DD" until today; below 0 for one to come. */
export const daysSince = (date: string) => Math.round((Date.parse(day()) - Date.parse(date)) / 86_400_000);

/** "HH:mm:ss". */
export const timeOfDay = (date = now()) =>
  `${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;

/** "YYYY-MM-DD HH:mm:ss". */
export const stamp = (date = now()) => `${day(0, date)} ${timeOfDay(date)}`;

/** A moment `minutes` ago. */
export const ago = (minutes: number) => new Date(now().getTime() - minutes * 60_000);
