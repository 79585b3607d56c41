/**
 * Returns a record or list from a request. If it is a JSON string, as in forms, parses it. Returns `otherwise` if the
 * value is missing or can't be parsed.
 */
export function parsed<T>(value: unknown, otherwise: T): T {
  if (typeof value !== 'string') return (value as T) ?? otherwise;
  try {
    return JSON.parse(value) as T;
  } catch {
    return otherwise;
  }
}
