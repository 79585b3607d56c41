/** A form sends records and lists as JSON texts; a JSON request sends them as they are. */
export function parsed<T>(value: unknown, otherwise: T): T {
  if (typeof value !== 'string') return (value as T) ?? otherwise;
  try {
    return JSON.parse(value) as T;
  } catch {
    return otherwise;
  }
}
