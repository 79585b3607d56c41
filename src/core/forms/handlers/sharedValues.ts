import type {OpenRecord} from '@/core/types/records';

const isRecord = (value: unknown): value is OpenRecord => typeof value === 'object' && value !== null;
const isPlain = (value: unknown) =>
  value === null || ['string', 'boolean'].includes(typeof value) || Number.isFinite(value);

/** Whether all rows have the same columns and hold nothing but plain values. */
function isTable(list: readonly unknown[]): boolean {
  const columns = isRecord(list[0]) && Object.keys(list[0]).join();
  return list.every(
    (row) =>
      isRecord(row) &&
      !Array.isArray(row) &&
      !(row instanceof Date) &&
      Object.keys(row).join() === columns &&
      Object.values(row).every(isPlain),
  );
}

/** A value on its way into the engine, and how many plain values and rows come with it. */
interface SharedValue {
  text: string;
  size: number;
}

/**
 * Hands the arguments of one call over, value by value, as JSON. Plain values stand for themselves, everything else is
 * a list that begins with its kind.
 */
export function sharedValues(args: readonly unknown[]): (id: number, key: string | number) => SharedValue {
  const shared: OpenRecord[] = [{...args}];

  const write = (value: unknown): unknown => {
    if (isPlain(value)) return value;
    if (typeof value === 'number') return ['number', String(value)];
    if (!isRecord(value)) return ['nothing'];
    if (value instanceof Date) return ['date', value.getTime()];
    if (Array.isArray(value) && !isTable(value)) return ['list', value.map(write)];
    const id = shared.push(value) - 1;
    return Array.isArray(value) ? ['table', id, value.length] : ['record', id, Object.keys(value)];
  };

  return (id, key) => {
    const source = shared[id];
    if (typeof key === 'number') return {text: JSON.stringify(source[key]), size: 1};
    if (Array.isArray(source)) {
      const column = Object.hasOwn(source[0], key) ? ['column', source.map((row) => row[key])] : ['nothing'];
      return {text: JSON.stringify(column), size: source.length};
    }
    const value = Object.hasOwn(source, key) ? source[key] : undefined;
    return {text: JSON.stringify(write(value)), size: Array.isArray(value) ? value.length : 1};
  };
}

/** The result of a call, out of the text that comes back. What JSON can't write stands in records that name its kind. */
export const receivedValue = (text: string): unknown => received(JSON.parse(text)[0]);

function received(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(received);
  if (!isRecord(value)) return value;
  switch (value['#']) {
    case 'nothing':
      return undefined;
    case 'date':
      return new Date(value.value ?? Number.NaN);
    case 'number':
      return Number(value.value);
    default:
      return Object.fromEntries(
        Object.entries(value).flatMap(([key, held]) => (key === '__proto__' ? [] : [[key, received(held)]])),
      );
  }
}
