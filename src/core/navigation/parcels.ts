import type {OpenRecord} from '@/core/types/records';

/**
 * Hides a route parameter that is an object or a function from React Navigation. The library warns about parameters
 * that can't be stored, such as functions, but this app doesn't store any.
 */
class Parcel {
  readonly #content: unknown;

  constructor(content: unknown) {
    this.#content = content;
  }

  open() {
    return this.#content;
  }
}

const isPlain = (value: unknown) => value === null || !['object', 'function'].includes(typeof value);

const mapValues = (params: object, change: (value: unknown) => unknown): OpenRecord =>
  Object.fromEntries(Object.entries(params).map(([key, value]) => [key, change(value)]));

/** Returns the parameters as the navigator stores them. */
export const packParams = (params: object) =>
  mapValues(params, (value) => (isPlain(value) ? value : new Parcel(value)));

const unpacked = new WeakMap<object, OpenRecord>();

/** Returns the original parameters. The result is always the same object for the same packed parameters. */
export function unpackParams(params: object): OpenRecord {
  const known = unpacked.get(params);
  if (known) return known;
  const record = mapValues(params, (value) => (value instanceof Parcel ? value.open() : value));
  unpacked.set(params, record);
  return record;
}
