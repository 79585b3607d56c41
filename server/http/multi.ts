/**
 * Returns a record or list from a request: forms send it as a JSON string, JSON requests as it is. Returns `otherwise`
 * if the value is missing or can't be parsed.
 */
export function parsed<T>(value: unknown, otherwise: T): T {
  if (typeof value !== 'string') return (value as T) ?? otherwise;
  try {
    return JSON.parse(value) as T;
  } catch {
    return otherwise;
  }
}
