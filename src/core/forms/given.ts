/** The entries of a list that the server sent. It may send null in place of the list or of an entry. */
export const toList = <T>(list: readonly (T | null)[] | null | undefined): T[] =>
  (list ?? []).filter((entry): entry is T => entry !== null && entry !== undefined);

/** A record without the entries that hold null, so that those count as absent. */
export const withoutNulls = <T extends object>(record: T): T =>
  Object.values(record).includes(null)
    ? (Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as T)
    : record;

/** Whether a mark of the server is set, which may be a number or a text. */
export const isSet = (mark: unknown) => Boolean(mark) && mark !== '0' && mark !== 'false';
