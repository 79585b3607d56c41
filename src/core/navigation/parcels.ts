import type {OpenRecord} from '@/core/types/records';

/**
 * Carries what isn't plain text or a number past React Navigation. That looks through all parameters, since apps may
 * store them, and warns of functions and drawings; in this app they never leave the memory.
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

/** The parameters as the navigator keeps them. */
export const packParams = (params: object) =>
  mapValues(params, (value) => (isPlain(value) ? value : new Parcel(value)));

const unpacked = new WeakMap<object, OpenRecord>();

/** What was packed; for the same parameters always the same record. */
export function unpackParams(params: object): OpenRecord {
  const known = unpacked.get(params);
  if (known) return known;
  const record = mapValues(params, (value) => (value instanceof Parcel ? value.open() : value));
  unpacked.set(params, record);
  return record;
}
