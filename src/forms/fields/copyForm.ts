/**
 * Copies a shared form definition, so that a screen can change the copy. Getters, such as the first day of cover, are
 * replaced by their current values. Images aren't copied but shared, so that they aren't reloaded.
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
 * Adds getters to a shared definition, such as a form field. `copyForm` evaluates them for each copy. Don't write them
 * in an object literal with a spread instead, as some builds would evaluate them when the file is loaded.
 */
export const withGetters = <T extends object, G extends object>(definition: T, getters: G): T & G =>
  Object.defineProperties(definition, Object.getOwnPropertyDescriptors(getters)) as T & G;
