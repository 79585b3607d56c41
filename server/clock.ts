let offset = 0;

/** Returns the mock server's current time, which tests can change. */
export const now = () => new Date(Date.now() + offset);

export const setNow = (time?: Date) => {
  offset = time ? time.getTime() - Date.now() : 0;
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Returns the date that is `days` after `from`, as "YYYY-MM-DD". By default, returns today's date. */
export function day(days = 0, from = now()): string {
  const date = new Date(from.getFullYear(), from.getMonth(), from.getDate() + days);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

/** Returns the number of days since a "YYYY-MM-DD" date, or a negative number for a future date. */
export const daysSince = (date: string) => Math.round((Date.parse(day()) - Date.parse(date)) / 86_400_000);

/** Returns the time as "HH:mm:ss". */
export const timeOfDay = (date = now()) =>
  `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}:${twoDigits(date.getSeconds())}`;

/** Returns date and time as "YYYY-MM-DD HH:mm:ss". */
export const stamp = (date = now()) => `${day(0, date)} ${timeOfDay(date)}`;

/** Returns the time `minutes` ago, or a future time for a negative number. */
export const ago = (minutes: number) => new Date(now().getTime() - minutes * 60_000);
