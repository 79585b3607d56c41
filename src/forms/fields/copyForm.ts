/**
 * A copy of a shared definition, for a screen to change as it likes. Values that the definition works out (the first
 * day of cover, say) are those of this moment. Pictures stay the same objects, so that nothing loads them anew.
 */
export function copyForm<T>(form: readonly T[]): T[];
export function copyForm<T>(form: T): T;
export function copyForm(form: unknown): unknown {
  if (Array.isArray(form)) return form.map((part) => copyForm(part));
  if (form instanceof Date) return new Date(form);
  if (!isPlainRecord(form) || 'uri' in form) return form;
  return Object.fromEntries(Object.entries(form).map(([key, part]) => [key, copyForm(part)]));
}

const isPlainRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/**
 * Gives a definition values that are worked out whenever a screen copies it, not when its file is loaded. (Written into
 * an object literal after a spread, the getters would be read at once in some builds.)
 */
export const withGetters = <T extends object, G extends object>(definition: T, getters: G): T & G =>
  Object.defineProperties(definition, Object.getOwnPropertyDescriptors(getters)) as T & G;
