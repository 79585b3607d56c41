const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/**
 * Serialises a value for the engine or for storage. Dates, `undefined` and numbers such as `NaN` become objects with
 * their type under the key "#". If `getListNumber` returns a number for a list, only the number is serialised.
 */
export const serializeForEngine = (
  source: unknown,
  getListNumber: (list: readonly unknown[]) => number | undefined,
): string =>
  JSON.stringify([source], function (this: Record<string, unknown>, key: string) {
    const value = this[key];
    if (value === undefined || typeof value === 'function') return {'#': 'nothing'};
    if (value instanceof Date) return {'#': 'date', value: String(value.getTime())};
    if (typeof value === 'number' && !Number.isFinite(value)) return {'#': 'number', value: String(value)};
    const number = Array.isArray(value) ? getListNumber(value) : undefined;
    return number === undefined ? value : {'#': 'list', value: number};
  });

/**
 * Serialises a table of strings, such as the postcode table, in a format that the engine reads faster than JSON.
 * `texts` has one line per string. An empty line means that the string is the same as in the previous row. Returns
 * `undefined` if the rows have different keys, or contain anything but non-empty strings without line breaks.
 */
export function serializeTable(rows: readonly unknown[]): [texts: string, keys: string] | undefined {
  const keys = Object.keys(Object(rows[0]));
  const texts: string[] = [];
  let previous: Record<string, unknown> = {};
  for (const row of rows) {
    if (!isObject(row) || Array.isArray(row) || Object.keys(row).join() !== keys.join()) return undefined;
    for (const key of keys) {
      const text = row[key];
      if (typeof text !== 'string' || !text || text.includes('\n')) return undefined;
      texts.push(text === previous[key] ? '' : text);
    }
    previous = row;
  }
  return texts.length ? [texts.join('\n'), JSON.stringify(keys)] : undefined;
}

/** Parses a value that `serializeForEngine` or the engine has serialised. */
export const deserializeFromEngine = (text: string): unknown => deserialize(JSON.parse(text)[0]);

function deserialize(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(deserialize);
  if (!isObject(value)) return value;
  switch (value['#']) {
    case 'nothing':
      return undefined;
    case 'date':
      return new Date(Number(value.value));
    case 'number':
      return Number(value.value);
    default:
      return Object.fromEntries(
        Object.entries(value).flatMap(([key, nested]) => (key === '__proto__' ? [] : [[key, deserialize(nested)]])),
      );
  }
}
