import type {OpenRecord} from '@/core/types/records';

/**
 * A wrapper for route parameters that are objects or functions. It prevents React Navigation's warning about values
 * that can't be persisted, as the app never persists them.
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

/** Returns route parameters as the navigator stores them, with objects and functions wrapped in a `Parcel`. */
export const packParams = (params: object) =>
  mapValues(params, (value) => (isPlain(value) ? value : new Parcel(value)));

const unpacked = new WeakMap<object, OpenRecord>();

/** Reverses `packParams`. Always returns the same object for the same packed parameters. */
export function unpackParams(params: object): OpenRecord {
  const cached = unpacked.get(params);
  if (cached) return cached;
  const record = mapValues(params, (value) => (value instanceof Parcel ? value.open() : value));
  unpacked.set(params, record);
  return record;
}
