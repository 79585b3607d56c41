/**
 * Returns a list from the server without its `null` entries. Returns an empty list if the server sent something else
 * instead, such as `null` or an empty string.
 */
export const toList = <T>(list: readonly (T | null)[] | '' | null | undefined): T[] =>
  Array.isArray(list) ? list.filter((entry): entry is T => entry !== null && entry !== undefined) : [];

/** Returns the record without its `null` values, so that they are treated as missing. */
export const withoutNulls = <T extends object>(record: T) =>
  (Object.values(record).includes(null)
    ? Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null))
    : record) as {[Key in keyof T]: Exclude<T[Key], null>};

/** Returns the record without its `null` values and empty strings, so that they don't override known values. */
export const withoutBlanks = <T extends object>(record: T): Partial<{[Key in keyof T]: Exclude<T[Key], null>}> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null && value !== '')) as typeof record;

/** Whether a flag from the server is set. The server sends flags as booleans, numbers or strings. */
export const isSet = (flag: unknown) => Boolean(flag) && flag !== '0' && flag !== 'false';
