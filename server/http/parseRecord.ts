/**
 * Returns a record or list from a request. Parses JSON strings, which multipart forms contain instead of records.
 * Returns `fallback` if the value is missing or can't be parsed.
 */
export function parseRecord<T>(value: unknown, fallback: T): T {
  if (typeof value !== 'string') return (value as T) ?? fallback;
  try {
    return JSON.parse(value) as T;
  } catch {
    return fallback;
  }
}
