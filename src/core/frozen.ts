/** Deep-freezes a table, so that screens can only change their own copies of its values. */
export function frozen<const T>(table: T): T {
  // React elements are already frozen and are skipped, as React still changes objects inside them.
  if (typeof table !== 'object' || table === null || Object.isFrozen(table)) return table;
  Object.values(table).forEach(frozen);
  return Object.freeze(table);
}
