import type {OpenRecord} from '@/core/types/records';

const isObject = (value: unknown): value is OpenRecord => typeof value === 'object' && value !== null;

/**
 * Serialises a value for the engine or for storage. Values that JSON doesn't support become objects with their type
 * under the key "#". Lists for which `getListNumber` returns a number are replaced by such an object with the number.
 */
export const serializeForEngine = (
  source: unknown,
  getListNumber: (list: readonly unknown[]) => number | undefined,
): string =>
  JSON.stringify([source], function (this: OpenRecord, key: string) {
    const value = this[key];
    if (value === undefined || typeof value === 'function') return {'#': 'nothing'};
    if (value instanceof Date) return {'#': 'date', value: String(value.getTime())};
    if (typeof value === 'number' && !Number.isFinite(value)) return {'#': 'number', value: String(value)};
    const number = Array.isArray(value) ? getListNumber(value) : undefined;
    return number === undefined ? value : {'#': 'list', value: number};
  });

/**
 * Serialises a table whose rows have the same keys and contain only non-empty strings without line breaks, such as the
 * postcode table. The engine reads this format in half the time. `texts` has one line per string; an empty line repeats
 * the string of the previous row. Returns `undefined` for other lists.
 */
export function serializeTable(rows: readonly unknown[]): [texts: string, keys: string] | undefined {
  const keys = Object.keys(Object(rows[0]));
  const texts: string[] = [];
  let previous: OpenRecord = {};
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
        Object.entries(value).flatMap(([key, held]) => (key === '__proto__' ? [] : [[key, deserialize(held)]])),
      );
  }
}
