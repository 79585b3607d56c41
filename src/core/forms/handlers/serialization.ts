import type {OpenRecord} from '@/core/types/records';

const isObject = (value: unknown): value is OpenRecord => typeof value === 'object' && value !== null;

/**
 * Writes a value for the engine. What JSON doesn't hold stands in records that name its kind under "#", and so do the
 * lists that the engine knows already by a number.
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
 * Writes rows that hold nothing but texts under the same keys, as those of the postal table do: the texts line by line,
 * where an empty one repeats that of the row before, and the keys. The engine reads them in half the time.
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

/** The result of a call, out of the text that comes back, which is written in the same way. */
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
