/** Freezes a table with all that it holds, so that a screen's changes can only reach the screen's own copy. */
export function frozen<const T>(table: T): T {
  // React freezes its elements itself and writes into them afterwards.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
