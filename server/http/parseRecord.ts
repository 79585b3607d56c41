/**
 * Returns a record or list from a request, parsed if it is a JSON string, as in multipart forms. Returns `fallback` if
 * the value is missing or can't be parsed.
 */
export function parseRecord<T>(value: unknown, fallback: T): T {
  if (typeof value !== 'string') return (value as T) ?? fallback;
  try {
    return JSON.parse(value) as T;
  } catch {
    return fallback;
  }
}
